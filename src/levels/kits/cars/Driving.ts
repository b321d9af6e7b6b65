/*
 * Builds the pairs of points with their lines and cars, sends the cars along the lines, reports
 * meetings and settles the result. init_node must run before init_data_1, which looks up its nodes
 * in the layer found there. start_all_car hands each pair to show_move_car, and an arrival leads
 * to check_result if all lines are joined, otherwise to resetGame. The collision checks merely
 * report two nodes and leave the reaction to their caller. The lists made by init_data_1 share the
 * pairs' own arrays, so paths are emptied in place and not replaced.
 */
import { animate, crossesPolygon, Graphics, type Node, type Point, set, stopAnimations } from '#engine';
import { PolygonCollider } from '#engine/physics';
import { isCrossing, PointUtils, ProductConfig, showFrameRate } from '#framework';
import type { Class } from '../../mixins/mixin.ts';
import { type CarRow, type Followed, rowOf, show } from './Followers.ts';
import { matchedSpeeds, waysToCrossing } from './routes.ts';
import { routeTag } from './Steering.ts';

/** Two points that belong together, the line between them and the car on the first. */
export type Pair = [ends: readonly Node[], path: Point[], graphics: Graphics, car: Node, worldPath: Point[]];
type Meeting = [false] | [true, [Node, Node]];

/**
 * One pair as show_move_car takes it; index picks its speed from all_speed_arr.
 */
interface Drive {
  pathArr: Point[];
  pathArr_world: Point[];
  car: Node;
  numSpr: readonly Node[];
  graphicsCom: Graphics;
  index: number;
  endCallback?: (world: Point) => void;
}

/** The board of numbered points; its cars drive, crash and arrive. */
export const Driving = <B extends Class<Followed>>(Base: B) =>
  class extends Base {
    declare mainLayer: Node;
    declare layer: Node;
    declare blockInput_line: Node;
    declare explode: Node;
    declare enemy: Node;
    declare portal: Node;
    declare ctx: Graphics;
    /** The barriers. */
    declare frame_other_collider: PolygonCollider[];
    /** The host says how many pairs there are, and lists the cars that have levels. */
    lineNumBer_count = 0;
    car_data_arr: CarRow[] = [];

    win_interval = 2;
    /** So close to a start a crossing is let pass. */
    safe_distance = 120;
    /** What crashes, below a car; null is the car itself. */
    car_colliderNodeName: string | null = 'collider';
    /**
     * Leaves the first point of the line out of the route.
     */
    need_wipe_out_head_position = true;
    /** Lines that cross make their cars meet there. */
    isOpen_play_dumb_mode = true;
    /** Unfinished lines are driven too, and lose on arrival. */
    runAc_after_replay = false;
    /** What drives instead of the start point, below it. */
    moveToTarget_3_NodeName: string | null = null;
    rewriteTips_start = false;
    dt_car_interval = 1.2;
    is_fail = false;
    is_break_drawn_by_error = false;
    is_break_drawn_by_sucess = false;
    moveAction = false;

    /**
     * A letter ties a pair's nodes and fields together: with two pairs, A and B are used, and A
     * stands for numA_1, numA_2, graphicsComA and pathArr_A. The alphabet limits a board to 26
     * pairs.
     */
    xArr = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];
    /** Pairs that are joined, and pairs whose line ends short. */
    drawn_by_sucess_count = 0;
    drawn_after_by_count = 0;
    pairs: Pair[] = [];
    graphicsComArr: Graphics[] = [];
    allNumArr: Node[] = [];
    prefab_carr_Arr: Node[] = [];
    all_path_arr: Point[][] = [];
    all_path_arr_world: Point[][] = [];
    /** What can crash, once they drive. */
    carArr: Node[] = [];
    /**
     * In the order of the pairs. Where it has no entry, item_move_speed is used.
     */
    all_speed_arr: number[] = [];
    /**
     * Enemies that check_collision_2 has already reported. Nothing takes one out again.
     */
    readonly #met = new Set<Node>();

    init_node(): void {
      this.layer = this.mainLayer = this.find_node('level_mainLayer', this.node)!;
      this.level_background = this.find_node('level_background', this.node);
      this.blockInput_line = Object.assign(this.find_node('blockInput_line', this.node)!, { active: false });
      this.explode = this.layer.child('explode')!;
      this.ctx = this.layer.child('graphicsCom_test')!.getComponent(Graphics)!;
      if (ProductConfig.testLevel) showFrameRate();
      // Boards without levels stop here, so the portal, the enemies and the teammates stay unset
      // for them.
      if (!this.car_data_arr.length) return;
      for (const name of ['car_prefab', 'portal', 'enemy', 'teammate'] as const)
        this[name] = this.find_node(name, this.layer)!;
      for (const [i, row] of this.car_data_arr.entries()) {
        // A row that names a parent puts its car there, and the parent also becomes a field of
        // that name. Other rows become enemies, numbered by their place in the whole list.
        const parent = row.parentName ? this.find_node(row.parentName, this.node)! : this.enemy;
        if (row.parentName) Reflect.set(this, row.parentName, parent);
        this.create_car(row.parentName ? 'car' : `car${i}`, parent, row);
      }
    }
    init_data_1(): void {
      this.frame_other_collider = this.layer.child('frame_other_collider')!.getComponentsInChildren(PolygonCollider);
      this.pairs = this.xArr.slice(0, this.lineNumBer_count).map((letter): Pair => {
        const ends = [1, 2].map(n => this.layer.child(`num${letter}_${n}`)!);
        const path: Point[] = [];
        // The same array as in the pair, so what is added through this field is also what the car
        // drives.
        Reflect.set(this, `pathArr_${letter}`, path);
        ends.forEach(unmark);
        return [
          ends,
          path,
          this.layer.child(`graphicsCom${letter}`)!.getComponent(Graphics)!,
          ends[0].child('car')!,
          [],
        ];
      });
      this.allNumArr = this.pairs.flatMap(pair => pair[0]);
      this.all_path_arr = this.pairs.map(pair => pair[1]);
      this.graphicsComArr = this.pairs.map(pair => pair[2]);
      this.prefab_carr_Arr = this.pairs.map(pair => pair[3]);
      this.all_path_arr_world = this.pairs.map(pair => pair[4]);
    }
    /** Between two points of the world. */
    isBarred(from: Point, to: Point): boolean {
      return this.frame_other_collider.some(barrier =>
        crossesPolygon(from, to, this.get_collider_world_points(barrier)),
      );
    }

    check_lineline_intersection(a: readonly Point[], b: readonly Point[]): [number, number] | null {
      return waysToCrossing(a, b, this.safe_distance);
    }
    /**
     * Has to run before start_all_car to have an effect, as the speeds are read when each car sets
     * off.
     */
    judge_move_speed(): void {
      this.all_speed_arr = matchedSpeeds(this.all_path_arr, this.item_move_speed, this.safe_distance);
    }
    start_all_car(): void {
      this.moveAction = true;
      // With two of three lines joined this is false, and even the cars on the good lines end in
      // resetGame, unless the game is already over.
      const isAllJoined = this.drawn_by_sucess_count === this.lineNumBer_count;
      for (const [index, pair] of this.pairs.entries()) {
        const [numSpr, pathArr, graphicsCom, car, pathArr_world] = pair;
        // the first of several good cars to arrive has lost nothing
        const endCallback = () => (isAllJoined ? this.check_result() : this.gameOver || this.resetGame(...pair));
        this.show_move_car({ pathArr, pathArr_world, car, numSpr, graphicsCom, index, endCallback });
      }
    }
    #driverOf(start: Node): Node {
      return (this.moveToTarget_3_NodeName && this.find_node(this.moveToTarget_3_NodeName, start)) || start;
    }
    show_move_car({ pathArr, pathArr_world, car, numSpr, graphicsCom, index, endCallback }: Drive): void {
      const [start, end] = numSpr;
      const [driver, row] = [this.#driverOf(start), rowOf(car)];
      const isAllJoined = this.drawn_by_sucess_count === this.lineNumBer_count;
      // The line's points suit the start point. A driver inside it moves in its own parent's
      // space, so the world path is converted for it.
      const whole = driver === start ? pathArr : pathArr_world.map(world => driver.parent!.toLocal(world));
      // slice makes a copy, which keeps the end point pushed below out of the pair's path.
      const route = whole.slice(this.need_wipe_out_head_position ? 1 : 0);
      if (isAllJoined && driver === start) route.push(this.convertToNodeAR(end, graphicsCom.node));
      // what drives inside the car turns by itself, or its route would turn with it
      const turned = driver === start ? car : driver;
      const seat = row && car.child('seat');
      // The seat of a car with a level leaves the car for the layer, in the teammates' place in
      // the drawing order.
      seat?.moveTo(this.layer, this.teammate.siblingIndex);
      driver.data.pathArr_temp = route;
      driver.data.moveToTarget_3_index = 0;
      // Kept so that show_collision_effect can stop the car and an encounter can find who leads
      // it.
      car.data.driver = driver;
      show(car, 'run');
      // Ends a route that is still being driven, or two would pull at the same node.
      stopAnimations(driver, routeTag);
      this.moveToTarget_3({
        elementNode: driver,
        pointArr: route,
        speed: this.all_speed_arr[index] ?? this.item_move_speed,
        preMoveCallback: (next, current) => {
          if (this.need_to_rotate_by_car) this.rotate_car(turned, next, current);
          if (!this.need_to_rotate_by_car_horizontal_flip) return;
          this.rotate_car_2(turned, next, current);
          if (row) this.topUp(driver, Number(row.level));
        },
        moveCallback: (_next, _current, left) => (driver.data.moveToTarget_3_index = left),
        endCallback: () => {
          // A start counts as home from here on, and only if all lines are joined. It must be set
          // before endCallback, because check_result reads it.
          for (const { data } of numSpr) data.is_success_line = isAllJoined && data.line_type === 'start';
          show(car, 'idle');
          endCallback?.(start.worldPosition);
        },
      });
    }

    /** The host asks these two while the cars drive. */
    check_collision(): Meeting {
      // Nothing is reported once the game is over. The copy is reversed, so later cars are tried
      // first: for A, B and C the first two compared are C and B.
      const cars = this.gameOver ? [] : [...this.carArr].reverse();
      // The boxes are compared first and the finer test runs if they overlap. Cars with a barrier
      // between their centres don't crash.
      const crash = (a: Node, b: Node) =>
        isCrossing(a.worldBox, b.worldBox) &&
        this.check_intersection_2(a, b) &&
        !this.isBarred(a.worldPosition, b.worldPosition);
      for (const a of cars) for (const b of cars) if (a !== b && crash(a, b)) return [true, [a, b]];
      return [false];
    }
    /** Each enemy is met once. */
    check_collision_2(): Meeting {
      for (const own of [...this.carArr].reverse())
        for (const other of [...this.enemy.children].reverse()) {
          const seat = other.child('seat');
          if (!seat || this.#met.has(other) || !isCrossing(own.worldBox, seat.worldBox)) continue;
          this.#met.add(other);
          return [true, [own, seat]];
        }
      return [false];
    }
    /**
     * Setting gameOver here keeps check_collision from reporting again and check_result from
     * winning. The cars halt at once, while the crashed nodes vanish after 0.2 seconds and the
     * explosion after 1.5.
     */
    show_collision_effect(crashed: readonly Node[]): void {
      this.gameOver = this.is_fail = this.blockInput_line.active = true;
      for (const car of this.prefab_carr_Arr) car.data.driver?.data.actionObj?.stop();
      for (const node of crashed) animate(node, 0.2, set({ active: false }));
      const worldPosition = PointUtils.calMidPoint(crashed.map(node => node.worldPosition));
      animate(Object.assign(this.explode, { worldPosition, active: true }), 1.5, set({ active: false }));
      this.errorIcon(this.explode);
    }

    /**
     * Called at each arrival, but it wins just at the last: with two pairs, the first arrival
     * finds the other start without its success mark.
     */
    check_result(): void {
      const isHome = ({ data }: Node) =>
        data.line_type === 'end' || (data.line_type === 'start' && data.is_success_line);
      if (!this.gameOver && this.allNumArr.every(isHome)) this.win_fun();
    }
    win_fun(): void {
      this.winOverEvent(this.win_interval, this.mainLayer);
    }
    gameFail(): void {
      this.loseOver();
    }
    resetGame(...pair: Pair): void {
      this.clearData(...pair);
      this.gameFail();
    }
    /**
     * Puts one pair back to the undrawn state. The marks decide which count goes down, so they are
     * read before unmark wipes them; a pair without a line changes neither count.
     */
    clearData(...[ends, path, graphics, car, worldPath]: Pair): void {
      // only what the pair had added is taken back
      if (ends.some(({ data }) => data.line_type === 'end')) this.drawn_by_sucess_count--;
      else if (ends[0].data.isNotDrawn) this.drawn_after_by_count--;
      graphics.clear();
      path.length = worldPath.length = 0;
      for (const point of ends) {
        unmark(point);
        // An animation left running would move the point away from the place restored next.
        stopAnimations(point);
        point.position = point.data.startPos ?? point.position;
      }
      // Undoes a flip from driving; without a stored scale the present one stays.
      car.scaleX = car.data.startScaleX ?? car.scaleX;
    }
    /**
     * The work goes through scheduleOnce even with a delay of 0, so a caller shouldn't count on it
     * being done on return.
     */
    clearAllData(delay = 0): void {
      this.scheduleOnce(() => {
        this.clear_currentTouch_RUSK();
        for (const pair of this.pairs) this.clearData(...pair);
        this.carArr = [];
        this.is_break_drawn_by_error = this.is_break_drawn_by_sucess = this.moveAction = this.is_fail = false;
        // a level that waits for its replay stays over
        this.gameOver = this.gameReplay;
        this.blockInput_line.active = false;
      }, delay);
    }
  };

/**
 * The state of a point without a line, set when the pairs are built and again when they are
 * cleared.
 */
const unmark = ({ data }: Node): void => {
  data.line_type = 'none';
  data.isNotDrawn = data.is_success_line = false;
};

export type Driven = InstanceType<ReturnType<typeof Driving<Class<Followed>>>>;
