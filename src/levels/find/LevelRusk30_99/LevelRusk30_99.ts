/*
 * Sets up the weight-loss level: what each answer does to the weight, which words and voice go
 * with it, and which helper objects run the scene. The weight starts at 200, and answers 0 to 8
 * take off 100 in total, while 20 to 22 add some back. Data is prepared in initDataMember, the
 * helpers are made in initMgr, and initFinishCb opens the phone view with the first spoken line.
 */
import { Office } from '../../base/picture/Office.ts';
import { shortAndLong, tipsAndHints } from '../../mixins/tips/written.ts';
import type { AnswerRecord } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelQEL30MoreSZhaoChaV4_JiaGeMgr as JiaGeMgr } from '../scenes/LevelQEL30MoreSZhaoChaV4_JiaGeMgr.ts';
import { LevelQEL30MoreSZhaoChaV4_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV4_Parent.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Fenk7040 as Script } from './LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Fenk7040.ts';
import { LevelQEL30MoreSZhaoChaV3_SayParent_Fenk7040 as Lines } from './LevelQEL30MoreSZhaoChaV3_SayParent_Fenk7040.ts';
import { LevelQEL30MoreSZhaoChaV3_SoundMgr_Fenk7040 as Sounds } from './LevelQEL30MoreSZhaoChaV3_SoundMgr_Fenk7040.ts';
import { places } from './places.ts';
import { deeds, hints, others, tips } from './words.ts';

/** Office 8: nine deeds get her out of her winter layers, and then the skirt fits. */
export class LevelRusk30_99 extends Office('LevelRusk30_99', LevelQEL30MoreSZhaoChaV4_Parent, places) {
  static textData = { tips: shortAndLong(tips) };

  #sounds?: Sounds;
  getSoundMgr = (): Sounds => this.#sounds!;

  createTips = () => tipsAndHints(tips, hints);

  initDataMember(): void {
    super.initDataMember();
    this.setSceneCount(1);
    this.setInitialPrice(200);
    // The keys are answer numbers, and tipsKey is the place of the answer's tip in the list,
    // counted from 1. Answer 2, the projector, has the first tip and so gets '1'.
    const records: Record<string, AnswerRecord> = {
      0: { tipParentNode: this.box0, price: -10, priceTime: 3, tipsKey: '4' },
      1: { tipParentNode: this.box1, price: -10, tipsKey: '3' },
      2: { tipParentNode: this.box2, price: -10, priceTime: 3, tipsKey: '1' },
      3: { tipParentNode: this.box3, price: -10, tipsKey: '5' },
      4: { tipParentNode: this.box4, price: -10, tipsKey: '6' },
      5: { tipParentNode: this.box5, price: -10, priceTime: 3, tipsKey: '2' },
      6: { tipParentNode: this.box6, price: -10, tipsKey: '7' },
      7: { tipParentNode: this.box7, price: -20, tipsKey: '8' },
      8: { tipParentNode: this.box8, price: -10, tipsKey: '9' },
      20: { price: 5 },
      21: { price: 5 },
      22: { price: 10 },
    };
    // Answer 2 gets soundID 1-2, the key under which Lines holds its voice. Every key in deeds
    // needs a record above, because Object.assign throws on an undefined target.
    for (const [key, [iconText, bubbleText]] of Object.entries(deeds))
      Object.assign(records[key], { iconText, bubbleText, soundID: `1-${key}`, soundTime: -1 });
    this._daAnCfg = [records];
    this._otherBubbleText = others;
  }

  initMgr(): void {
    super.initMgr();
    this.setMapOtherImg(new Script(this));
    this.#sounds = new Sounds(this);
    // Lines picks its voice functions from the sounds while it is constructed, so this has to come
    // after #sounds is set.
    this._sayParent = new Lines(this);
    this.#sounds.playBG();
  }
  initJiaGeMgr(): void {
    this._jiaGeMgr = new JiaGeMgr(this);
  }
  initFinishCb(): void {
    super.initFinishCb();
    this.shouJiKCView.active = true;
    this.getSayParent()!.callSayFuncByKey('KC');
  }

  /** It may be left before its pictures have come, and with them its sounds. */
  onDestroy(): void {
    this.#sounds?.playOldBG();
    this.#sounds?.stopRepeatAudio();
    this.#sounds?.stopCurIdAudio();
    super.onDestroy();
  }
}
