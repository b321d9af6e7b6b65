/*
 * Makes the cars that show a level and the followers that trail them. Each car and its row point
 * at each other, and once the car is made its row's `level` reads and writes the badge's label.
 * Growth goes from `topUp` through `framing_create_node` to `create_newCar_gensui`, which picks a
 * place near the leader, stores the offset and sends the follower along the rest of the leader's
 * route. The leader's `data` holds the shared state, its list of followers and its route, so a
 * follower made during the drive can join at the right point.
 */
import { copy, Label, type Node, type Point, stopAnimations } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { Log, minus, plus, RandomUtils } from '#framework';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_DragonBones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { routeTag, type Steered } from './Steering.ts';

/**
 * After `create_car`, `level` is an accessor and reads back as a string, even when a number was
 * written.
 */
export interface CarRow {
  /** "x2" and "+3" are gates. Once the car is made this is its label's text, and 0 hides the badge. */
  level: number | string;
  /** The look that it keeps. */
  dragonNodeName: string;
  levelBgImgName: string;
  seatImgName?: string;
  isRole?: boolean;
  /** Without one it is an enemy. */
  parentName?: string;
  node?: Node;
}

export const rowOf = (car: Node): CarRow | undefined => car.data.getData?.();
/**
 * Returns the live list, created on first use, so a push here is what later counts see.
 */
export const followersOf = (leader: Node): Node[] => (leader.data.gensuiArr ??= []);

/** The first figure in it, if there is one. */
export const show = (node: Node, animation: string, how: 'playLoop' | 'playOnce' = 'playLoop'): void => {
  const figure = node.getComponentInChildren(SlotSkeleton);
  if (figure) WriteLevel_Utils_DragonBones[how](figure.node, animation);
};

const bind = (node: Node, row: CarRow): Node => {
  // Hands out the same row object each time, not a copy, so writing its `level` reaches the label.
  node.data.getData = () => row;
  return (row.node = node);
};

/** Cars that show a level, and the followers that trail them. */
export const Followers = <B extends Class<Steered>>(Base: B) =>
  class extends Base {
    declare car_prefab: Node;
    declare teammate: Node;
    /**
     * Leaders whose followers are still being made. Their lists are too short until then, and a
     * second `topUp` would order the difference again.
     */
    readonly #growing = new Set<Node>();

    /** The scene's own node of that name, else a new one. */
    createNode(name: string, parent: Node, template: Node): Node {
      const node = this.find_node(name, parent, false) ?? copy(template);
      return Object.assign(node, { name, parent, active: true });
    }
    create_car(name: string, parent: Node, row: CarRow): Node {
      const car = bind(this.createNode(name, parent, this.car_prefab), row);
      // The spread takes a snapshot, so destroying looks doesn't disturb the walk over the
      // children.
      for (const look of [...car.find('dragonList')!.children])
        if (look.name === row.dragonNodeName) look.active = true;
        else look.destroy();
      const badge = this.find_node('levelBg', car)!;
      const label = Object.assign(badge.find('level')!.getComponent(Label)!, { size: 20, text: `${row.level}` });
      label.node.color = row.isRole ? 0xff0000 : 0x000000;
      if (row.isRole) car.position = { x: 0, y: 0 };
      const pictures = this.resUtils[this.className];
      this.setNetWorkSpriteImage(pictures[row.levelBgImgName], badge);
      if (row.seatImgName) this.setNetWorkSpriteImage(pictures[row.seatImgName], car.find('seat'));
      // Comes after the label has taken the plain value. From here the label's text is the only
      // store: writing 0 stores "0" and hides the badge, and another value shows it again.
      Object.defineProperty(row, 'level', {
        get: () => label.text,
        set: level => {
          label.text = `${level}`;
          badge.active = label.text !== '0';
        },
      });
      return car;
    }
    /** A follower, at a place of the world. */
    create_car_2(dragonNodeName: string, worldPosition: Point): Node {
      const looks = dragonNodeName === 'black_sheep' ? this.car_prefab.find(dragonNodeName)! : this.car_prefab;
      const node = this.createNode(
        `gensui_${this.teammate.children.length}`,
        this.teammate,
        looks.find('dragon_sprite')!,
      );
      // This row stays plain: a follower has no badge, so its `level` is just a value.
      return Object.assign(bind(node, { level: 0, dragonNodeName, levelBgImgName: 'common_button' }), {
        worldPosition,
      });
    }

    create_newCar_gensui(leader: Node, look: string): Node {
      // The ring widens with the flock: 50 to 51 for the first follower, 50 to 100 for the
      // eleventh.
      const offset = this.random_point_dis(50, 5 * followersOf(leader).length + 50);
      const follower = this.create_car_2(look, plus(leader.worldPosition, offset));
      this.addFollower(leader, follower);
      return follower;
    }
    addFollower(leader: Node, follower: Node): void {
      // Measured in the space of `teammate`, and needed before `copy_car_moveToTarget`, which adds
      // it to each point of the route.
      follower.data.data_offset = minus(follower.position, this.convertToNodeAR(leader, this.teammate));
      followersOf(leader).push(follower);
      show(follower, 'run');
      this.copy_car_moveToTarget(follower, leader);
    }
    /** At least `min` long and shorter than `max`; the ring is never empty. */
    random_point_dis(min: number, max: number): Point {
      // With `min` 50 and `max` 50 no length would fit and the loop would not end, so the outer
      // edge becomes 51. Points in the square's corners are drawn again.
      const outer = Math.max(max, min + 1);
      for (;;) {
        const point = { x: RandomUtils.randInt(-outer, outer), y: RandomUtils.randInt(-outer, outer) };
        const length = Math.hypot(point.x, point.y);
        if (length >= min && length < outer) return point;
      }
    }
    /** The rest of the leader's route, at the follower's own distance. */
    copy_car_moveToTarget(follower: Node, leader: Node): void {
      // The slice begins at the point that the leader last left. `moveToTarget_3` takes that as
      // the start of the first leg and heads for the one after. Without a route the follower just
      // stops.
      const { pathArr_temp: route = [], moveToTarget_3_index: left = 0 } = leader.data;
      // The route is in the space of the leader's parent, so it goes through the world into that
      // of the follower's parent.
      const beside = (point: Point) =>
        plus(follower.parent!.toLocal(leader.parent!.toWorld(point)), follower.data.data_offset!);
      // `moveToTarget_3` doesn't stop an earlier route, and two at once would both set the
      // position.
      stopAnimations(follower, routeTag);
      this.moveToTarget_3({
        elementNode: follower,
        pointArr: route.slice(left).map(beside),
        speed: this.item_move_speed,
        preMoveCallback: (next, current) =>
          this.need_to_rotate_by_car_horizontal_flip && this.rotate_car_4(follower, next, current),
      });
    }

    /** A car and its followers are as many as its level. */
    topUp(leader: Node, level: number): void {
      // The leader counts as one: level 5 with one follower lacks 3. A surplus is left alone.
      const missing = level - 1 - followersOf(leader).length;
      if (missing <= 0 || this.#growing.has(leader)) return;
      this.#growing.add(leader);
      this.framing_create_node(
        missing,
        () => this.create_newCar_gensui(leader, 'white_sheep'),
        () => this.#growing.delete(leader),
      );
    }
    /** Spread over five frames. */
    framing_create_node(count: number, create: () => void, done?: () => void): void {
      // The first batch is made at once, the others a frame apart. For 11 the batches are 3, 3, 3
      // and 2; for 0 only `done` is called.
      const some = (left: number) => {
        const now = Math.min(left, Math.ceil(count / 5));
        Log.pLog('创建中');
        for (let i = 0; i < now; i++) create();
        if (left > now) return void this.scheduleOnce(() => some(left - now), 1 / 60);
        Log.pLog('创建end');
        done?.();
      };
      some(count);
    }
  };

export type Followed = InstanceType<ReturnType<typeof Followers<Class<Steered>>>>;
