/*
 * Sets the stage for a match-three tile game, with empty layers for the pile, the thrown tiles and
 * the tray. Tile, Prop and Offer keep the repeated parts alike, and their node names are composed
 * from the props. Patterns and popups start inactive.
 */
import { type Element, Mask, Sprite } from '#engine';
import { WriteLevel_Com_SprFrame } from '#levels/mixins/components/WriteLevel_Com_SprFrame.ts';
import { Board, Btn, Burst, Dialog, Icon, Text } from '#skin';
import { LevelTiles } from './parts/LevelTiles.ts';
import { Stage } from './parts/stage.tsx';

/**
 * Six picture paths, handed as a list to the frame component on the stage.
 */
const kinds = ['carrot', 'fire', 'fish', 'tree', 'grapes', 'bell'].map(name => `samples/levels/Tiles/${name}`);

const Tile = (node: { name: string; active?: boolean }): Element => (
  <node {...node} width={90} height={100}>
    <Sprite />
  </node>
);

/**
 * Both badge nodes sit at the same spot, the clapper after the dark count. With badge Throw they
 * are named iconBlankThrow and iconAddThrow.
 */
const Prop = ({ name, badge, ...button }: { name: string; badge: string; x: number; text: string }): Element => (
  <Btn {...button} name={name} y={-470} width={260}>
    <Board name={`iconBlank${badge}`} kind="dark" x={116} y={34} width={52} height={52}>
      <Text look="light" />
    </Board>
    <Icon name={`iconAdd${badge}`} frame="Texture/Things/clapper" side={56} x={116} y={34} />
  </Btn>
);

/**
 * The outer node carries the popup name and is inactive, so the dialog inside stays hidden until
 * that node is activated. An id of fail gives bubbleBtnNo_fail and bubbleBtnOk_fail.
 */
const Offer = ({ name, id, text }: { name: string; id: string; text: string }): Element => (
  <node name={name} active={false}>
    <Dialog name="offerPanel" text={text}>
      <Btn name={`bubbleBtnNo_${id}`} kind="quiet" width={220} text="不用了" />
      <Btn name={`bubbleBtnOk_${id}`} kind="video" width={260} text="好的" />
    </Dialog>
  </node>
);

export default (
  <Stage title="点牌，三张一样的就消除" on={[<LevelTiles />, <WriteLevel_Com_SprFrame sprFrameList={kinds} />]}>
    <node name="allItemLayer" y={440} anchor={[0, 1]}>
      <node name="itemLayer" />
      <node name="itemAnimMask" active={false}>
        <Mask />
        <Tile name="animItem1" />
        <Tile name="animItem2" />
      </node>
    </node>
    <Board kind="dark" y={-330} width={670} height={134} />
    <node name="itemThrowLayer" x={-315} y={-195} />
    <node name="optionLayer" x={-270} y={-330} />
    <node name="particleLayer" />
    <Prop name="propsThrowThree" badge="Throw" x={-160} text="移出三张" />
    <Prop name="propsDerange" badge="Derange" x={160} text="洗牌" />
    <Board name="failBubbleLayer" kind="bubble" y={-205} width={300} height={84}>
      <Text look="head" text="放不下了！" />
    </Board>
    <Tile name="prefabItem" active={false} />
    <Burst name="prefabParticle" kind="sparks" waits active={false} />
    <Text name="prefabLabel" look="sign" text="+1" active={false} />
    <Offer name="popupFailLayer" id="fail" text="放不下了。移出三张牌，接着玩？" />
    <Offer name="popupThrowLayer" id="throw" text="移出三张牌？" />
    <Offer name="popupDerangeLayer" id="derange" text="重新洗牌？" />
  </Stage>
);
