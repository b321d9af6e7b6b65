/*
 * Puts a picture of the answer over the level and makes the tip buttons of the bar and of the tips
 * cards open it for a price. useTipImage picks the picture, prepares a hidden overlay and rewires
 * the buttons. A click then either shows the overlay at once or asks for payment first, and
 * success sets #isPaid, from which both later clicks and the video icons take their state. A touch
 * on the overlay hides it again without undoing the payment.
 */
import { Node, scenes } from '#engine';
import { GameConfig, OnlineConfig, Toast } from '#framework';
import { AdUtils } from '#host';
import type { Level } from '../../base/Level.ts';
import type { Class } from '../mixin.ts';
import { highestZ } from '../nodes/highestZ.ts';
import { type Backdrop, fillTipOverlay } from './tipOverlay.ts';
import type { Peripheral } from './WriteLevel_CallPeripheral.ts';

interface TipOptions {
  tipImageUrl?: string;
  tipImageUrl2?: string;
  callPeripheral?: Peripheral;
  /** An overlay of the level's own. */
  showNode?: Node;
  parentForShowNode?: Node;
  showNodeZIndex?: number;
  showNodeChildOpts?: { backgroundColor?: Backdrop };
}

const rewire = (button: Node | null, clicked: () => void): void => {
  button?.off('click');
  button?.on('click', clicked);
};

/** A picture of the answer over the whole level, for a video or a tips card. Only a bar of `Peripheral` opens it. */
export const WriteLevel_L_P_TIP = <B extends Class<Level & Peripheral>>(Base: B) =>
  class extends Base {
    isEnterUseTipImage = false;
    L_P_TIP_URL?: string;
    L_P_TIP_URL2?: string;
    #isPaid = false;

    onMade(): void {
      super.onMade();
      // Put off, so a level that calls useTipImage with options of its own before this runs takes
      // the one turn, and this call returns undefined.
      this.scheduleOnce(() => this.useTipImage());
    }

    /** Only the first call counts. Answers whether it found a picture. */
    useTipImage(options: TipOptions = {}): boolean | undefined {
      if (this.isEnterUseTipImage) return;
      // Set before the picture is looked up, so a first call that finds none and returns false
      // uses up the turn as well.
      this.isEnterUseTipImage = true;
      const row = this.resUtils[this.className] ?? this.resUtils[scenes.current] ?? {};
      const { tipImageUrl = row.peripheralTipImg ?? row.L_P_TIP, tipImageUrl2 = row.L_P_TIP2, showNode } = options;
      if (!tipImageUrl) return false;
      [this.L_P_TIP_URL, this.L_P_TIP_URL2] = [tipImageUrl, tipImageUrl2];

      const overlay = showNode ?? new Node('WriteLevel_ImageTipPeripheral-showNode');
      // An overlay that already hangs somewhere stays there unless a parent is given. Only one
      // that is moved or new takes the size of its parent.
      const parent = options.parentForShowNode ?? overlay.parent ?? this.node;
      overlay.active = false;
      if (overlay.parent !== parent) parent.addChild(overlay).setSize(parent.width, parent.height);
      overlay.zIndex = options.showNodeZIndex ?? showNode?.zIndex ?? highestZ - 999;
      if (!showNode) fillTipOverlay(overlay, tipImageUrl, options.showNodeChildOpts?.backgroundColor);
      overlay.on('touch-end', () => {
        overlay.active = false;
      });
      this.#rewireButtons(options.callPeripheral ?? this, overlay);
      return true;
    }

    _isWLITPUnlockTip(): boolean {
      // One payment opens the tip for good, except when tipsNumber is 1: then this stays false and
      // every opening has to be paid again.
      return this.#isPaid && OnlineConfig.tipsNumber !== 1;
    }

    #rewireButtons(around: Peripheral, overlay: Node): void {
      const offer = (pay: (paid: (isPaid: boolean) => void) => void, refusal: string) => () => {
        const paid = (isPaid: boolean) => {
          if (!isPaid) return Toast.show(refusal, 2.3);
          // The flag is set before the icons are refreshed, because the refresh reads it to decide
          // whether they show.
          this.#isPaid = overlay.active = true;
          this.#refreshVideoIcons(around);
        };
        if (this._isWLITPUnlockTip()) overlay.active = true;
        else pay(paid);
      };
      const forVideo = offer(paid => AdUtils.showVideoLevelTopbarTips(paid, true), '观看完视频才会有提示哦');
      // The card is used inside the function, which runs only when a click finds the tip still
      // locked, so reopening an unlocked tip costs no card.
      const forCard = offer(paid => paid(GameConfig.getInstance().usePropTipsCard(1)), '提示卡不足，无法使用');
      around.get_levelTopBar({
        callback: ({ node: bar }) => {
          rewire(around.get_tips_preferred_use_tips_card_in_levelTopBar(bar), forVideo);
          rewire(around.get_tips_in_levelTopBar(bar), forVideo);
        },
      });
      around.get_levelTipsCards({
        callback: ({ node }) => rewire(around.get_useTipsCard_in_levelTipsCards(node), forCard),
      });
      this.#refreshVideoIcons(around);
    }

    #refreshVideoIcons(around: Peripheral): void {
      around.get_levelTopBar({
        callback: ({ node: bar }) => {
          // Pinned rather than just set, so the bar's own code cannot bring the icon back once the
          // tip is free. The state is read when the bar is there, not when it is asked for.
          const pin = this._isWLITPUnlockTip() ? 'forbid_active' : 'force_active';
          around[pin](around.get_tips_videoIcon_in_levelTopBar(bar));
          around[pin](around.get_tips_preferred_use_tips_card_videoIcon_in_levelTopBar(bar));
        },
      });
    }
  };
