/*
 * Rewards a found answer with a flight into the current slot of a scrolling strip, the answer's
 * icon in that slot, and its price on the score label. The spoken line and the count do not wait
 * for the flight; the icon and the score do. Flights come from `animData` and prices from the
 * answer records, both by scene and key, and an answer without a flight still fills its slot and
 * scores.
 */
import type { Node } from '#engine';
import { LabelUtils, Log } from '#framework';
import { bounce } from '../../base/feel/changes.ts';
import type { AnswerRecord } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelNeft34MoreSZhaoCha_AnimMgr_Orlik5 as AnimMgr } from './LevelNeft34MoreSZhaoCha_AnimMgr_Orlik5.ts';
import { LevelNeft34MoreSZhaoChaV3_ScrollViewMgr as ScrollViewMgr } from './LevelNeft34MoreSZhaoChaV3_ScrollViewMgr.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from './LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';

interface Flight {
  nodeOrSpr: Node;
  /** Its scale while it rests in the middle. */
  bigScale?: number;
}
/** For each scene, by the answer's key. */
export type Flights = Record<string, Flight>[];

/** What is found flies into a strip that scrolls, and adds its price to a score: "12/123". */
export class LevelVosk1MoreSZhaoChaV3_Parent_forScroll extends LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag {
  declare scrollViewBottom: Node;
  declare showBigLayer: Node;
  declare baiFenBiNode: Node;

  scrollViewMgr!: ScrollViewMgr;
  /**
   * The manager only keeps the level here and reads its nodes when a flight starts, so they need
   * not be set yet.
   */
  readonly animMgr = new AnimMgr(this);
  animData: Flights = [];
  showBaiFenBi = true;
  /** An answer gets its circle and its slot at once, and nothing flies. */
  showRightTips = false;
  showTips = false;
  baiFenBiTotal?: number;
  #score = 0;

  /**
   * Called in initDataMember and not while the object is built, so a level's own field of this
   * name has replaced it by then.
   */
  createAnimData = (): Flights => [];

  initDataMember(): void {
    super.initDataMember();
    this.animData = this.createAnimData();
  }
  initMgr(): void {
    this.scrollViewMgr = new ScrollViewMgr(this, this.scrollViewBottom);
    this.scrollViewMgr.setOffsetX(-83);
    this.animMgr.setAnimData(0.4, 0.4);
    super.initMgr();
  }
  initFinishCb(): void {
    super.initFinishCb();
    this.getDaAnMgr().hideCurAnswer();
    this.initBaiFenBi();
  }

  getScrollViewMgr = (): ScrollViewMgr => this.scrollViewMgr;
  getAnimMgr = (): AnimMgr => this.animMgr;
  getAnimData = (scene: number, key: string): Flight | undefined => this.animData[scene]?.[key];
  setShowBaiFenBi(isShown: boolean): void {
    this.showBaiFenBi = isShown;
  }
  setShowRightTips(isShown: boolean): void {
    this.showRightTips = isShown;
  }
  setShowTips(isShown: boolean): void {
    this.showTips = isShown;
  }

  protected showAnswer(scene: number, key: string): void {
    // This class has its own flag, which the overridden setShowRightTips sets; the inherited
    // `isShowRightTips` plays no part here.
    if (this.showRightTips) this.getDaAnMgr().getDaAnScri(scene, key)!.showTipCircleRight();
    this.showAnimAndDaAn(scene, key);
    this.showSayFun(scene, key);
    this.countAnswer(scene, key);
  }
  showAnimAndDaAn(scene: number, key: string): void {
    const slot = this.scrollViewMgr.getCurItem();
    this.scrollViewMgr.resetViewPos();
    const arrive = () => {
      this.updateBaiFenBiData(scene, key);
      if (slot) this.setOneDaAn(this.getOneDaAnCfg(scene, key)!, slot);
    };
    if (this.showRightTips || !slot) return arrive();
    // The block stays until animFunc calls back, so each way through animFunc has to end in
    // `done`.
    this.showBlockNode();
    this.animFunc(scene, key, slot, () => {
      this.hideBlockNode();
      arrive();
    });
  }
  animFunc(scene: number, key: string, slot: Node, done: () => void): void {
    const flight = this.getAnimData(scene, key);
    if (!flight) return done();
    // With the times from initMgr a find takes 0.4 s to the middle, rests 0.25 s and takes 0.4 s
    // to the slot, so icon and score come after about 1.05 s.
    const goOn = (node: Node) => this.scheduleOnce(() => this.animMgr.moveToAnswer(node, slot, done), 0.25);
    this.animMgr.moveToStartAndCenter(flight.nodeOrSpr, goOn, flight.bigScale);
  }
  setOneDaAn({ iconName = '', frameName = '' }: AnswerRecord, slot: Node): void {
    const [icon, label] = [slot.child('iconSpr')!, slot.child('frameName')];
    this.displayImg(iconName, icon);
    bounce(icon);
    if (label) LabelUtils.setString(label, frameName);
  }

  initBaiFenBi(scene = 0): void {
    this.baiFenBiNode.active = this.showBaiFenBi;
    // A total that is already set is kept, and the label is then not written before the first
    // answer arrives.
    if (!this.showBaiFenBi || this.baiFenBiTotal !== undefined) return;
    // A record without a price adds nothing: prices of 100, none and 23 give 123, and the label
    // starts at "0/123".
    this.baiFenBiTotal = Object.values(this._daAnCfg[scene] ?? {}).reduce((sum, { price = 0 }) => sum + price, 0);
    Log.log('LevelVosk1MoreSZhaoChaV3_Parent_forScroll baiFenBiTotal', this.baiFenBiTotal);
    LabelUtils.setString(this.baiFenBiNode, `0/${this.baiFenBiTotal}`);
  }
  updateBaiFenBiData(scene: number, key: string): void {
    if (!this.showBaiFenBi) return;
    this.#score += this.getOneDaAnCfg(scene, key)?.price ?? 0;
    LabelUtils.setString(this.baiFenBiNode, `${this.#score}/${this.baiFenBiTotal}`);
    bounce(this.baiFenBiNode);
  }
}
