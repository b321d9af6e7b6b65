/*
 * Supplies the buttons and parts for a screw puzzle; the board itself is not laid out here. The
 * hole, the lock and the removal tip start inactive, while LiftedScrew is placed without that
 * flag.
 */
import { Sprite } from '#engine';
import { CircleCollider } from '#engine/physics';
import { LevelOxlo42_veRuvAr_lock } from '#levels/screws/older/LevelOxlo42_veRuvAr_lock.ts';
import { Btn, Text } from '#skin';
import { LiftedScrew } from '../../Veruvargame/parts/lifted.tsx';
import { LevelPlanks } from './parts/LevelPlanks.ts';
import { Stage, Thing } from './parts/stage.tsx';

/**
 * Key order sets the order from left to right: the x values are -264, -88, 88 and 264, which
 * leaves 16 between buttons 160 wide.
 */
const helps = { btnUndo: '撤回', btnOpen: '开孔', btnRemove: '拆螺丝', btnAgain: '重来' };

export default (
  <Stage title="点螺丝再点空孔，让木板掉光" on={<LevelPlanks />}>
    <LiftedScrew />
    {Object.entries(helps).map(([name, text], i) => (
      <Btn name={name} size="M" width={160} x={i * 176 - 264} y={-500} text={text} />
    ))}
    <node name="holeJoint" active={false}>
      <CircleCollider plain radius={20} />
      <node name="common_hole" scale={0.85}>
        <Sprite />
      </node>
    </node>
    <node name="HoleLockPrefab" active={false}>
      <LevelOxlo42_veRuvAr_lock />
      <node name="lockBg" width={88} height={88} />
      <Thing name="unLock" icon="locked" width={70} height={70} />
    </node>
    <Text
      name="LVOxlo42_veRuvAr_removeNailTipsPrefab"
      active={false}
      look="sign"
      size={40}
      text="点一颗螺丝，把它拆掉"
    />
  </Stage>
);
