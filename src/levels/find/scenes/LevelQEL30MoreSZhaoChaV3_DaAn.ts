import type { Node } from '#engine';
import { Log } from '#framework';
import type { LevelQELBase } from '../../base/LevelQELBase.ts';

/** One thing to find or to do. */
export interface AnswerRecord {
  /** The line that is spoken; "-1" is none. */
  soundID?: string;
  /** The tip that it completes; one below 0 shows that hint instead. */
  tipsKey?: string;
  /** The spot whose hit scores it, for scripts that go by names. */
  nodeName?: string;
  /** Seconds from that hit until it scores. */
  dt?: number;
  /** Holds its node "circleTip". */
  tipParentNode?: Node;
  /** The picture and the words of its slot in the strip. */
  iconName?: string;
  iconText?: string;
  frameName?: string;
  bubbleText?: string;
  soundTime?: number;
  /** What it adds to a counter, and after how many seconds that is shown. */
  price?: number;
  priceTime?: number;
  satisfaction?: number;
  /** Written while playing. */
  isComplete?: boolean;
  disabled?: boolean;
  key?: string;
  daAnIndex?: number;
}
/** For each scene, by key. */
export type Answers = Record<string, AnswerRecord>[];

/** An answer with all that its record leaves out, and the circle that shows where it is. */
export class LevelQEL30MoreSZhaoChaV3_DaAn {
  readonly level: LevelQELBase;
  #scene = -1;
  #key = '';
  #record: AnswerRecord = {};
  #circle: Node | null = null;
  #isShownRight = false;

  constructor(level: LevelQELBase) {
    this.level = level;
  }
  initData(scene: number, key: string, record: AnswerRecord): void {
    [this.#scene, this.#key, this.#record] = [scene, key, record];
  }
  initNode(): void {
    const parent = this.getTipParentNode();
    if (!parent) return;
    this.#circle = parent.name === 'circleTip' ? parent : parent.find('circleTip');
    if (!this.#circle) Log.error('LevelQEL30MoreSZhaoCha_DaAn >> 未设置 tipCircle 节点');
  }

  getBeiJinID = () => this.#scene;
  getKey = () => this.#key;
  getTipCircle = () => this.#circle;
  getTipParentNode = () => this.#record.tipParentNode;
  getIconText = () => this.#record.iconText ?? '';
  getIconName = () => this.#record.iconName ?? '';
  getBubbleText = () => this.#record.bubbleText ?? '';
  getSoundID = () => this.#record.soundID;
  getSoundTime = () => this.#record.soundTime ?? 3;
  getPrice = () => this.#record.price ?? 0;
  getPriceTime = () => this.#record.priceTime ?? 0;
  getTipsKey = () => this.#record.tipsKey;
  hadSoundID = () => !!this.#record.soundID && this.#record.soundID !== '-1';

  showTipCircle(): void {
    if (!this.#isShownRight) this.#showCircle('circleTip');
  }
  showTipCircleRight(): void {
    this.#isShownRight = true;
    this.#showCircle('circleRight');
  }
  hideCircle(): void {
    if (this.#circle) this.#circle.active = false;
  }
  #showCircle(picture: string): void {
    if (!this.#circle) return;
    const { width, height } = this.#circle;
    this.#circle.active = true;
    this.level.displayImg(picture, this.#circle);
    this.#circle.setSize(width, height);
  }
}
