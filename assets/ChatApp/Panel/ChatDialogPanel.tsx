/*
 * The shared dialog page under its own controller, which is handed the item prefabs' paths.
 */
import { ChatDialogPanel } from '#phone/dialog/ChatDialogPanel.ts';
import { DialogPage, itemPrefabs } from '../parts/page.tsx';

export default (
  <node name="ChatDialogPanel">
    <ChatDialogPanel PreloadPrefabList={itemPrefabs} />
    <DialogPage />
  </node>
);
