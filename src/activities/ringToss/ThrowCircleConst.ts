/*
 * Gathers the constants of the ring toss and the payload types of its events. The global
 * declaration merges into GameEvents, so the names and arguments passed to on in TCVBaseMgr are
 * checked against it.
 */
import type { Point } from '#engine';
import type { TCVCircle } from './throw/TCVCircle.ts';
import type { TCVOutline } from './throw/TCVOutline.ts';

export const ThrowCircleGameConfig = { PowerSpeed: 5 };
/**
 * Places count from 1 to 9; ThrowCircleMgr stocks by this number and TCVItemMgr looks for a node
 * place1 to place9.
 */
export const ThrowCircleBoxNum = 9;
export const ThrowCirclePlayType = { PlayWithCircle1: 0, PlayWithCircle5: 1 };
export const ThrowCircleColorList = [0xf4cc17, 0xf41571, 0x17b6ee, 0x5fd851, 0xe26533];
export const ThrowCirclePrefab = {
  Circle: { name: 'TCVCircle', path: 'ThrowCircleRes/Prefab/TCVCircle', bundle: 'AllView' },
};
/**
 * In ThrowCircleMgr's stock, Item is a container with one prize and Box one with several.
 */
export const ThrowCircleContainerType = { Item: 1, Box: 2 };

export interface BoxInfo {
  type: number;
  containerId: number;
  itemId: number;
  place: number;
}

declare global {
  interface GameEvents {
    ThrowCircleGameReady: [];
    ThrowCircleGameStart: [playType: number];
    ThrowCirclePlayFiveCircleAnimation: [];
    ThrowCirclePlayFiveCircleAnimationFinish: [];
    ThrowCircleEventReadyCircle: [count: number];
    ThrowCircleTouchStart: [start: Point];
    ThrowCircleTouchMove: [start: Point, current: Point];
    /** In degrees: 0 is right, 90 straight ahead. */
    ThrowCircleAngleChange: [angle: number];
    ThrowCirclePowerChange: [power: number];
    /**
     * Sent instead of ThrowCircleThrowCircleSuc when the press was too short.
     */
    ThrowCircleTimeTooShort: [];
    ThrowCircleThrowCircleSuc: [];
    ThrowCircleCircleFly: [ring: TCVCircle];
    /** A ring lands on one box at most. */
    ThrowCircleCircleStop: [hits: TCVOutline[], ring: TCVCircle];
    /** What the throw brought is in the bag, if it brought anything. */
    ThrowCirclePlayFinish: [];
    /**
     * Without info TCVRewardMgr counts no extra hit.
     */
    ThrowCircleExtraBoxReward: [info?: BoxInfo];
    ThrowCircleItemLoadFinish: [];
    ThrowCircleAddAwardSuc: [];
    ThrowCircleRemoveAward: [place: number];
    ThrowCircleAddFreeTimesSuc: [];
    ThrowCircleItemPutIntoBagSuc: [itemId: number];
    ThrowCircleSellItemSuc: [itemId: number, count: number];
  }
}
