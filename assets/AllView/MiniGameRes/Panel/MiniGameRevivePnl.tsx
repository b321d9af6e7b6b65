/*
 * Lays out the offer to revive, with a single video button.
 */
import { Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { MiniGameRevivePnl } from '#levels/hud/MiniGameRevivePnl.ts';
import { Btn, Shine, Text } from '#skin';
import { art, LevelPanel } from './parts/panels.tsx';

/**
 * The shine comes first and so glows behind the heart. The pulse sits on the heart's own node and
 * leaves the shine still.
 */
export default (
  <LevelPanel
    name="MiniGameRevivePnl"
    title="复 活"
    sky="evening"
    sight={[
      <Shine y={10} width={460} />,
      <node y={10}>
        <Sprite frame={art('wingedHeart')} />
        <ComBubbleScaleAnim endScale={1.08} duration={0.5} />
      </node>,
    ]}
    buttons={<Btn name="btnAd" kind="video" width={300} text="复活" />}
  >
    <MiniGameRevivePnl />
    <Text name="labDesc" look="head" size={38} y={-134} width={560} height={52} />
  </LevelPanel>
);
