/*
 * Turns one finger stroke into a rope and decides the level by where the animals end up. Begin,
 * extend and finish collect the path; finishing starts the clock, builds the links and frees the
 * enemies. Four seconds later each animal is told its side of the rope, partners are assigned and
 * the hunt begins. Meanwhile the host calls shrinkRope, realTimeDraw and check_result each frame,
 * and the last of these can win only once the sides are known. The state they share is nodeArr,
 * which shrinks in place, and the flags that open one phase after another.
 */
import { crossesPolygon, Graphics, isInPolygon, type Node, type Point, type TouchEvent } from '#engine';
import { Body } from '#engine/physics';
import { Log, PointUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_Collider } from '../../mixins/physics/WriteLevel_Utils_Collider.ts';
import { WriteLevel_Utils_Ctx } from '../../mixins/physics/WriteLevel_Utils_Ctx.ts';
import { Fights, infoOf } from './Fights.ts';
import { letLoose, RopeBoard } from './RopeBoard.ts';
import { between, makeRope, rounded, shrink } from './rope.ts';

const { drawByPath, optimizePath } = WriteLevel_Utils_Ctx;
const distance = PointUtils.getDisatance;
/** A stroke keeps a point every so many units. */
const step = 20;

/** One stroke becomes a rope that pulls itself tight. It must leave the enemies on one side, the barriers on the other. */
export const WriteLevel_Jeft_Line_Shrink_v2 = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Fights(RopeBoard(Base)) {
    lineWidth = 15;
    /** Of the links that lead from the stroke to the head and to the tail. */
    ropeHeight = 35;
    /**
     * Stays true until a stroke has become a rope, so that failed attempts can be repeated but a
     * second rope can't be drawn.
     */
    canDraw = true;
    isStartDraw = false;
    isDrawMove = false;
    lastIsBan = false;
    /**
     * True when the stroke began nearer the tail, in which case head_pos and tail_pos have changed
     * places.
     */
    is_change_head_or_tail_pos = false;
    /** The sides are known. */
    is_need_check_rect = false;
    draw_path_world_arr: Point[] = [];
    draw_path_arr: Point[] = [];
    /** From head to tail. */
    nodeArr: Node[] = [];
    /** The animals that the stroke has left on the wrong side. */
    remnantNodeArr: Node[] = [];

    get #pen(): Graphics {
      return this.ctx.getComponent(Graphics)!;
    }
    #isBanned(world: Point): boolean {
      return WriteLevel_Utils_Collider.touchBanCollider(world, this.banNodeArr);
    }

    click_ctx(): void {
      this.traceFinger({
        // canDraw is asked at each event, so the listeners may stay in place after the rope
        // exists.
        startCallback: ({ touch }) => this.canDraw && this.#begin(touch.current),
        moveCallback: ({ touch }) => this.canDraw && this.#extend(touch.current),
        endCallback: event => this.canDraw && this.#finish(event),
        crashOtherEndCallback: () => this.canDraw && this.#pen.clear(),
      });
    }
    resetCxt(): void {
      // The old listeners go first, otherwise each reset would add another set and handle a move
      // twice.
      this.offTouchEvent({ elementNode: this.node });
      this.click_ctx();
    }
    #begin(world: Point): void {
      this.#pen.lineWidth = 17;
      this.isDrawMove = this.lastIsBan = false;
      // A stroke that begins on something banned starts with no point; the first free place the
      // finger reaches then becomes its beginning.
      this.draw_path_world_arr = this.#isBanned(world) ? [] : [world];
      if (this.draw_path_world_arr.length) Log.pLog('draw_path_world_arr 开始添加');
    }
    #extend(world: Point): void {
      const last = this.draw_path_world_arr.at(-1);
      // With no point yet, the gap counts as a full step, so that the first free place is stored
      // below.
      const gap = last ? distance(last, world) : step;
      if (!gap) return;
      this.isDrawMove = true;
      if (this.#isBanned(world)) this.lastIsBan = true;
      // the finger has to come back to where it left the stroke
      else if (!last || !this.lastIsBan || gap <= step) {
        if (last) drawByPath({ ctx: this.#pen, pathArr: [last, world], isWorldPoint: true });
        // From a point at x 0, a finger at 12 only draws, while one at 24 draws and is stored.
        // After a ban the point is stored even when it is nearer, so the stroke goes on from
        // there.
        if (this.lastIsBan || gap >= step) this.draw_path_world_arr.push(world);
        this.lastIsBan = false;
      }
    }
    #finish(event: TouchEvent): void {
      // A tap leaves at most one point. Returning here keeps canDraw true, and the player can try
      // again.
      if (this.draw_path_world_arr.length < 2) return void this.#pen.clear();
      if (!this.isDrawMove) return;
      this.draw_path_world_arr = optimizePath(this.draw_path_world_arr.map(rounded), 0, 5);
      Log.pLog(this.logPath(this.draw_path_world_arr));
      // From here on the path is local to ctx, the space in which the rope is built.
      this.draw_path_arr = this.draw_path_world_arr.map(world => this.changeCtxLocalPos(world));
      this.#pen.lineWidth = this.lineWidth;
      drawByPath({ ctx: this.#pen, pathArr: this.draw_path_arr, clear: true });
      this.countDown.startCount();
      // The rope must exist before the remnants are looked for, because that test uses the places
      // of its links.
      this.create_all_rope();
      this.check_remnant_result();
      this.onDrawEndCallBack(event);
      // Comes last, and from now on all touches are ignored.
      this.canDraw = false;
    }

    create_all_rope(): void {
      const path = this.draw_path_arr;
      const [first, last] = [path[0], path.at(-1)!];
      // Take a head at −240, 178 and a stroke from 200, 150 to −200, 150. Its start is about 441
      // from the head and its end about 49, so the ends are swapped; otherwise the rope would run
      // across the board twice.
      this.is_change_head_or_tail_pos = distance(first, this.head_pos) > distance(last, this.head_pos);
      if (this.is_change_head_or_tail_pos) [this.head_pos, this.tail_pos] = [this.tail_pos, this.head_pos];
      const { head_pos: head, tail_pos: tail, ropeHeight } = this;
      // The filled-in points exclude their two ends, so first, last, head and tail each appear
      // once.
      const points = [head, ...between(head, first, ropeHeight), ...path, ...between(last, tail, ropeHeight), tail];
      this.nodeArr = makeRope(points, this.lineWidth, this.onBeginContact_rope.bind(this));
      for (const node of this.nodeArr) this.rope_layer.addChild(node);
      this.isStartShrink = this.isStartDraw = true;
    }
    /** The host calls these three each frame. */
    shrinkRope(dt: number): void {
      if (!this.isStartShrink) return;
      // This may remove a link from nodeArr itself, so drawing and the loop tests follow without a
      // copy.
      shrink(this.nodeArr, dt);
      for (const animal of this.enemy_or_barrier_arr) {
        const [{ x, y }, [picture]] = [animal.getComponent(Body)!.velocity, animal.children];
        // Moving right makes scaleX negative and moving left makes it positive, which also decides
        // the collider that check_fight_out takes. At a speed of 1 or less the picture keeps
        // facing as it did, so it doesn't flicker.
        if (Math.abs(x) > 1) picture.scaleX = -Math.sign(x) * Math.abs(picture.scaleX);
        if (Math.abs(x) <= 1 && Math.abs(y) <= 1) this.playGameOneIdle(animal);
        else this.playGameOneEnemy(animal);
      }
    }
    realTimeDraw(): void {
      if (this.isStartDraw) drawByPath({ ctx: this.#pen, pathArr: this.getRopeNodePosArr(), clear: true });
    }
    check_result(): void {
      if (!this.is_need_check_rect || this.isOver) return;
      const { enemies, barriers } = this;
      // The first enemy sets the side that all the others must share and that no barrier may be
      // on.
      const isBeside = (animal: Node) => infoOf(animal).rect_type === infoOf(enemies[0]).rect_type;
      if (!enemies.every(isBeside) || barriers.some(isBeside)) return;
      // Even with the sides apart, the level isn't won while the loop holds an enemy and a barrier
      // at once; a later frame may find one of them out.
      if (enemies.some(enemy => this.#isInRope(enemy)) && this.check_barrier_in_rope()) return;
      // Set before the win is played, so that the clock, the hunt and contacts can't turn it into
      // a loss.
      this.isOver = true;
      this.playWinOfRole();
      this.playWinOfEnemy();
      this.winOverEvent(this.winTime);
    }

    check_remnant_result(): void {
      this.playGameRole();
      for (const enemy of this.enemies) {
        letLoose(enemy, 0.1);
        this.playGameOneEnemy(enemy);
      }
      // Enemies outside the loop are the first concern; barriers caught inside it are looked for
      // only if there are none.
      this.remnantNodeArr = this.enemies.filter(enemy => !this.#isInRope(enemy));
      if (this.remnantNodeArr.length) this.showRemantEffect();
      else this.remnantNodeArr = this.barriers.filter(barrier => this.#isInRope(barrier));
      // Any animal on the wrong side restarts the clock at ten seconds and brings the replay
      // sooner.
      if (this.remnantNodeArr.length) this.changeFailParams();
      // The sides wait four seconds so that the rope can tighten and the animals can move; no
      // chase is started here before that.
      this.scheduleOnce(() => this.check_all_object_in_rect(), 4);
    }
    check_all_object_in_rect(): void {
      const { bg_2: ground, enemies, barriers } = this;
      const { x, y } = rounded({ x: ground.x + ground.width / 2, y: ground.y + ground.height / 2 });
      // With the ground at 0, 0 and 720 by 1280, the upper corners are −360, 640 and 360, 640.
      // After a swap the rope runs from right to left, so the corners swap too and the outline
      // doesn't cross itself.
      const [overHead, overTail] = (this.is_change_head_or_tail_pos ? [x, -x] : [-x, x]).map(x =>
        ground.toWorld({ x, y }),
      );
      const top = [overHead, ...this.nodeArr.map(node => node.worldPosition), overTail];
      for (const list of [enemies, barriers])
        for (const [node_id, { data, worldPosition }] of list.entries()) {
          const rect_type = isInPolygon(worldPosition, top) ? 'top' : 'down';
          // A new record with −1 means no partner yet; node_id is the place in the animal's own
          // list.
          data.rect_info = { rect_type, node_id, find_id: -1 };
          data.fight_type = 'can_fight';
        }
      for (const hunter of barriers.map(infoOf)) {
        // Each barrier takes the first free enemy on its side. If barrier 0 and enemy 1 are both
        // down, the barrier gets find_id 1 and the enemy 0, and no other barrier gets that enemy
        // here. Barriers left over keep −1 and pick prey when they chase.
        const prey = enemies.map(infoOf).find(one => one.rect_type === hunter.rect_type && one.find_id < 0);
        if (prey) [hunter.find_id, prey.find_id] = [prey.node_id, hunter.node_id];
      }
      this.is_need_check_rect = true;
      // Sides, marks and partners are all set by now; a chase reads them at once.
      for (const barrier of barriers) this.chase(barrier);
    }

    getRopeNodePosArr(): Point[] {
      return this.nodeArr.map(node => node.position);
    }
    /** Within the loop that a line from tail to head would close. */
    check_in_rope(position: Point): boolean {
      return isInPolygon(position, this.getRopeNodePosArr());
    }
    #isInRope(animal: Node): boolean {
      // The animal's place is converted to the rope layer first, because the links' positions are
      // local to it.
      return this.check_in_rope(this.convertToNodeAR(animal, this.rope_layer));
    }
    check_barrier_in_rope(): boolean {
      return this.barriers.some(barrier => this.#isInRope(barrier));
    }
    check_lineline_intersection(a: Point, b: Point, line: readonly Point[]): boolean {
      // After the slice, line[i] is the point before the current one, so each pair of neighbours
      // is tested as one segment. Fewer than two points give false.
      return line.slice(1).some((point, i) => crossesPolygon(a, b, [line[i], point]));
    }
    changeTouWeiPos(world: Point): void {
      // Both ends move to the same place; with no rope yet, nothing happens.
      for (const end of [this.nodeArr[0], this.nodeArr.at(-1)]) if (end) end.worldPosition = world;
    }
    changeCtxWorldPos(position: Point): Point {
      return this.ctx.toWorld(position);
    }
    changeCtxLocalPos(world: Point): Point {
      return this.ctx.toLocal(world);
    }
  };
