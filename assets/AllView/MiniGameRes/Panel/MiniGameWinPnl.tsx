/*
 * Lays out the panel for a won level: the shared level panel gets a sunrise picture with a figure
 * in it, then the win text, the prestige gained and the buttons.
 */
import { MiniGameWinPnl } from '#levels/hud/MiniGameWinPnl.ts';
import { Board, Btn, Confetti, Figure, Icon, Text } from '#skin';
import { Cancel, LevelPanel, Share } from './parts/panels.tsx';

/**
 * The confetti in sight is cut off by the picture's mask; the one among the children is not.
 */
export default (
  <LevelPanel
    name="MiniGameWinPnl"
    title="恭喜通关"
    sky="sunrise"
    sight={[<Confetti y={-120} />, <Figure skeleton="AllView/MiniGameRes/Hero/won" y={-276} />]}
    buttons={[<Cancel />, <Btn name="btnNext" width={280} text="下一关" />]}
  >
    <MiniGameWinPnl />
    <Text name="labWinDesc" look="head" y={-88} width={560} height={46} />
    <Board kind="dark" x={14} y={-168} width={210} height={68}>
      <Icon frame="Texture/Things/prestige" side={96} x={-92} y={2} />
      <Text name="labPrestigeNum" look="light" size={48} x={22} text="+0" />
    </Board>
    <Share />
    <Confetti y={400} />
  </LevelPanel>
);
