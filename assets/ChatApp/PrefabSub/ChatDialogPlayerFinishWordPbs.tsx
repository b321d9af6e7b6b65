/*
 * Ends a dialog: a tray exactly as high as the page's own footer, holding the finish button.
 */
import { ChatDialogPlayerFinishWordPbs } from '#phone/dialog/choosers.ts';
import { FinishBtn, Tray } from '../parts/page.tsx';
import { footer } from '../parts/sizes.ts';

export default (
  <node name="ChatDialogPlayerFinishWordPbs">
    <ChatDialogPlayerFinishWordPbs />
    <Tray height={footer}>
      <FinishBtn />
    </Tray>
  </node>
);
