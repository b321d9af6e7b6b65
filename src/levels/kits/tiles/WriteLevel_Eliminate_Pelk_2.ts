/*
 * Joins board, bar and props into a playable kit, and adds the stored counts, the popups and the
 * videos that pay for a revive or a prop. Setup binds nodes and pools, then measures, then lays
 * and deals the tiles and attaches the touch handlers. A prop button spends a stored prop if there
 * is one and otherwise offers a video; popup buttons lead to the same video path. What a watched
 * video brings is handed out in one place, `#grant`, by index.
 */
import { animate, by, guarded, type Node, type Point } from '#engine';
import { LabelUtils, NodeUtils } from '#framework';
import { AdConst, type Placement } from '#host';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { WriteLevel_Com_SprFrame } from '../../mixins/components/WriteLevel_Com_SprFrame.ts';
import type { Class } from '../../mixins/mixin.ts';
import { TileProps, trace } from './TileProps.ts';

/** What a video is watched for, by its index. */
const [revive, throwThree, shuffle] = [0, 1, 2];
/**
 * Stands in the order of the indices above, which pick the name.
 */
const adTypes = ['GameVontRevive', 'GameVontStrack', 'GameVontShuffle'];

const showCount = (badge: Node, plus: Node, count: number): void => {
  // Exactly one of the two is visible, whatever the count.
  [badge.active, plus.active] = [count > 0, count <= 0];
  LabelUtils.setString(badge.children[0], count);
};

/**
 * Tiles in layers, of which three of a kind vanish. The level calls `init_node`, `init_data_0`, `init_data_1` (where it
 * gives its board) and `init_data_2`; play begins when it is ready.
 */
export const WriteLevel_Eliminate_Pelk_2 = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends TileProps(Base) {
    declare mainLayer: Node;
    declare prefabParticle: Node;
    declare prefabLabel: Node;
    declare propsThrowThree: Node;
    declare propsDerange: Node;
    /** On each prop a badge, whose first child shows the stored count, and a plus for when there is none. */
    declare iconBlankThrow: Node;
    declare iconAddThrow: Node;
    declare iconBlankDerange: Node;
    declare iconAddDerange: Node;
    /** The level shows these two, if it wants to. */
    declare popupThrowLayer: Node;
    declare popupDerangeLayer: Node;
    declare bubbleBtnOk_fail: Node;
    declare bubbleBtnOk_throw: Node;
    declare bubbleBtnOk_derange: Node;
    declare bubbleBtnNo_fail: Node;
    declare bubbleBtnNo_throw: Node;
    declare bubbleBtnNo_derange: Node;

    /** Props for a video: how many there are, and how many were had. */
    maxCountPropsThrow = 999;
    maxCountPropsDerange = 999;
    _curCountPropsThrow = 0;
    _curCountPropsDerange = 0;
    /**
     * Stored props are spent first and do not count towards the maximum for videos.
     */
    _storageCountPropsThrow = 0;
    _storageCountPropsDerange = 0;
    /**
     * How many labels `showMorePrefabLabel` sends up in one call.
     */
    _maxOneStorageCount = 10;

    init_node(): void {
      this.mainLayer = NodeUtils.seekC(this.node, 'level_mainLayer')!;
      this.level_background = NodeUtils.seekC(this.node, 'level_background');
      this.bindNodes();
      this.sprFrames = this.getComponent(WriteLevel_Com_SprFrame)!;
      this.itemLayer.position = { x: 0, y: 0 };
    }
    init_data_0(): void {
      this.add_node_map('Particle', this.prefabParticle);
      this.add_node_map('pLabel', this.prefabLabel);
    }
    /**
     * The measures and tile data have to be set by the end of this step, because the next one
     * computes the area from them.
     */
    init_data_1(): void {}
    init_data_2(): void {
      this.refreshAllItemLayer();
      // The area reaches down from its top left corner, so the middle has a negative y.
      this.itemCenterPos = { x: this.allItemLayer.width / 2, y: -this.allItemLayer.height / 2 };
      this.failBubbleLayer.active = false;
      // One tile in size, so that one picture fills the mask. It comes before `resetReel`, which
      // reads the mask's height.
      this.itemAnimMask.setSize(this.prefabItem.width, this.prefabItem.height);
      this.resetReel();
    }
    init_onReady(): void {
      guarded('WriteLevel_Eliminate_Pelk >>>>>>>> ', () => {
        // The order matters: kinds are dealt to tiles already laid, and touch is bound only after
        // spare tiles are gone. Thrown tiles need no new binding, as they are the same nodes.
        this.initItem();
        this.initItemKind();
        this.refreshItemShadow();
        this.clickItem();
        this.initProps();
        this.initPopupLayers();
        this.emit(LOEventName.LevelHideTopBarBottomNode);
      });
    }
    /** For the level to call when a stored count may have changed. */
    initUpdate(): void {
      showCount(this.iconBlankThrow, this.iconAddThrow, this._storageCountPropsThrow);
      showCount(this.iconBlankDerange, this.iconAddDerange, this._storageCountPropsDerange);
    }
    /** `done` comes once for each label. */
    showMorePrefabLabel(parent: Node, position: Point, done?: () => void): void {
      for (let i = 0; i < this._maxOneStorageCount; i++) {
        const label = Object.assign(parent.addChild(this.get_node_by_pool('pLabel')!), { active: true, position });
        // Each label starts 0.1 seconds after the one before; with ten, the last sets off at 0.9
        // and is done at 1.5.
        animate(label, 0.1 * i, by(0.6, { y: 232 }), () => {
          done?.();
          // The label goes back to the pool where it ended, which is why `position` is set again
          // on each use.
          this.put_node_by_pool('pLabel', label);
        });
      }
    }

    initProps(): void {
      this.initPropsThrowThree();
      this.initPropsDerange();
    }
    initPropsThrowThree(): void {
      this.#bindProp(this.propsThrowThree, '长按 触摸 撤回', () => {
        trace('撤回三个');
        if (this._storageCountPropsThrow > 0) {
          this._storageCountPropsThrow--;
          this.handlePropsThrowThree();
        } else if (this._curCountPropsThrow < this.maxCountPropsThrow) this.showVideoByProp(throwThree);
      });
    }
    initPropsDerange(): void {
      this.#bindProp(this.propsDerange, '长按 触摸', () => {
        trace('洗牌');
        if (this._storageCountPropsDerange > 0) {
          this._storageCountPropsDerange--;
          this.handlePropsDerange();
        } else if (this._curCountPropsDerange < this.maxCountPropsDerange) this.showVideoByProp(shuffle);
      });
    }
    #bindProp(elementNode: Node, held: string, use: () => void): void {
      this.longPressTarget({
        elementNode,
        stopPropagation: true,
        dt: 3,
        showLose: false,
        // Holding the button only writes to the log; the prop itself is used in the end callback.
        winCallback: () => trace(held),
        // Ignored while touch is closed or a shuffle runs, so nothing is spent then.
        endCallback: () => this.touchSwitch && !this._inDerange && use(),
      });
    }
    setPropBtnGray(button: Node): void {
      button.color = 0x7c7777;
    }

    initPopupLayers(): void {
      for (const popup of [this.popupFailLayer, this.popupThrowLayer, this.popupDerangeLayer]) popup.active = false;
      this.initPopupEvent();
    }
    initPopupEvent(): void {
      const bind = (elementNode: Node, endCallback: () => void) =>
        this.clickTarget({ elementNode, stopPropagation: true, endType: 'callback', endCallback });
      // The rows follow `revive`, `throwThree` and `shuffle`, because a row's index is passed on
      // as the purpose of the video.
      const popups = [
        [this.popupFailLayer, this.bubbleBtnOk_fail, this.bubbleBtnNo_fail],
        [this.popupThrowLayer, this.bubbleBtnOk_throw, this.bubbleBtnNo_throw],
        [this.popupDerangeLayer, this.bubbleBtnOk_derange, this.bubbleBtnNo_derange],
      ];
      for (const [index, [popup, yes, no]] of popups.entries()) {
        const hide = () => {
          popup.active = false;
        };
        // Hiding is left to the callback, so the popup stays open until the reward has been given.
        bind(yes, () => this.showVideoByProp(index, hide));
        bind(no, () => {
          hide();
          // Turning down a revive gives up the game; the other two popups merely close.
          if (index === revive) this.replayLevel_delayed();
        });
      }
    }

    showVideoByProp(index: number, done?: (index: number) => void): void {
      const userCallback = () =>
        guarded('WriteLevel_Eliminate_Pelk_2 showVideoByProp', () => {
          // Asked again once the video is over, since a shuffle may be running by then; a second
          // one would take tiles in flight for resting ones and note the wrong places.
          if (index === shuffle && this._inDerange) return;
          this.#grant(index);
          done?.(index);
        });
      this.showVideoToGetSomething({ type: 'userCallback', userCallback, adLoc: this.getAdLoc(index) });
    }
    #grant(index: number): void {
      if (index === shuffle) {
        this.handlePropsDerange();
        // Counts first and compares after, so the button turns grey with the last prop allowed.
        if (++this._curCountPropsDerange >= this.maxCountPropsDerange) this.setPropBtnGray(this.propsDerange);
        return;
      }
      // A revive and the throwing prop both free room in the bar by taking out up to three tiles.
      this.handlePropsThrowThree();
      if (index === revive) {
        // The loss had closed touch, so only a revive has to open it.
        this.openTouchSwitch();
        // Brings the next loss closer to a replay, as `showFail` compares this with the maximum.
        this._curCountRevive++;
      } else if (++this._curCountPropsThrow >= this.maxCountPropsThrow) this.setPropBtnGray(this.propsThrowThree);
    }
    /** None where the build has no such placement: the video then goes by its default. */
    getAdLoc(index: number): Placement | undefined {
      // A lookup by name, which yields undefined when the key does not exist.
      const placement: Placement | undefined = Reflect.get(AdConst.Type, adTypes[index]);
      trace('广告位：', placement);
      return placement;
    }
  };
