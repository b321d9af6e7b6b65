/*
 * Lays out the panel for a lost level: the hero in his lost mood under a snowy sky, a line of
 * text, a share part, and buttons to leave or play again.
 */
import { MiniGameFailPnl } from '#levels/hud/MiniGameFailPnl.ts';
import { Btn, Figure, Text } from '#skin';
import { Cancel, LevelPanel, Share } from './parts/panels.tsx';

export default (
  <LevelPanel
    name="MiniGameFailPnl"
    title="失 败"
    sky="snowfall"
    sight={<Figure skeleton="AllView/MiniGameRes/Hero/lost" y={-270} />}
    buttons={[<Cancel />, <Btn name="btnReplace" width={280} icon="Texture/Things/refresh" text="重玩" />]}
  >
    <MiniGameFailPnl />
    <Text name="labFailDesc" look="head" size={38} y={-134} width={560} height={52} />
    <Share />
  </LevelPanel>
);
