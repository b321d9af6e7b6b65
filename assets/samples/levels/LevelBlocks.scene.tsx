/*
 * Lays out a pen of five columns with a fish below it. The waterfall and the boom are inactive, so
 * they stay unseen until something activates them. The pen and the first bg node share y 110.
 */
import { Critter, Pen } from './parts/critters.tsx';
import { LevelBlocks } from './parts/LevelBlocks.ts';
import { Stage } from './parts/stage.tsx';

export default (
  <Stage title="河豚炸十字：炸光土块救小鱼" on={<LevelBlocks />}>
    <node name="common_river" y={400} />
    <node name="bg" y={110} />
    <node name="close" y={-310} />
    <Critter name="78_fish_ske" kind="fish" animation="idle" y={-250} />
    <Pen columns={5} y={110} animal={<Critter name="bg" kind="puffer" />} />
    <Critter name="795_waterfall_ske" kind="waterfall" y={-160} active={false} />
    <Critter name="108_boom_ske" kind="boom" active={false} />
  </Stage>
);
