/*
 * Lays out the panel for a level whose time has run out, offering more time for a video.
 */
import { Sprite } from '#engine';
import { ComAutoShake } from '#framework';
import { MiniGameTimeOutPnl } from '#levels/hud/MiniGameTimeOutPnl.ts';
import { Board, Btn, Figure, Icon, Text } from '#skin';
import { art, Cancel, LevelPanel } from './parts/panels.tsx';

/**
 * The shake swings the clock's node by 3 degrees each way, so the hero beside it isn't moved. The
 * clock icon hangs over the left end of the dark board, and the label is shifted right by 22 to
 * make room for it.
 */
export default (
  <LevelPanel
    name="MiniGameTimeOutPnl"
    title="时间到啦"
    sky="evening"
    sight={[
      <Figure skeleton="AllView/MiniGameRes/Hero/late" x={-140} y={-270} />,
      <node x={110} y={-24}>
        <Sprite frame={art('alarmClock')} />
        <ComAutoShake animTime={0.09} minAngle={-3} maxAngle={3} />
      </node>,
    ]}
    buttons={[<Cancel text="不了" />, <Btn name="btnAd" kind="video" width={280} text="加时" />]}
  >
    <MiniGameTimeOutPnl />
    <Text look="head" y={-88} text="看看视频可恢复" />
    <Board kind="dark" x={14} y={-168} width={240} height={68}>
      <Icon frame="Texture/Things/clock" side={90} x={-108} y={4} />
      <Text name="labTime" look="light" size={48} x={22} text="120s" />
    </Board>
  </LevelPanel>
);
