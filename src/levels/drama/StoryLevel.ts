import type { Node } from '#engine';
import { looseEqual } from '#framework';
import { AnswerStrip } from '../base/AnswerStrip.ts';
import { puffAt, swap } from '../base/feel/changes.ts';
import type { BubbleLine } from '../base/scripted/LevelPirn_BubbleCtr.ts';
import type { SayId } from '../base/voices/sayRows.ts';
import { LevelPirnViewBaseFS } from './LevelPirnViewBaseFS.ts';

/** As a scene's words have it; `bubble` is the name of a node. */
interface StoryLine {
  key: string;
  name: string;
  bubbleText: string;
  bubble: string;
}

export interface Offer {
  item: Node;
  targets: Node[];
  /** Where it lies while it is carried. */
  layer?: Node;
  isCalm?: boolean;
  /** Hears when it is taken up, and when it is let go beside its targets. */
  held?(isHeld: boolean): void;
  dropped(target: Node): void;
}

/** What the story levels share: things to drag, a spoken line for each step, and the record of the steps. */
export class StoryLevel extends LevelPirnViewBaseFS {
  declare noTouch: Node;
  declare puff: Node;
  declare answerLayer: Node;
  declare labTask: Node;
  declare labMoral: Node;
  /** For levels. */
  lines: readonly StoryLine[] = [];
  soundData: BubbleLine[] = [];
  /** The keys of the steps, as they were given. */
  readonly taskFinishList: SayId[] = [];
  /** Seconds that drags stay locked after a step without a line. */
  protected silentStep = 0.01;

  initGame(): void {
    super.initGame();
    this.getLevelType(1);
  }
  initDataMember(): void {
    this.soundData = this.lines.map(({ key, name, bubbleText, bubble }) => ({
      key,
      txt: bubbleText,
      sound: name,
      bubbleNode: this.memberNode(bubble),
    }));
  }

  /** It can be dropped once, and is gone then. */
  offer({ item, targets, layer = this.otherImgLayer, isCalm, held, dropped }: Offer): void {
    this.getLevelPirnMgr().Drag({
      tNode: item,
      crashNodeArr: targets,
      tParent: layer,
      successDel: true,
      isCalm,
      startCb: () => held?.(true),
      failCb: () => held?.(false),
      successCb: ({ touch }, _, target) => {
        puffAt(this.puff, touch.current);
        dropped(target);
      },
    });
  }
  openNoTouch(on = true): void {
    this.noTouch.active = on;
  }

  /** Records the step and speaks its line; when that is over, the lock on drags is lifted. */
  async palyBubble(key: SayId): Promise<void> {
    const mgr = this.getLevelPirnMgr();
    const line = this.soundData.find(line => looseEqual(line.key, key));
    const unlock = () => (mgr.NoDrag = false);
    this.setFinishList(key);
    if (!line?.sound) return void this.scheduleOnce(unlock, this.silentStep);
    if (line.txt) await mgr.palyBubble(line);
    unlock();
    if (!line.txt) await mgr.playAudio(line.sound);
  }
  async playList(keys: readonly SayId[]): Promise<void> {
    await Promise.all(keys.map(key => this.palyBubble(key)));
  }

  setFinishList(key: SayId): void {
    this.taskFinishList.push(key);
    this.finishTip(key);
  }
  /** Under a key below 0 it shows the hint instead. */
  finishTip(key: SayId): void {
    this.onTipComplete(key);
    const done = this.showIdxList.filter(step => this.dynamicTipsData![step].isDone).length;
    this.answerLayer.getComponent(AnswerStrip)!.show(this.answerLayer.children[0], done);
    if (done === this.showIdxList.length && this.decide()) swap(this.labTask, this.labMoral);
  }
  /** The whole record, or whether it holds a key. */
  FinishList(key: SayId = 999999): SayId[] | boolean {
    return key === 999999 ? this.taskFinishList : this.taskFinishList.some(done => looseEqual(done, key));
  }
  /** The right steps so far, or else the wrong ones. */
  getTaskList(plain = true): SayId[] {
    return this.taskFinishList.filter(key => `${key}`.includes('-') !== plain);
  }
}
