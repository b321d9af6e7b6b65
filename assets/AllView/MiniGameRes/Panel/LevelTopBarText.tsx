/*
 * Lays out the bar of the text levels: a button for more time, one for tips, and a hint bubble
 * that starts hidden.
 */
import { Widget } from '#engine';
import { LevelTopBarText } from '#levels/hud/LevelTopBarText.ts';
import { Board, Btn, Icon, Text } from '#skin';
import { art } from './parts/panels.tsx';
import { TopBar } from './parts/topBar.tsx';

/**
 * A small clapper on the upper right corner of its button, set in the button's own coordinates.
 */
const Video = ({ name }: { name?: string }) => (
  <Icon name={name} frame="Texture/Things/clapper" side={34} x={70} y={30} angle={-10} />
);

/**
 * The buttons stand at -192 and 280, so the gap between them reaches from -114 to 202. The bubble
 * is pinned 190 below the top edge.
 */
export default (
  <TopBar
    name="LevelTopBarText"
    tests={['btnTestWin', 'btnTestLose', 'btnCountTime']}
    top={[
      // the middle stays free for the scene's clock
      <Btn name="btnAddTime" kind="video" size="M" x={-192} width={156} icon="Texture/Things/clock" text="加时">
        <Video name="sprTimeVideo" />
      </Btn>,
      <Btn name="btnTips" kind="video" size="M" x={280} width={156} icon={art('bulb')} text="提示">
        <Video name="sprVideo" />
      </Btn>,
    ]}
  >
    <LevelTopBarText />
    <Board name="nodeHint" kind="bubble" active={false} width={640} height={76}>
      <Widget top={190} />
      <Icon frame={art('bulb')} side={60} x={-278} y={2} />
      <Text name="labHint" x={28} y={2} width={540} height={40} />
    </Board>
  </TopBar>
);
