/*
 * Lays out a reception window: the street with its guests behind, the room around it, and three
 * buttons on the desk. The guests, the puff, the gate and the wreck start inactive. The folders in
 * front are built from the `visitors` list, while the guests are written out one by one, so a new
 * visitor has to be added in both places.
 */
import { Button, type Element, Sprite } from '#engine';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { Board, colors, Figure, Snow, Text } from '#skin';
import { lines } from '#story/plots/visitors/lines.ts';
import { StoryPlot202 } from '#story/plots/visitors/StoryPlot202.ts';
import { visitors } from '#story/plots/visitors/visitors.ts';
import { Bubble, Cards, clipsOf, everywhere, picturesOf, Stage } from './parts/stage.tsx';

const Reception = picturesOf('Plot202/Reception');
const Thing = picturesOf('Plot202/Things');
/**
 * The six names after `lines` are keys of Sound.sounds.ts, so renaming a sound there means
 * renaming it here.
 */
const clips = clipsOf('Plot202', lines, 'cuowu', 'steps', 'unmask', 'gateDown', 'gateUp', 'wreck');

/**
 * One name serves as both the node's name and the skeleton's file name, so the two cannot differ.
 */
const Guest = ({ name, size, y }: { name: string; size: number; y: number }): Element => (
  <Figure name={name} skeleton={`Figures/plot202/${name}`} x={30} y={y} scale={size} active={false} />
);

const desk = -540;
/**
 * The button covers the whole 200 by 170 node but targets only the face, so the zoom leaves the
 * label still. The target is found by a name built from `name`, as in `btnYesFace`, and the
 * picture below must carry the same one.
 */
const Control = ({ name, frame, text, x }: { name: string; frame: string; text: string; x: number }): Element => (
  <node name={name} x={x} y={desk} width={200} height={170}>
    <Button target={`${name}Face`} zoom={0.92} />
    <Thing name={`${name}Face`} frame={frame} y={6} />
    <Text look="sign" size={32} y={-68} text={text} />
  </node>
);

/**
 * `role` doubles as the picture's key in Things.pic.ts, and `card` becomes the board's node name.
 * The boards share one place.
 */
const dossiers = (
  <node name="EmployeesInfoPnl" active={false}>
    <node name="sprPnlBlack" {...everywhere}>
      <Sprite frame="skin/pieces/shade" />
    </node>
    <node>
      {visitors.map(({ role, card, title, notes }) => (
        <Board name={card} y={40} width={580} height={640}>
          <PopIn from={0.5} />
          <Text size={44} y={254} text={title} />
          <Thing frame={role} y={76} />
          <Text size={38} lineHeight={62} y={-170} text={notes} />
        </Board>
      ))}
    </node>
    <Text look="sign" color={colors.lamp} size={34} y={404} text="点一下，合上资料" />
  </node>
);

/**
 * The children run from back to front: street, snow, guests, puff, gate, then the room, which has
 * to come after them to frame them. The wreck follows the buttons so that it can cover them, and
 * its `play1` is one of the three animations built in Wreck.skel.ts.
 */
export default (
  <Stage name="StoryPlot202" title="三位怪客" script={<StoryPlot202 audiosClip={clips} />} front={dossiers}>
    <node name="scene1">
      <Reception frame="street" y={115} />
      <Snow y={460} width={600} rate={5} />
      <Guest name="DaYe" size={1.5} y={-290} />
      <Guest name="LaoRen" size={1.38} y={-290} />
      <Guest name="NvGui" size={1.55} y={-290} />
      <Guest name="YaoJing" size={1.45} y={-280} />
      <Thing name="puff" frame="puff" x={20} y={110} scale={1.2} active={false} />
      <Figure name="ZhaMen" skeleton="StoryScene/Plot202/Gate" animation="play" active={false} />
      <Reception frame="room">
        <Text look="head" color={0xffd45e} size={38} y={-150} text="李氏集团接待处" />
      </Reception>

      <Cards name="iconItem" count={2} areOpen y={-350} scale={1.3} />
      <Board kind="dark" name="itemHint" y={-218} width={500} height={52} active={false}>
        <Text look="light" size={30} text="看看资料，递一样东西试探来客" />
      </Board>
      <Control name="btnYes" frame="yes" text="放行" x={-222} />
      <Control name="btnInfo" frame="dossier" text="资料" x={0} />
      <Control name="btnNo" frame="no" text="赶走" x={222} />
      <node name="verdictHint" active={false}>
        <Text look="sign" color={colors.lamp} size={44} y={-336} text="放行，还是赶走？">
          <ComBubbleScaleAnim endScale={1.08} duration={0.5} />
        </Text>
      </node>

      <Figure name="TuLian" skeleton="StoryScene/Plot202/Wreck" animation="play1" active={false} />
      <Bubble name="roleBubble" tail="down" at={-90} y={486} width={640} height={116} size={32} />
    </node>
  </Stage>
);
