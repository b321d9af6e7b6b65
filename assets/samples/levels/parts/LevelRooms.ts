/*
 * Runs a search through two rooms. The script binds taps for each room and reports a find by name,
 * and the level supplies the matching answers, which say where the circle and its text belong.
 */
import { officePictures } from '#levels/base/picture/Office.ts';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '#levels/find/scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import { LevelQEL30MoreSZhaoChaV3_ParentFS } from '#levels/find/scenes/LevelQEL30MoreSZhaoChaV3_ParentFS.ts';

/**
 * A name passed on here must also be a key in the answers for that room.
 */
class Script extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelRooms> {
  initScene1(): void {
    this.touchClick(this.level.phone, () => this.autoShowRightCircleByS1('phone'));
    this.touchClick(this.level.bag, () => this.autoShowRightCircleByS1('bag'));
  }
  initScene2(): void {
    this.touchClick(this.level.mail, () => this.autoShowRightCircleByS2('mail'));
  }
}

const circles = officePictures('LevelRooms', {});

/** Two things to tap in one room, and one in the next. "thing" and "target" are for trying verbs. */
export class LevelRooms extends WithNodes('LevelRooms', LevelQEL30MoreSZhaoChaV3_ParentFS) {
  /**
   * Offers the circleTip picture a second time, under the name bar2.
   */
  static resUtils = { ...circles, bar2: circles.circleTip };

  initDataMember(): void {
    super.initDataMember();
    // For phone this gives { phone: { ... } } with the phone node as the parent of the tip.
    const answer = (name: 'phone' | 'bag' | 'mail') => ({
      [name]: { tipParentNode: this[name], iconName: 'circleRight', iconText: name },
    });
    // One entry for each room, in order; the scene count must agree with its length.
    this._daAnCfg = [{ ...answer('phone'), ...answer('bag') }, answer('mail')];
    this.setSceneCount(2);
  }
  initMgr(): void {
    super.initMgr();
    const script = new Script(this);
    this.setMapOtherImg(script);
    // Dragged things are held in the level's temporary layer.
    script.setDragParentTemp(this.tempLayer);
  }
}
