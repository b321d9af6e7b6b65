/*
 * Holds what a rope level stands on: the nodes found by name, the state shared with the mixins
 * above it, the clock and the single way to lose. init_node has to run first, since the later
 * steps and the getters read the nodes it stores; init_data_1 then takes the rope's ends and the
 * lists of animals from them. The clock, a fight or the host may call showFail, and isOver lets
 * only the first call through. Animation hooks are left empty for the host to override, so the
 * other mixins can call them freely.
 */
import { animate, assets, blink, forever, type Node, type Point, type SpriteFrame, type TouchEvent } from '#engine';
import { Body, physics } from '#engine/physics';
import { Log, minus, PointUtils, ProductConfig, plus, RandomUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import { WriteLevel_CountDown } from '../../mixins/components/WriteLevel_CountDown.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_DragonBones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { WriteLevel_Rusk_Enum } from '../switches/WriteLevel_Rusk_Enum.ts';
import type { RectInfo } from './Fights.ts';

/**
 * Extends the engine's node data for the whole program; the fields are optional because a node has
 * them only after the board or the rope has set them.
 */
declare global {
  interface NodeData {
    fight_type?: 'none' | 'can_fight' | 'no_fight';
    node_tpye?: typeof Enemy | typeof Barrier;
    /** What an enemy touches. */
    contactArr?: Node[];
    /** A barrier runs after its prey, and bounces off the rope. */
    can_move?: boolean;
    collider_rope_change_speed?: boolean;
    rect_info?: RectInfo;
    /** How long a link of the rope was. */
    startHight?: number;
  }
}

const { Enemy, Barrier } = WriteLevel_Rusk_Enum.TypeDraw;
/**
 * Kept as constants so that the class type below can offer a Node property for each name.
 */
const names = [
  ...(['barrier_layer', 'enemy_layer', 'wall_layer', 'rope_layer', 'role', 'farmer', 'ctx', 'timeLabel'] as const),
  ...(['bg', 'bg_2', 'alertBox', 'explode_layer', 'explode'] as const),
];

/** What stands on a board with a rope, its clock, its hooks and its loss. Enemies are the flock, barriers hunt them. */
export const RopeBoard = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends (Base as B & Class<Record<(typeof names)[number] | 'mainLayer', Node>>) {
    /**
     * Seconds on the clock; changeFailParams overwrites this.
     */
    countDownTime = 10;
    /** Seconds until the replay, and until the win's panel. */
    failTime = 3.5;
    winTime = 3.5;
    /**
     * Where the rope is fastened, at the farmer and at the role. The two are swapped when the
     * stroke was drawn the other way round.
     */
    head_pos: Point = { x: 0, y: 0 };
    tail_pos: Point = { x: 0, y: 0 };
    isStartShrink = false;
    /**
     * Set by a win as well as by a loss, so neither can follow the other.
     */
    isOver = false;
    showingFail = false;
    /** What a stroke can't pass through. */
    banNodeArr: Node[] = [];
    /**
     * A snapshot taken in init_data_1, barriers first, whereas the enemies and barriers getters
     * read the layers' current children.
     */
    enemy_or_barrier_arr: Node[] = [];
    all_checkwin_node_arr: Node[] = [];

    get enemies(): Node[] {
      return this.enemy_layer.children;
    }
    get barriers(): Node[] {
      return this.barrier_layer.children;
    }
    get countDown(): WriteLevel_CountDown {
      return this.timeLabel.getComponent(WriteLevel_CountDown)!;
    }

    init_node(): void {
      // The main layer must be found first, because the named nodes are searched for inside it.
      this.mainLayer = this.find_node('level_mainLayer', this.node)!;
      this.level_background = this.find_node('level_background', this.node);
      for (const name of names) Reflect.set(this, name, this.find_node(name, this.mainLayer));
    }
    init_data(): void {
      this.openPhysics();
      // The rope is built from the farmer's and the role's places together with points local to
      // ctx, and its links go into rope_layer. These numbers fit together only while the layers
      // are not shifted against each other.
      for (const node of [this.ctx, this.enemy_layer, this.rope_layer]) node.position = { x: 0, y: 0 };
    }
    init_data_1(): void {
      const { role, farmer, enemies, barriers } = this;
      // With the farmer at −200, 100 the head lies at −190, 128; the tail mirrors the sideways
      // shift at the role.
      this.head_pos = plus(farmer.position, { x: 10, y: 28 });
      this.tail_pos = plus(role.position, { x: -10, y: 28 });
      this.enemy_or_barrier_arr = [...barriers, ...enemies];
      this.banNodeArr = [role, ...this.enemy_or_barrier_arr, ...this.wall_layer.children, farmer];
      this.all_checkwin_node_arr = [...enemies, role];
      // Nobody can fight at first, until the sides are told and the mark changes to can_fight.
      for (const { data } of this.enemy_or_barrier_arr) data.fight_type = 'none';
      for (const { data } of enemies) [data.node_tpye, data.contactArr] = [Enemy, []];
      for (const { data } of barriers) [data.node_tpye, data.collider_rope_change_speed] = [Barrier, true];
    }
    initChange1(): void {
      // Without gravity, a barrier moves by its chase and by collisions instead of falling.
      for (const barrier of this.barriers) letLoose(barrier, 0);
    }
    openPhysics(): void {
      this.initPhysicalWorld();
      physics.isOn = true;
    }
    closePhysics(): void {
      physics.isOn = false;
    }

    initTimeLabel(): void {
      this.countDown.init(this.countDownTime);
      // The arrow function looks the method up at each call, so an override by the host is
      // honoured.
      this.countDown.countDownCallback = (isFinish, time) => this.countDownCallback(isFinish, time);
    }
    countDownCallback(isFinish: boolean, time: number): void {
      Log.pLog('isFinish: ', isFinish, ', time: ', time);
      // If the level has ended by other means, the next tick stops the clock, and a finished count
      // can no longer cause a loss.
      if (this.isOver) this.countDown.stopCount();
      else if (isFinish) this.showFail();
    }
    /**
     * Starts the clock afresh with the given seconds and shortens the wait before the replay. It
     * must come before showFail, which reads failTime when it is called.
     */
    changeFailParams(seconds = 10): void {
      this.countDownTime = seconds;
      this.failTime = 2.5;
      this.countDown.init(seconds);
      this.countDown.startCount();
    }
    changeFailParams2(): void {
      this.changeFailParams(5);
    }

    showFail({ pos, stopShrink = true }: { pos?: Point; stopShrink?: boolean } = {}): void {
      if (this.isOver) return;
      this.isOver = this.showingFail = true;
      this.showAlertAnim();
      this.countDown.stopCount();
      // The rope goes on tightening for 0.2 seconds after the loss, unless the caller asks for it
      // not to stop.
      if (stopShrink) this.scheduleOnce(() => (this.isStartShrink = false), 0.2);
      this.playFailOfRole();
      this.playFailOfEnemy();
      this.replayLevel_icon(this.failTime, pos);
    }
    delay_show_fail_fun(): void {
      this.scheduleOnce(() => this.showFail(), 2);
    }
    showAlertAnim(): void {
      // An alert box that is already active has its endless blinking, so a second animation is not
      // added.
      if (ProductConfig.isBranchForDouyinVideo || this.alertBox.active) return;
      this.alertBox.active = true;
      animate(this.alertBox, forever(blink(1, 7)));
    }

    playFailOfRole(): void {
      this.#bothPlay('idle_2');
    }
    playWinOfRole(): void {
      this.#bothPlay('idle_3');
    }
    playGameRole(): void {
      this.#bothPlay('pull');
    }
    #bothPlay(name: string): void {
      // The skeleton is expected on the first child of both figures.
      for (const { children } of [this.role, this.farmer]) WriteLevel_Utils_DragonBones.playLoop(children[0], name);
    }
    playWinOfEnemy(): void {
      for (const enemy of this.enemies) this.playWinOneEnemy(enemy);
    }
    /** For the host. */
    initAllAnim(): void {}
    playFailOfEnemy(): void {}
    playWinOneEnemy(_animal: Node): void {}
    playGameOneEnemy(_animal: Node): void {}
    playGameOneIdle(_animal: Node): void {}
    play_explode_anim(_world: Point): void {}
    play_explode(): void {}
    showRemantEffect(): void {}
    onDrawEndCallBack(_event: TouchEvent): void {}

    /** Its speed is `length`, or with 0 the distance, times `factor`. */
    shootTo(node: Node, target: Point, length = 0, factor = 2): void {
      const way = minus(target, node.position);
      // With length 60 and factor 2 the speed is 120 whatever the distance; with length 0, a way
      // of 30, 40 gives a velocity of 60, 80. A way of zero has no direction to stretch and stays
      // zero, so the node stands still.
      const aim = length && (way.x || way.y) ? PointUtils.extendVectorToLen(way, length) : way;
      node.getComponent(Body)!.velocity = PointUtils.extendVector(aim, factor);
    }
    /** `max` itself never comes. */
    random(min: number, max: number): number {
      return RandomUtils.randInt(min, max);
    }
    get_explode_texture_arr(): (SpriteFrame | null)[] {
      // The list keeps the order of the five pictures, and an entry may be null.
      return [1, 2, 3, 4, 5].map(n => assets.picture(this.getResUrlByName(`explode${n}`) ?? ''));
    }
  };

/**
 * Makes the body dynamic, so that it takes part in the simulation, and wakes it so that the change
 * shows at once. The node must have a Body.
 */
export const letLoose = (animal: Node, gravityScale: number): Body =>
  Object.assign(animal.getComponent(Body)!, { type: 'dynamic' as const, gravityScale, awake: true });

/**
 * The type of a finished board, which lets Fights demand one as its base without naming a concrete
 * level.
 */
export type Board = InstanceType<ReturnType<typeof RopeBoard<Class<LevelJeftBase>>>>;
