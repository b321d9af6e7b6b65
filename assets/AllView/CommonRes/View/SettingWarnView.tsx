/*
 * Asks before the game is reset; yes has the danger look and no the quiet one.
 */
import { SettingWarnView } from '#hall/screens/SettingView.ts';
import { Btn, Dialog } from '#skin';

export default (
  <Dialog name="SettingWarnView" icon="Texture/Things/warning" text="是否要重置游戏">
    <SettingWarnView />
    <Btn name="btnNo" kind="quiet" width={230} text="否" />
    <Btn name="btnSure" kind="danger" width={230} text="是" />
  </Dialog>
);
