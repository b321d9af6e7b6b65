/*
 * Assembles the scene that PhoneView and PhoneQuickChatView share, from back to front: town, sun
 * or night, snow, arms, phone, screen and thumbs. Night is a colour multiplied over the town, with
 * the lights laid above it so that they stay bright. Children come before nodeAppLayer, so an
 * opened app covers them, and the mask cuts both to the screen. Arms come before the body and
 * thumbs after it, which makes the hands close around the phone.
 */
import { stage } from '#art/rooms/sizes.ts';
import { BlockInput, design, type Element, Mask, type NodeProps, Sprite, Widget } from '#engine';
import { TimeAmountComp } from '#hall/places/TimeAmountComp.ts';
import { CloseBtn, colors, Snow, Text } from '#skin';
import { app, phone } from '../../../ChatApp/parts/sizes.ts';

/**
 * The frame is a key of the export in Phone.pic.ts. The other props go to the node, which lets the
 * body be stretched by width and height.
 */
const Pic = ({ frame, ...node }: NodeProps & { frame: string }): Element => (
  <node {...node}>
    <Sprite frame={`AllView/PhoneRes/Phone/${frame}`} />
  </node>
);
/** Both hands, from a picture of the right one. */
const Pair = ({ x = 0, ...node }: NodeProps & { frame: string }): Element =>
  [-1, 1].map(side => <Pic {...node} x={side * x} scale={[side, 1]} />);

/**
 * The y of the phone's upper edge, as its node has its origin in the middle. Status row, snow cap
 * and close button are placed from here and follow a change of height.
 */
const top = phone.height / 2;

/** The phone in the player's mittens, in front of the town; children lie on its screen, under the apps. */
export const HeldPhone = ({ children }: { children?: Element }): Element => (
  <node name="pnlMain" {...design}>
    <Widget left={0} right={0} top={0} bottom={0} />
    <BlockInput />
    <TimeAmountComp />
    <Pic frame="town" />
    <Pic name="sprDay" frame="sun" x={235} y={737} />
    <node name="sprNight">
      <node {...stage} color={0x6a68c4} blend="multiply">
        <Sprite frame="skin/pieces/white" />
      </node>
      <Pic frame="lights" y={stage.height / 2} anchor={[0.5, 1]} />
    </node>
    <Snow y={930} rate={12} />
    <node name="nodeHeld">
      <node y={phone.y}>
        <Pair frame="arm" x={330} y={-560} />
        <Pic frame="body" width={phone.width + 12} height={phone.height + 20} y={-4} />
        <Pic frame="snowCap" x={-180} y={top + 2} />
        <node y={top - phone.rim - 29}>
          <Text name="labGameTime" look="light" size={24} x={-226} width={76} height={34} />
          <Text name="labGameDay" look="light" size={22} x={-142} width={80} height={32} />
          <Pic frame="status" />
        </node>
        <node name="appMask" y={(phone.homeBar - phone.statusBar) / 2} {...app}>
          <Mask />
          {children}
          <node name="nodeAppLayer" {...app} />
          <node name="phoneAnimationMask" width={1500} height={1500} active={false}>
            <Mask ellipse inverted />
            <node {...app} color={colors.night}>
              <Sprite frame="skin/pieces/white" />
            </node>
          </node>
        </node>
        <Pair frame="thumb" x={338} y={-330} />
        <CloseBtn x={phone.width / 2 + 4} y={top + 6} />
      </node>
    </node>
  </node>
);
