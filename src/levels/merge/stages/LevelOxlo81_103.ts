import { keepLastPicture, type Node } from '#engine';
import { nodeMap, qel } from '#framework';
import { LevelOxlo_LevelTopicSceneMgr } from '../../base/boards/LevelOxlo_LevelTopicSceneMgr.ts';
import { LevelOxlo42_DifficultySoars_emptySceneParentFS } from '../../base/boards/LevelOxlo42_DifficultySoars_emptySceneParentFS.ts';
import { LOLevelConst } from '../../entry/LevelOutside_Const.ts';
import { MiniPanleConfig } from '../../entry/MiniGameConfig.ts';
import type { Controls } from '../board/LevelOxlo81_Vrel_subParent.ts';
import { ComposeNumberEvent } from '../ComposeNumberEvent.ts';
import { LevelOxlo81_Vrel_LevelDataMgr } from './LevelOxlo81_Vrel_LevelDataMgr.ts';
import { LevelOxlo81_Vrel_SceneMgr } from './LevelOxlo81_Vrel_SceneMgr.ts';

/** The laboratory in which the stages of the number-merge game follow each other without end. */
export class LevelOxlo81_103 extends LevelOxlo42_DifficultySoars_emptySceneParentFS {
  static resUtils = {};

  boardNames = { 1: 'LevelOxlo81_98_A', 2: 'LevelOxlo81_98_B' };
  declare subLevelLayer: Node;
  declare sceneMgr: LevelOxlo81_Vrel_SceneMgr;
  declare levelDataMgr: LevelOxlo81_Vrel_LevelDataMgr;
  /** What a board hands to the next: that one's targets, until it has begun. */
  lvTargetList: number[] | null = null;
  /** The targets before and after the last change of stage. */
  oldTargetLvList?: number[];
  newTargetLvList?: number[];
  /** The nodes of the top bar, once that is up. */
  bar: Controls | null = null;
  #waitsForBar?: () => void;

  getSaveDataType(): string {
    return LOLevelConst.SaveDataType.DunskV2;
  }
  isNeedUsingLevelRecordVideo(): boolean {
    return false;
  }

  initLevelData(): void {
    // the first board waits for the bar
    keepLastPicture(() => !!this.bar);
    this.levelDataMgr = new LevelOxlo81_Vrel_LevelDataMgr(this);
    this.eventOn(ComposeNumberEvent.ComposeNumberSetStartFaPaiPosNode, () => {
      this.bar = nodeMap<keyof Controls>(qel.PopupLemb.getViewNode(MiniPanleConfig.LevelTopBarComposeNumber)!);
      this.#waitsForBar?.();
    });
  }
  whenBarIsUp(build: () => void): void {
    if (this.bar) build();
    else this.#waitsForBar = build;
  }
  initSceneMgr(): void {
    this.sceneMgr = new LevelOxlo81_Vrel_SceneMgr(this, new LevelOxlo_LevelTopicSceneMgr());
  }

  /** It has no figure between its boards, no clock and no physics. */
  initGotoSceneAnimationComp(): void {}
  changeTopBarTimeNode(): void {}
  onDestroy(): void {}
}
