/*
 * Moves a screw's picture along three paths: up with a full turn of its head, back down with the
 * turn undone, and across to a point above a place given in world coordinates. Each path ends in
 * #move, which calls done on arrival and gives the level a way to stop the animation. Up and down
 * share #lift, so a new one replaces the one still running.
 */
import { type Animation, animate, type Node, type Point, to } from '#engine';
import { LevelOxloBase_CommonTemplatesCCC } from '../../base/LevelOxloBase_CommonTemplatesCCC.ts';
import type { ScrewLevel } from './Piece.ts';

/** Seconds down, up and across, and how high a screw is lifted. */
const usual = { moveLiftTime: 0.3, moveLiftTime_up: 0.3, moveToByHoleTime: 0.25, lifgUpPos: { x: 0, y: 50 } };
export type NailAimConfig = Partial<typeof usual>;

/** Moves the picture of a screw that is out of its hole; its head turns as it rises and sinks. */
export class LevelOxlo42_Parent_NailLiftAim extends LevelOxloBase_CommonTemplatesCCC<ScrewLevel, 'common_nail_1'> {
  readonly defaultPos = this.node.position;
  /** In flight. */
  moveing = false;
  readonly #config = { ...usual };
  #lift: Animation[] = [];

  static of(level: ScrewLevel, node: Node): LevelOxlo42_Parent_NailLiftAim {
    // An instance made while the screw is up would take the lifted position for its defaultPos, so
    // one that the node already has is used again.
    const own = node.data.ScriptInstance;
    return own instanceof LevelOxlo42_Parent_NailLiftAim ? own : new LevelOxlo42_Parent_NailLiftAim(level, node);
  }

  /** 0 changes nothing. */
  setConfig(config: NailAimConfig): void {
    // An undefined value is dropped like 0 and can't wipe out a usual one. An offset of { x: 0, y:
    // 0 } does get through, since an object is truthy.
    Object.assign(this.#config, Object.fromEntries(Object.entries(config).filter(([, value]) => value)));
  }

  liftUp(done: () => void): void {
    this.#turn(this.#config.moveLiftTime_up, this.#above(this.defaultPos), 360, done);
  }
  liftDown(done: () => void): void {
    this.#turn(this.#config.moveLiftTime, this.defaultPos, 0, done);
  }
  #turn(seconds: number, position: Point, angle: number, done: () => void): void {
    for (const animation of this.#lift) animation.stop();
    this.#lift = [animate(this.KK.common_nail_1, to(seconds, { angle })), this.#move(seconds, position, done)];
  }
  moveToByWPos(world: Point, done: () => void): void {
    this.moveing = true;
    // Positions are relative to the parent, so the world point is converted before the offset is
    // added: a local (100, 200) becomes (100, 250) with the usual one.
    this.#move(this.#config.moveToByHoleTime, this.#above(this.node.parent!.toLocal(world)), () => {
      this.moveing = false;
      done();
    });
  }
  #move(seconds: number, position: Point, done: () => void): Animation {
    const animation = animate(this.node, to(seconds, { position }), done);
    this.level.pushDestroyBeforeFn(() => animation.stop());
    return animation;
  }
  #above({ x, y }: Point): Point {
    const { lifgUpPos } = this.#config;
    return { x: x + lifgUpPos.x, y: y + lifgUpPos.y };
  }

  resetPos(): void {
    this.node.position = this.defaultPos;
  }
  resetLiftPos(): void {
    this.node.position = this.#config.lifgUpPos;
  }
  setPosByWPos(world: Point): void {
    this.node.worldPosition = world;
  }
}
