/*
 * Gives a bar's buttons their actions, several of which are events on the bar that the other
 * controllers answer. Tips cost a video until they are unlocked; from then on a press opens them
 * directly and the video mark is hidden. Buttons the bar lacks are passed over.
 */
import type { Node } from '#engine';
import { qel } from '#framework';
import { AdConst, watchVideo } from '#host';
import { MiniPanleConfig } from '../entry/MiniGameConfig.ts';
import { LevelEvent, MiniGameConst } from '../entry/MiniGameConst.ts';
import type { LevelTopBarBase } from './LevelTopBarBase.ts';

const { GameWin, GameFail, CountDelayTime, AddTime } = MiniGameConst.Event;

type Buttons<Name extends string> = Partial<Record<Name, Node>> | null;

/** Wires those of the usual buttons that a bar has. */
export class MiniGameBtnCtrl {
  constructor(
    bar: LevelTopBarBase,
    testCfg?: Buttons<'btnTestWin' | 'btnTestLose' | 'btnCountTime' | 'btnMaxCard'>,
    btnCfg?: Buttons<'btnTips' | 'btnAddTime'>,
  ) {
    const { btnTestWin, btnTestLose, btnCountTime, btnMaxCard } = testCfg ?? {};
    const { btnTips, btnAddTime } = btnCfg ?? {};
    const onClick = (button: Node | undefined, action: () => void) => button && bar.onClick(button, action);

    for (const button of [btnTestWin, btnTestLose, btnCountTime, btnMaxCard])
      if (button) button.active = qel.SdkTagMgr.isTester();
    onClick(btnTestWin, () => bar.emit(GameWin));
    onClick(btnTestLose, () => bar.emit(GameFail, 999));
    onClick(btnCountTime, () => bar.emit(CountDelayTime, 3));

    const markVideo = () => {
      const mark = btnTips?.find('sprVideo');
      if (mark) mark.active = !qel.LevelTipsMgr.isTextTipsHadOpen(1);
    };
    // Once the level is decided the press does nothing, so tips can't cover its result.
    const showTips = () => bar.isDecided || qel.MiniGameMgr.OpenPanle(MiniPanleConfig.MiniGameTipsPnl);
    markVideo();
    onClick(btnTips, () => {
      if (qel.LevelTipsMgr.isTextTipsHadOpen(1)) return showTips();
      // Read before the video, so the unlock goes to the level that asked, even if another is on
      // by the end.
      const level = qel.LevelGameMgr.getLevelName();
      watchVideo(AdConst.Type.OfficeLevelTips, () => {
        qel.LevelTipsMgr.requireShowTextTips(1, level);
        // a video may outlast its level
        if (bar.isValid) showTips();
      });
    });
    // Redraws the mark when tips are unlocked later; the call above drew it from the state at the
    // start.
    bar.eventOn(LevelEvent.LevelShowTextTips, markVideo);
    onClick(btnAddTime, () => qel.LevelGameMgr.watchVideo(AdConst.Type.OfficeLevelAddTime, () => bar.emit(AddTime)));
  }
}
