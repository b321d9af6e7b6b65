import type { Node } from '#engine';
import { SlotSkeleton, TrackSkeleton } from '#engine/skeleton';
import { Log } from '#framework';
import { WriteLevel_Utils_DragonBones as Slots } from '../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { WriteLevel_Utils_Spine as Tracks } from '../mixins/skeletons/WriteLevel_Utils_Spine.ts';

/**
 * What one figure is to do, step by step. A hidden figure can be dressed and set looping, and stays hidden. A step that
 * its kind of skeleton doesn't know is passed over.
 */
export class LevelPirnAnimationChain {
  readonly tNode: Node;
  readonly spcom: TrackSkeleton | null;
  readonly armatureDisplay: SlotSkeleton | null;
  readonly taskList: (() => unknown)[] = [];

  constructor(node: Node) {
    this.tNode = node;
    this.spcom = node.getComponent(TrackSkeleton);
    this.armatureDisplay = this.spcom ? null : node.getComponent(SlotSkeleton);
    if (!this.#skeleton) Log.error('没有找到spine或龙骨组件');
  }
  get #skeleton() {
    return this.spcom ?? this.armatureDisplay;
  }
  get #tools() {
    return this.spcom ? Tracks : this.armatureDisplay && Slots;
  }

  #add(step: () => unknown): this {
    this.taskList.push(step);
    return this;
  }
  #addWait(wait: (done: () => void) => void): this {
    return this.#add(() => this.#skeleton && new Promise(done => wait(() => done(''))));
  }

  /** It never ends if another animation takes its place. */
  playOnce(anim: string): this {
    return this.#addWait(done => {
      this.#tools!.playOnceX(this.tNode, anim, () => {
        Log.pLog('PirnTEXT', anim, 'playOnce 回调');
        done();
      });
      if (!this.#skeleton!.animations.includes(anim)) done();
    });
  }
  playLoop(anim: string): this {
    return this.#add(() => this.#tools?.playLoopX(this.tNode, anim));
  }
  /** By an attachment's name, which is the slot's own if none is given, or by its index; −1 empties the slot. */
  changeSlot(slot: string, value?: string | number): this {
    return this.#add(() =>
      this.spcom
        ? Tracks.changeSlot(this.tNode, slot, value)
        : this.#tools?.changeSoltDisplayIndex(this.tNode, slot, Number(value ?? 0)),
    );
  }
  setSkin(skin: string): this {
    return this.#add(() => {
      if (!this.spcom) return;
      Tracks.setSkin(this.tNode, skin);
      this.spcom.setUp();
    });
  }
  /** In the first slot that has it, in whatever skin. */
  setAttachment(name: string): this {
    return this.#add(() => {
      if (!this.spcom) return;
      const found = this._sp_getAttachments().find(({ attachmentName }) => attachmentName === name);
      if (found) this.spcom.slot(found.slotName)!.attachment = name;
      else Log.pLog('PirnTEXT', '没有找到附件', name);
    });
  }
  pause(): this {
    return this.#add(() => this.spcom && Tracks.paused(this.tNode));
  }
  running(): this {
    return this.#add(() => this.spcom && Tracks.start(this.tNode));
  }
  /** What it starts is not waited for. */
  call(fn: () => unknown): this {
    return this.#add(() => void fn());
  }
  delay(seconds: number): this {
    return this.#addWait(done => this.#skeleton!.scheduleOnce(done, seconds));
  }

  /** Answers what each step gave. It can be started again. */
  async start(): Promise<unknown[]> {
    const results: unknown[] = [];
    for (const step of [...this.taskList])
      try {
        results.push(await step());
      } catch (error) {
        Log.error('PirnTEXT', error);
        results.push(undefined);
      }
    return results;
  }

  _sp_getAttachments(): { skinName: string; slotName: string; attachmentName: string }[] {
    return (this.spcom?.attachments ?? []).map(({ skin, slot, name }, i, all) => {
      if (all.findIndex(other => other.name === name) < i) Log.pLog('PirnTEXT', '有相同的附件', name);
      return { skinName: skin, slotName: slot, attachmentName: name };
    });
  }
}

const create = (node: Node) => new LevelPirnAnimationChain(node);

/** `await PirnanimMgr.create(node).playOnce('throw').playLoop('idle').start()`, or a single step at once. */
export const PirnanimMgr = {
  create,
  playOnce: (node: Node, anim: string) => create(node).playOnce(anim).start(),
  playLoop: (node: Node, anim: string) => create(node).playLoop(anim).start(),
  changeSlot: (node: Node, slot: string, value?: string | number) => create(node).changeSlot(slot, value).start(),
  setSkin: (node: Node, skin: string) => create(node).setSkin(skin).start(),
  setAttachment: (node: Node, name: string) => create(node).setAttachment(name).start(),
  pause: (node: Node) => create(node).pause().start(),
  running: (node: Node) => create(node).running().start(),
};
