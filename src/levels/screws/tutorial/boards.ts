/*
 * Defines two forms of the first board with a fixed deal of colours in place of the one made by
 * the base class. One opens three boxes and leaves the player alone. The other starts a guide when
 * play begins: it picks three screws, builds a step for each, hides the top bar, and tells by
 * events when the last step is done.
 */
import { animate, forever, type Node, to } from '#engine';
import { FollowUtils } from '#framework';
import { Level_CCC_guideMgr_Click2 } from '../../base/guide/Level_CCC_guideMgr_Click2.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import {
  LevelOxlo81_Vrel_newPlayer_UiViewMgr,
  type ShownStep,
} from '../../hud/LevelOxlo81_Vrel_newPlayer_UiViewMgr.ts';
import { LevelOxlo42_Parent_veRuvArGame002 } from '../LevelOxlo42_Parent_veRuvArGame002.ts';
import { LevelOxlo42_LSXC_GuideInit } from './LevelOxlo42_LSXC_GuideInit.ts';

declare global {
  interface GameEvents {
    LevelForceShowTopBar: [];
    LevelFinishGuide: [];
  }
}

/** From the bottom of the board up, three screws of each colour; the boxes come in that order. */
const fixedDeal = (colors: number[]) => ({
  boxList: colors,
  nailList: colors.flatMap(color => [color, color, color]).reverse(),
});

/** Three open boxes for its nine screws: it can't be lost. */
export class LevelOxlo423_1_A extends LevelOxlo42_Parent_veRuvArGame002 {
  initLoBoxList(): number[] {
    // Counted from 0, this locks the fourth box and leaves three open.
    return [3];
  }
  protected deal(): void {
    super.deal();
    // Comes after super.deal(), whose lists it replaces. The colours 3, 4, 5 give the boxes in
    // that order and the screws as 5, 5, 5, 4, 4, 4, 3, 3, 3.
    Object.assign(this.colorCtrl, fixedDeal([3, 4, 5]));
  }
}

/** A hand shows the first three moves. No level lists it. */
export class LevelOxlo423_1_B extends LevelOxlo42_Parent_veRuvArGame002 {
  clickPosNodeArr: Node[] = [];

  protected deal(): void {
    super.deal();
    Object.assign(this.colorCtrl, fixedDeal([1, 2, 3, 4, 5]));
  }
  protected beginPlay(): void {
    super.beginPlay();
    this.initGuideMgr();
  }

  initGuideMgr(): void {
    const { newPlayer, sdl_game_hand: hand, common_quan: ring, BlockLayer } = this.KK;
    FollowUtils.followNode(ring, hand);
    animate(hand, forever(to(0.3, { scale: 1.25 }), to(0.3, { scale: 0.75 })));
    // The first plank of the second layer; its first screw is skipped and the next three are
    // taken. Must be set before LevelOxlo42_LSXC_GuideInit is made, which reads it at once.
    this.clickPosNodeArr = BlockLayer.children[1].children[0].child('nailLayer')!.children.slice(1, 4);

    const guide = new Level_CCC_guideMgr_Click2<ShownStep>(this.level, newPlayer);
    guide.setUiViewMgr(new LevelOxlo81_Vrel_newPlayer_UiViewMgr({ sdl_game_hand: hand }));
    guide.setFinishCb(() => this.guideFinishCb());
    new LevelOxlo42_LSXC_GuideInit(guide, this);
    // Starts when the view, the finish callback and all steps are in place. The top bar hidden
    // next comes back in guideFinishCb.
    guide.goto(1);
    this.emit(LOEventName.LevelForceHideTopBar);
  }
  guideFinishCb(): void {
    this.emit('LevelForceShowTopBar');
    this.emit('LevelFinishGuide');
  }
}
