/*
 * The same page and preload list as `ChatDialogPanel`, but run by the push dialog's controller.
 */
import { ChatDialogPushPanel } from '#phone/dialog/ChatDialogPushPanel.ts';
import { DialogPage, itemPrefabs } from '../parts/page.tsx';

export default (
  <node name="ChatDialogPushPanel">
    <ChatDialogPushPanel PreloadPrefabList={itemPrefabs} />
    <DialogPage />
  </node>
);
