/*
 * Sets up the controllers for time, results and buttons on a level's bar, and listens for events
 * that ask for its answers or bring a hint.
 */
import { animate, set, stopAnimations, to } from '#engine';
import { LabelUtils, qel } from '#framework';
import { MiniGameConst } from '../entry/MiniGameConst.ts';
import { LevelTopBarBase } from './LevelTopBarBase.ts';
import { MiniGameBtnCtrl } from './MiniGameBtnCtrl.ts';
import { MiniGameStateCtrl } from './MiniGameStateCtrl.ts';
import { MiniGameTimeCtrl } from './MiniGameTimeCtrl.ts';

/** Over an office level: tips and more time. The clock is the scene's own. */
export class LevelTopBarText extends LevelTopBarBase {
  declare dd: Nodes<'LevelTopBarText'>;

  onStartFinished(): void {
    new MiniGameTimeCtrl(this, this.gameData?.timeCfg);
    new MiniGameStateCtrl(this);
    new MiniGameBtnCtrl(this, this.dd, this.dd);
    // Without gameData the answer is null; with it, a numbered list, so ['a', 'b'] gives
    // "1.a\n2.b\n", and a missing answerList gives an empty text.
    this.eventOn(MiniGameConst.Event.LevelAnswercTips, answer =>
      answer?.(this.gameData ? (this.gameData.answerList ?? []).map((text, i) => `${i + 1}.${text}\n`).join('') : null),
    );
    this.eventOn('LevelShowMisdirectHint', this.#showHint);
    qel.OfficeMgr.requireDotEnterLevel(qel.LevelGameMgr.getLevelName());
  }

  #showHint(hint: string): void {
    const { nodeHint, labHint } = this.dd;
    LabelUtils.setString(labHint, hint);
    // A hint may come while the last one is still fading; its leftover steps would fade the new
    // one too.
    stopAnimations(nodeHint);
    nodeHint.active = true;
    animate(nodeHint, set({ opacity: 255, scale: 0.8 }), to(0.2, { scale: 1 }, 'backOut'), 3, to(0.3, { opacity: 0 }));
  }
}
