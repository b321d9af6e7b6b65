import { Adapt2DUtils, BasePopup, qel } from '#framework';
import type { TopBarArgs } from '../entry/MiniGameConst.ts';

/** What every bar over a level has: the way out, and a block that the level can lay over it. */
export class LevelTopBarBase extends BasePopup<TopBarArgs | null> {
  declare dd: Nodes<'LevelTopBarBase'>;
  level: TopBarArgs['level'];
  gameData: TopBarArgs['gameData'] = null;

  onStart(): void {
    this.autoSearchNode();
    const { btnClose, btnTests, blockNode, nodeTop } = this.dd;
    this.level = this.args?.level;
    this.gameData = this.args?.gameData ?? null;
    this.onClick(btnClose, () => qel.LevelGameMgr.requireCloseGame());
    btnTests.active = qel.SdkTagMgr.isTester();
    this.onStartFinished();
    this.eventOn('TopBarShowBlockInput', () => (blockNode.active = true));
    this.eventOn('TopBarHideBlockInput', () => (blockNode.active = false));
    Adapt2DUtils.adaptSpecialNodeUseMaxScaleToFullToScreen(nodeTop);
  }
  onStartFinished(): void {}

  /** The level is decided: no panel opens over it but that of the result. */
  get isDecided(): boolean {
    return this.dd.blockNode.active || qel.LevelGameMgr.hasResult;
  }
}
