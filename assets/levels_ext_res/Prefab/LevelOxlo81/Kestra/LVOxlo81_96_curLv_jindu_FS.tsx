/*
 * Lays out the score panel of a level: five targets in a row along a track, the next target with
 * its reward beneath, and the total score on a ribbon above. Labels such as labNextTargetNum and
 * labScore hold no text here, while their captions are fixed.
 */
import { ComAutoCircle } from '#framework';
import { LVOxlo81_96_curLv_RewardFS } from '#levels/merge/panels/LVOxlo81_96_curLv_RewardFS.ts';
import { Burst, colors, Icon, Ribbon, Text } from '#skin';
import { Piece, TargetCard } from '../parts/pieces.tsx';

/**
 * Distance between the centres of neighbouring targets: with (i - 2) * apart the five stand at
 * -228, -114, 0, 114 and 228. The bar to the next target sits half a step to the right, so the
 * last target has none.
 */
const apart = 114;

export default (
  <node name="LVOxlo81_96_curLv_jindu_FS">
    <LVOxlo81_96_curLv_RewardFS />
    <Piece frame="flasks" y={160} />
    <Piece frame="targets" />
    <node name="layout4" y={8}>
      {[0, 1, 2, 3, 4].map(i => (
        <node name={`target${i}`} x={(i - 2) * apart}>
          {i < 4 && <Piece name="sprProBar" frame="way" x={apart / 2} />}
          <Piece name="sprLight" frame="rays">
            <ComAutoCircle />
          </Piece>
          <TargetCard name="lvCard" />
          <Piece name="lvSprRight" frame="done" />
          <Burst kind="sparks" waits />
        </node>
      ))}
    </node>
    <Text align="left" size={26} x={-260} y={-62} text="下个目标：" />
    <Text name="labNextTargetNum" look="number" size={36} x={-104} y={-61} />
    <node name="layout3" y={-62}>
      <Text align="right" size={26} x={36} text="奖励：" />
      <node name="layoutItem">
        <Icon name="sprItemIcon" side={48} x={60} />
        <Text name="labItemReward" align="left" size={30} color={0x2f7f3a} x={90} width={172} height={40} />
      </node>
    </node>
    <Ribbon y={110} width={400} scale={0.92}>
      <Text look="title" size={38} align="right" x={62} y={1} text="总积分：" />
      <Text name="labScore" look="title" size={52} color={colors.lamp} x={92} y={2} width={92} height={64} />
    </Ribbon>
  </node>
);
