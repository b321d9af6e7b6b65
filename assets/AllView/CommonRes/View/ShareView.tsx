/*
 * Offers to share a screen recording; the player can share it, give it up or close the dialog.
 */
import { ShareView } from '#hall/social/ShareView.ts';
import { Btn, Dialog } from '#skin';

export default (
  <Dialog name="ShareView" title="录屏分享" text="是否分享录屏" icon="Texture/Things/clapper" height={520} closes>
    <ShareView />
    <Btn name="btnCancel" kind="quiet" width={230} text="放弃" />
    <Btn name="btnSure" kind="sure" width={230} text="分享" />
  </Dialog>
);
