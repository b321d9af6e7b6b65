/*
 * Runs the cabin from its opening line to the captain's verdict. The script keeps the flags that
 * the player's moves change, and the level reads them through its `pFun` questions. A commit
 * button or the end of the clock asks for the verdict, which goes through `checks` in order and
 * stops at the first that fails. Praise and scolding then share one entrance of the captain and
 * differ in his words, the crew's pose and the ending shown.
 */
import { animate, type Node, Sprite, to } from '#engine';
import { Log } from '#framework';
import { hide } from '../../base/feel/changes.ts';
import { Office } from '../../base/picture/Office.ts';
import { MapDir } from '../../base/picture/PictureWindow.ts';
import { LOLevelConst } from '../../entry/LevelOutside_Const.ts';
import { listen } from '../../mixins/gestures/touches.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { tipsByKey } from '../../mixins/tips/written.ts';
import { LevelNeft34PoWuScale_ParentFS } from '../room/LevelNeft34PoWuScale_Parent.ts';
import { LevelQEL30PoWu_AudioMgr_Fenk7079 as Sounds } from './LevelQEL30PoWu_AudioMgr_Fenk7079.ts';
import { TypeState as Is, LevelQEL30PoWu_otherMgr_Fenk7079 as Script } from './LevelQEL30PoWu_otherMgr_Fenk7079.ts';
import { LevelQEL30PoWu_SayParent_Fenk7079 as Voice } from './LevelQEL30PoWu_SayParent_Fenk7079.ts';
import { places } from './places.ts';
import { stepTips, tips, verdicts } from './words.ts';

/** What the captain looks at, in his order, and what he says if it isn't so. */
const checks = [
  ['pFun0', '2549_N', 'playN2549'],
  ['pFun1', '2549_N', 'playN2549'],
  ['pFun2', '2549_N', 'playN2549'],
  ['pFun3', '2549_N', 'playN2549'],
  ['pFun4', '2550_N', 'playN2550'],
  ['pFun6', '2552_N', 'playN2552'],
  ['pFun8', '2554_N', 'playN2554'],
] as const;

/** Office 13: two of the crew have napped, and the captain is on his way back. */
export class LevelRusk30_120 extends Office('LevelRusk30_120', LevelNeft34PoWuScale_ParentFS, places) {
  static textData = { tips };

  declare _audioMgr: Sounds;
  #script!: Script;
  #voice!: Voice;

  createTips = () => tipsByKey(stepTips);
  getUseDynamicTipsTopBarBottomType(): string {
    return LOLevelConst.TopBarBottomType.DynamicTipsV2;
  }
  initFailParamList(): void {
    // The 0 is the answer that counts as wrong: a question's false becomes 0 and matches. The rows
    // keep the order of `checks`, so an index found in one fits the other.
    this._failParamList = checks.map(([member, clip]) => [verdicts[clip], member, 0]);
  }
  initDataMember(): void {
    super.initDataMember();
    // Both buttons lead to the same verdict, and neither does anything before the level is ready.
    for (const button of [this.btnCommit, this.btnCommit2]) this.armCommit(button, () => this.checkResult_2());
    this.setMapBgData(0.42, 1, MapDir.Horizozntal);
  }
  initAudioMgr(): void {
    this._audioMgr = new Sounds(this);
  }
  onReady(): void {
    // The base must go first: it calls `initAudioMgr` and makes the prop manager, the map and the
    // clock. The voice and script are made only after it, so their getters have nothing to give
    // earlier.
    super.onReady();
    this.displayImg('rou', this.rou2);
    this.displayImg('beiZi', this.beiZi2);
    this.#voice = new Voice(this);
    this.#voice.callSayFuncByKey('KCB');
    this.#script = new Script(this);
    this.#script.onMade();
    listen(this.node, { useCapture: true, start: () => this._audioMgr.playClickSprire628() });
  }

  getOtherMgr = (): Script => this.#script;
  getSayParent = (): Voice => this.#voice;
  getSoundMgr = (): Sounds => this._audioMgr;
  getOtherBubbleText = (key: string | number) => (key === 'win' ? verdicts['2555_G'] : undefined);

  pFun0 = (): boolean => this.#script.getV(Is.PYiFuNv);
  pFun1 = (): boolean => this.#script.getV(Is.PSiDai);
  pFun2 = (): boolean => this.#script.getV(Is.PYiFuMan);
  /**
   * One reproach covers two flags, and either of them still set is enough to fail.
   */
  pFun3 = (): boolean => !this.#script.getV(Is.PHua) && !this.#script.getV(Is.PGuiZiMen);
  pFun4 = (): boolean => this.#script.isFullBeiZiCount() && this.#script.getV(Is.PJiuPing);
  pFun5 = (): boolean => this.#script.isFullRouCount() && !this.#script.getV(Is.PMian);
  pFun6 = (): boolean => !this.#script.getV(Is.PLuoSiDao);
  /**
   * No row of `checks` names this question, so a photo left behind does not cost the win.
   */
  pFun7 = (): boolean => !this.#script.getV(Is.PZhaoPian);
  pFun8 = (): boolean => this.#script.getV(Is.PGongZuoNv) && !this.#script.getV(Is.PJiaShiMen);

  timePerSecondCb(_secondsLeft: number, share: number): void {
    this.barImg.getComponent(Sprite)!.fillRange = share;
    // At a share of 0.5 the bar is half full and the head stands at half its width.
    this.head.x = this.barImg.width * share;
  }
  timeOverCb(): void {
    this.checkResult_2();
  }
  checkResult_2(): void {
    // The buttons and the clock all arrive here; a refusal from `decide` ends it before anything
    // is hidden or shown.
    if (!this.decide()) return;
    hide(this.zhaoPianView, this.btnCommit, this.btnCommit2);
    if (this.basicWinCondition()) this.#praise();
    else this.#scold();
  }
  #praise(): void {
    Log.log('LevelRusk30_120 win');
    this.showWinView(3.5);
    this.#bringCaptain('idle', 'greet', () => {
      this.#voice.callSayFuncByKey('win');
      this.finale.active = true;
    });
  }
  #scold(): void {
    // With the first four questions answered true and `pFun4` false the index is 4, which gives
    // `playN2550` and the matching text.
    const [, , sound] = checks[this.getFailIdx()];
    this.showFailBubbleLabel();
    this.#bringCaptain('idle_2', 'caught', this._audioMgr[sound]);
    this.showFailView(3.5);
  }
  #bringCaptain(move: string, crewMove: string, speak: () => void): void {
    const { skeFailRole: captain } = this;
    this.failNode.active = true;
    // Display index -1 empties the slot, so nothing is drawn in it.
    bones.changeSoltDisplayIndex(captain, 'yan', -1);
    // The bubble, the words and the new poses wait for the end of his 0.7 second rise, well within
    // the 3.5 seconds given to both endings.
    animate(captain, to(0.7, { y: -553 }, 'quadOut'), () => {
      this.bubble.active = true;
      speak();
      bones.playLoopX(captain, move);
      for (const figure of this.#script.crew) bones.playLoopX(figure, crewMove);
    });
  }

  fadeOut(node: Node, then?: () => void): void {
    this.fadeOutFun(node, then, 0.3);
  }
}
