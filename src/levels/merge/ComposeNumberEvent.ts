import type { Node } from '#engine';
import { named } from '../entry/LevelOutside_Const.ts';

declare global {
  interface GameEvents {
    /** The score has risen, or a stage begins. */
    ComposeNumberUpdateLevelState: [];
    /** A number was made for the first time in this stage. */
    ComposeNumberUpdataProcessState: [];
    /** The bar is up; dealt cards fly from this node. */
    ComposeNumberSetStartFaPaiPosNode: [node: Node];
    /** A video was watched for it; the board may be another than the one that asked. */
    ComposeNumberOpenSlot: [slot: number];
    ClickComposeNumberMergeBtn: [];
    ClickComposeNumberXiPaiBtn: [isRewarded: boolean];
    ClickComposeNumberFaPaiBtnWithMaxNumber: [];
    ClickComposeNumberShowHideFaPaiBtn: [isLocked: boolean];
    ClickComposeNumberShowHideMergeBtn: [isLocked: boolean];
    ClickComposeNumberShowHideXiPaiBtn: [isOffered: boolean];
  }
}

/** The words in which the board and its bar talk. "FaPai" is the deal, "XiPai" the shuffle. */
// biome-ignore format: many on a line
export const ComposeNumberEvent = {
  ...named(
    'ContinueComposeNumberGame', 'ContinueComposeNumberReplayGame', 'ComposeNumberUpdateLevelState',
    'ComposeNumberUpdataProcessState', 'ComposeNumberSetStartFaPaiPosNode', 'ComposeNumberOpenSlot',
    'ClickComposeNumberMergeBtn', 'ClickComposeNumberFaPaiBtn', 'ClickComposeNumberXiPaiBtn',
    'ClickComposeNumberFaPaiBtnWithMaxNumber',
  ),
  ComposeNumberShowHideFaPaiBtn: 'ClickComposeNumberShowHideFaPaiBtn',
  ComposeNumberShowHideMergeBtn: 'ClickComposeNumberShowHideMergeBtn',
  ComposeNumberShowHideXiPaiBtn: 'ClickComposeNumberShowHideXiPaiBtn',
} as const;

export const ComposeNumberOpacityType = { Hide: 150, Show: 255 } as const;
export const opacityOf = (isLocked: boolean): number => ComposeNumberOpacityType[isLocked ? 'Hide' : 'Show'];
