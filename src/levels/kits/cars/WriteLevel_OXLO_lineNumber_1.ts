/*
 * Turns finger strokes into lines between paired points and starts the cars when enough lines are
 * settled. `clickOther` registers a pair, and each stroke then runs through `#begin`, `#extend`
 * and `#finish`. These share the pair's path in the coordinates of `mainLayer`, its twin in world
 * coordinates, and two flags that end a stroke early. The wand clears all lines and swaps nodes,
 * and the last methods let a host test lines for crossings.
 */
import { animate, crossesPolygon, type Node, type Point, polygonsMeet, type TouchEvent, to } from '#engine';
import { Collider, PolygonCollider } from '#engine/physics';
import { cornersOf, Log, PointUtils, ProductConfig } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_Ctx } from '../../mixins/physics/WriteLevel_Utils_Ctx.ts';
import { Driving, type Pair } from './Driving.ts';
import { Encounters } from './Encounters.ts';
import { Followers } from './Followers.ts';
import { firstCrossing } from './routes.ts';
import { Steering } from './Steering.ts';

/**
 * The point is given only with a crossing, so check the first entry before reading the second.
 */
type Crossing = [false] | [true, world: Point];

const holds = (node: Node, world: Point): boolean => node.getComponent(Collider)!.holds(world);

/** A line is drawn from each numbered point to its partner. Then all cars drive at once, and must not meet. */
export const WriteLevel_OXLO_lineNumber_1 = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Encounters(Driving(Followers(Steering(Base)))) {
    /** Its collider is the frame that lines stay in. */
    declare map: Node;
    declare magic_wand: Node;
    /**
     * Counts only together with `isBranch_Zindo_KOLUser`. Moves and lifts are then ignored, so an
     * unfinished line stays open.
     */
    isWebPauseState = false;
    /** A line can only begin at its car. */
    find_2_from_1 = false;
    /** The line begins while the finger is still on the point. */
    isDraw_touch_start = false;

    /** The host calls it for each of `pairs`. */
    clickOther(_ignored: unknown, ...pair: Pair): void {
      const [ends, , , car] = pair;
      const isPaused = () => ProductConfig.isBranch_Zindo_KOLUser && this.isWebPauseState;
      car.data.startScaleX = car.scaleX;
      // `i` also finds the partner as `ends[1 - i]`, so a line may be drawn from either end unless
      // only the first one listens.
      for (const [i, own] of ends.slice(0, this.find_2_from_1 ? 1 : 2).entries())
        this.traceFinger({
          elementNode: own,
          startCallback: ({ touch }) => this.#begin(own, pair, touch.current),
          moveCallback: ({ touch }) => isPaused() || this.#extend(own, ends[1 - i], pair, touch.current),
          endCallback: () => {
            if (isPaused()) return;
            if (!this.is_break_drawn_by_error && !own.data.isNotDrawn) this.#finish(own, ends[1 - i], pair);
            // Cleared after `#finish`, which still reads the success flag.
            this.is_break_drawn_by_error = this.is_break_drawn_by_sucess = false;
          },
          // A settled line survives this; only an unfinished one is cleared.
          crashOtherEndCallback: () => own.data.isNotDrawn || this.clearData(...pair),
        });
    }
    #begin(own: Node, [, path, , , worldPath]: Pair, world: Point): void {
      // An open line left by a pause is carried on, so no second starting point is added.
      if (ProductConfig.isBranch_Zindo_KOLUser && path.length && !this.isWebPauseState) return Log.pLog('跳过');
      // Whatever the name suggests, true means that the pair's line is settled and its points take
      // no more strokes.
      if (own.data.isNotDrawn) return;
      // The two paths grow in step, but their first entries can differ: here the point's own
      // place, in the other the place of the finger.
      path.push(own.position);
      worldPath.push(world);
    }
    #extend(own: Node, partner: Node, [, path, ctx, , worldPath]: Pair, world: Point): void {
      if (this.is_break_drawn_by_error || this.is_break_drawn_by_sucess || own.data.isNotDrawn || !path.length) return;
      // Nothing is added while the finger is over its own point, so a tap never sets `line_type`
      // to "start".
      if (!this.isDraw_touch_start && holds(own, world)) return Log.pLog('return 1');
      const last = this.mainLayer.toWorld(path.at(-1));
      // Steps shorter than 1 are dropped, which also keeps out segments of no length.
      if (PointUtils.getDisatance(last, world) < 1) return;
      // A refused step leaves the path as it was. The line goes on once the finger is inside the
      // frame and can be reached straight from the last point.
      if (!holds(this.map, world) || this.isBarred(last, world)) return Log.pLog('return 2');
      const add = (point: Point) => {
        path.push(this.mainLayer.toLocal(point));
        worldPath.push(point);
        WriteLevel_Utils_Ctx.drawByPath({ ctx, pathArr: path, lastTwoPoint: true });
      };
      own.data.line_type = 'start';
      add(world);
      // Touching the partner's collider isn't enough: the way from the finger to its centre must
      // be free too. The centre is then added, so that the line ends exactly there.
      this.is_break_drawn_by_sucess = holds(partner, world) && !this.isBarred(world, partner.worldPosition);
      if (this.is_break_drawn_by_sucess) add(partner.worldPosition);
    }
    #finish(own: Node, partner: Node, pair: Pair): void {
      const [ends, path, , , worldPath] = pair;
      // a tap draws nothing, and leaves nothing for the next line to begin with
      if (own.data.line_type !== 'start') return void (path.length = worldPath.length = 0);
      // A joined line and, in the replay mode, a short one are counted apart, but both settle the
      // pair. Otherwise a short line resets the game.
      if (this.is_break_drawn_by_sucess) {
        this.drawn_by_sucess_count++;
        partner.data.line_type = 'end';
        // the car stands on the first point, from whichever end the line was drawn
        if (own !== ends[0]) for (const points of [path, worldPath]) points.reverse();
      } else if (this.runAc_after_replay) this.drawn_after_by_count++;
      else return this.resetGame(...pair);
      // Closing both ends keeps a pair from being counted twice.
      own.data.isNotDrawn = partner.data.isNotDrawn = true;
      // With two pairs the first settled line gives 1 and waits; the second gives 2 and starts the
      // cars.
      if (this.drawn_by_sucess_count + this.drawn_after_by_count < this.lineNumBer_count) return;
      const name = this.car_colliderNodeName;
      // With a name set, `carArr` holds that node from inside each car instead of the car itself.
      this.carArr = this.prefab_carr_Arr.map(car => (name ? this.find_node(name, car)! : car));
      // The speeds have to be judged before the cars start.
      if (this.isOpen_play_dumb_mode) this.judge_move_speed();
      this.start_all_car();
    }

    /** Dropped on the board, the wand wipes all lines and lets the named nodes change places. */
    magic_wand_listener(swaps: readonly (readonly [string, string])[]): void {
      const wand = this.magic_wand;
      this.clickTarget({
        elementNode: wand,
        singlePoint: true,
        stopPropagation: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => {
          const board = this.get_collider_world_points(this.mainLayer.getComponent(PolygonCollider)!);
          return polygonsMeet(cornersOf(wand.worldBox), board);
        },
        endCallback: () => {
          this.clearAllData(0);
          // Scheduled, so that the swap runs after `clearAllData` has returned.
          this.scheduleOnce(() => this.#swap(swaps));
          wand.active = false;
        },
      });
    }
    #swap(swaps: readonly (readonly string[])[]): void {
      // Input stays blocked for the 0.3 that the swap takes, so no line can start from a moving
      // point.
      this.add_BlockInput(this.mainLayer);
      for (const nodes of swaps.map(names => names.map(name => this.find_node(name, this.mainLayer)!)))
        for (const [i, node] of nodes.entries()) {
          // The partner's place in this node's own parent, as the two may have different parents.
          // `1 - i` needs exactly two names in a swap.
          const position = this.convertToNodeAR(nodes[1 - i], node.parent!);
          // An animation still running would pull against the swap.
          node.data.moveCar_action?.stop();
          // or the next line that is wiped would put it back
          node.data.startPos = position;
          animate(node, to(0.3, { position }));
        }
      animate(this, 0.3, () => this.close_BlockInput(this.mainLayer));
    }

    /** These are for hosts with rules of their own. The finger's last step runs into a point of another pair. */
    checkInOtherNum(path: readonly Point[], { touch }: TouchEvent, own: readonly Node[]): boolean {
      const last = this.mainLayer.toWorld(path.at(-1));
      return this.allNumArr.some(
        point =>
          !own.includes(point) &&
          crossesPolygon(last, touch.current, this.get_collider_world_points(point.getComponent(PolygonCollider)!)),
      );
    }
    checkLine(a: readonly Point[], b: readonly Point[]): Crossing {
      // `firstCrossing` goes along its second argument, so `end` is an index into `a`, and the
      // crossing is the first one along `a`. It is at least 1, so never mistaken for none.
      const [, end] = firstCrossing(b, a) ?? [];
      // The middle of the crossed segment, not the exact crossing: from x 0 to 10 it gives 5,
      // wherever `b` passes.
      if (end) return [true, this.mainLayer.toWorld(PointUtils.calMidPoint([a[end - 1], a[end]]))];
      if (a.length < 2 || b.length < 2) Log.pLog('2、长度: ', a.length, b.length, '线段太小');
      else Log.pLog('俩条线段检查完成');
      return [false];
    }
    checkPathIsLine(path: readonly Point[]): Crossing {
      // The path is left out by identity, so pass the array from `all_path_arr` itself; a copy
      // would be compared with its original.
      const crossings = this.all_path_arr.filter(other => other !== path).map(other => this.checkLine(path, other));
      // The first in the order of `all_path_arr`, which need not be the nearest along the path.
      return crossings.find(([isCrossed]) => isCrossed) ?? [false];
    }
    get_num_data(): Node[][] {
      // The starts come first, then the ends. Points without a settled role are in neither list.
      return ['start', 'end'].map(type => this.allNumArr.filter(({ data }) => data.line_type === type));
    }
  };
