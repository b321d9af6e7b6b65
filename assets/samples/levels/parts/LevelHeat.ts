/*
 * Runs a room in which props are carried to a place or clicked, and the degrees decide the end.
 * The rule tables send the helpful props through one cooling step and the fire through another
 * that fails the level. Both change the count kept by the degree manager, which checkResult reads
 * back for the label and the win.
 */
import type { Node } from '#engine';
import { LabelUtils, qel } from '#framework';
import { WithNodes } from '#levels/base/WithNodes.ts';
import type { Done, PropRule } from '#levels/repair/room/PropCarrier.ts';
import { LevelQEL30PoWu_Parent_Fenk6998 } from '#levels/repair/scrolling/LevelQEL30PoWu_Parent.ts';

/** Two things into the basket, the window open and ice for her: five degrees each. Fire is the end. */
export class LevelHeat extends WithNodes('LevelHeat', LevelQEL30PoWu_Parent_Fenk6998) {
  static resUtils = {};

  initTopBar(): void {
    // No clock runs here, so dashes stand in for the time.
    LabelUtils.setString(this.timeLabelNode, '--:--');
    this.scheduleOnce(() => qel.LevelGameMgr.showTopBar({ level: this }), 0.12);
  }

  initDataMember(): void {
    // Puts no condition on a prop: the aim alone decides.
    const tiaoJianCb = () => true;
    const toBasket = (prop: Node): PropRule[] => [
      {
        aim: this.basket,
        tiaoJianCb,
        // Cooling waits until the prop has faded out, and done is passed on to be called after it.
        successCb: done => this.fadeOutFun(prop, () => this.#cool(prop.name, '收起来就不闷了。', done)),
      },
    ];
    this._bgViewPropList = [this.yiFu, this.heiSi, this.pane];
    // The pane stays in place and answers to a click, while the other two must reach the basket.
    this._bgViewPropData = {
      yiFu: toBasket(this.yiFu),
      heiSi: toBasket(this.heiSi),
      pane: ['notMove', { clickCb: done => this.#cool('pane', '透透气！', done) }],
    };
    this._propData = {
      ice: [{ aim: this.she, tiaoJianCb, successCb: done => this.#cool('ice', '好凉快！', done) }],
      fire: [{ aim: this.she, tiaoJianCb, successCb: () => this.#overheat() }],
    };
  }
  onReady(): void {
    super.onReady();
    // These four names are the causes handed to subOneDuShu below; fire is left out because it
    // adds.
    this.getWenDuMgr().setInverseSignArr(['yiFu', 'heiSi', 'pane', 'ice']);
    this.checkResult();
    this.getAudioMgr().playHaoRe();
    this.#say('收衣服、开窗、拿冰块！', 5);
  }

  #say(text: string, seconds?: number): void {
    // all lie in one place
    for (const node of this.propTempLayer.children) if (node.name === 'bubble') node.active = false;
    // Older bubbles were hidden just before, so this one is the only one to be seen.
    this.getBubbleMgr().createAndRemoveBubble(text, this.propTempLayer, { x: 0, y: 190 }, seconds);
  }
  #cool(cause: string, words: string, done: Done): void {
    this.getWenDuMgr().subOneDuShu(cause);
    this.#say(words);
    done();
  }
  #overheat(): void {
    // Fire adds 30 in one go, and the label is refreshed before the fail view opens.
    this.getWenDuMgr().addOneDuShu('fire', 30);
    this.checkResult();
    this.getWenDuMgr().showFullWenDu();
    this.showFailView();
  }
  checkResult(): void {
    const degrees = this.getWenDuMgr().getDuShu();
    LabelUtils.setString(this.labDegrees, `${degrees}°`);
    // The win comes at 20 degrees or lower.
    if (degrees <= 20) this.showWinView();
  }
}
