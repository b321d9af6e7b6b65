/*
 * Lays out this level's stage: an accident, a split set with a scullery on the left and an office
 * on the right, a curtain and three closing views. The same two leads appear in all of them, as
 * separate actors of shared figures. Their alternative states are further nodes, mostly inactive
 * at the start. Names tie the parts together: the props and drop zones here are the ones the
 * example run uses, and figures, skins and animations are looked up in the skeleton table.
 */
import { type Element, type NodeProps, Sprite } from '#engine';
import { nodeAt } from '#levels/base/picture/places.ts';
import { LevelNeft35_84 } from '#levels/find/LevelNeft35_84/LevelNeft35_84.ts';
import { leads, places, propNames } from '#levels/find/LevelNeft35_84/places.ts';
import { lines, signs, title } from '#levels/find/LevelNeft35_84/words.ts';
import { Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { actorsOf, clipsIn, OfficeScene, picturesAt, Spot, standing, Tray, TrayNote } from './parts/scene.tsx';

/**
 * `3944_slap3` borrows the entry of `3944_slap2`, so the same picture can appear as two separately
 * named nodes, one on each side of the fail view.
 */
const Picture = picturesAt({ ...places, '3944_slap3': places['3944_slap2'] });
const own = 'LevelPirn1/LevelNeft35_84';
/**
 * The second argument names the animation for actors that give none, so such a figure needs an
 * `idle_1`. The soap has only `idle_2`, which is why that actor names its animation.
 */
const Actor = actorsOf(own, 'idle_1');
/**
 * A negative x scale mirrors the figure and leaves its height alone.
 */
const facingLeft = (scale: number): NodeProps => ({ scale: [-scale, scale] });

/** The two in their own bodies, each so far from the middle. */
const Both = ({ animation, apart }: { animation: string; apart: number }): Element => [
  <Actor figure="boss" skin="himself" animation={animation} x={-apart} />,
  <Actor figure="housekeeper" animation={animation} x={apart} {...facingLeft(1)} />,
];
/**
 * Shared by the accident, the win view and the retake view, so the leads keep their place and size
 * from one to another; the retake only lowers them to -440.
 */
const centreStage = { y: -370, scale: 1.25 };

/**
 * Three stages of one event at the same position, with only the first active. The leads are
 * children of each effect, so they inherit its place and scale, and their distance narrows from
 * 170 to 88 for the bump and widens again after it.
 */
const accident = (
  <node name="changjing1">
    <Picture name="hall" />
    <Actor name="3935_both" figure="soap" animation="idle_2" {...centreStage}>
      <Both animation="walk" apart={170} />
    </Actor>
    <Actor name="3936_both" figure="bump" {...centreStage} active={false}>
      <Both animation="bump" apart={88} />
    </Actor>
    <Actor name="3937_both" figure="swap" {...centreStage} active={false}>
      <Both animation="dazed" apart={170} />
    </Actor>
  </node>
);

/**
 * The x after the spread overrides the one from `standing`, which places the boss on the left.
 */
const left = { figure: 'boss', ...standing(leads), x: -leads.x };
const right = { figure: 'housekeeper', ...standing(leads, -1) };

/**
 * The second boss stands exactly where the first does, with another skin and animation, and waits
 * inactive. The aunt and the secretary also share one position, both mirrored.
 */
const scullery = [
  <Picture name="levelyusk445_bj11" active={false} />,
  <Picture name="range" />,
  <Picture name="levelyusk445_bj4_2" active={false} />,
  <Picture name="basket" active={false} />,
  <node name="qianLayer" active={false}>
    <Picture name="wages" />
  </node>,
  <Actor name="3938_man" {...left} />,
  <Actor name="3942_man" {...left} skin="feasting" animation="idle_3" active={false} />,
  <Actor name="3945_aunt3" figure="aunt" x={-50} y={-420} {...facingLeft(1)} active={false} />,
  <Actor name="3939_woman3" figure="secretary" animation="run" x={-50} y={-420} {...facingLeft(1)} active={false} />,
];

/**
 * The secretary is listed before the desk, so the desk covers her lower part. The notes fall into
 * three columns 120 apart, each 40 below the one before: the first is at (70, 440) and the last at
 * (310, 0).
 */
const office = [
  <Picture name="levelyusk445_bj3_2" active={false} />,
  <Actor name="3939_woman2" figure="secretary" x={84} y={-190} scale={0.84} active={false} />,
  <Picture name="desk" />,
  <Picture name="levelyusk445_table2" active={false} />,
  <Picture name="levelyusk445_bj4_3" active={false} />,
  <Actor name="3943_man" {...right} />,
  <Actor name="3941_man" {...right} skin="suited" active={false} />,
  <Actor name="3945_aunt2" figure="aunt" x={40} y={-410} scale={1.05} active={false} />,
  <Actor name="3940_slap" figure="feathers" x={230} y={-60} active={false} />,
  <node name="baozhaLayer" x={120} y={-60} active={false}>
    <Actor figure="bang" />
  </node>,
  <node name="rmbLayer" active={false}>
    {Array.from({ length: 12 }, (_, i) => (
      <Picture name="note" x={70 + (i % 3) * 120} y={440 - i * 40} angle={i * 53} />
    ))}
  </node>,
];

/**
 * The drop zones run from -375 to -40 and from 40 to 375, which leaves a strip of 80 in the middle
 * that belongs to neither. The bar's fill and the text `0/100` both state the starting value, so a
 * different start means changing both.
 */
const sets = (
  <node name="changjing2" active={false}>
    <Picture name="studio" />
    {scullery}
    {office}
    <Picture name="plates" />
    <Text text={signs.left} size={32} x={-186} y={-456} />
    <Text text={signs.right} size={32} x={186} y={-456} />
    <Picture name="ProgressBar" x={20} y={462}>
      <node name="bar2" {...nodeAt(places.bar2)}>
        <Sprite mode="bar" fillRange={0} />
      </node>
      <Text text={signs.rating} look="sign" size={26} x={-176} />
      <Text name="satisfaction" look="sign" size={24} text="0/100" />
    </Picture>
    <Spot name="box_left" at={[-375, -300, 335, 730]} />
    <Spot name="box_right" at={[40, -300, 335, 730]} />
    <node name="pos_left" x={-120} y={-150} />
    <node name="pos_right" x={120} y={-150} />
  </node>
);

/**
 * Each closing view starts inactive and brings its own backdrop and, for the win and the retake,
 * its own pair of leads. The pillow fight comes after the bowing pair, in the same place, so it
 * covers them.
 */
const endings = [
  <node name="winView" active={false}>
    <Picture name="drapes" />
    <Picture name="confetti" />
    <Text text={signs.wrap} look="sign" size={60} y={-450} />
    <node {...centreStage}>
      <Both animation="bow" apart={150} />
    </node>
    <Actor name="3944_slap" figure="pillows" {...centreStage} active={false} />
  </node>,
  <node name="failView" active={false}>
    <Picture name="levelyusk445_bj10_2" />
    <Picture name="3944_slap2" x={-leads.x} y={-540} angle={14} active={false} />
    <Picture name="3944_slap3" x={leads.x} y={-540} angle={-14} active={false} />
  </node>,
  <node name="zhaungChangNode" active={false}>
    <Picture name="drapes" />
    <Picture name="clapper" y={90}>
      <Text text={signs.retake} look="light" size={76} y={-52} />
    </Picture>
    <node {...centreStage} y={-440}>
      <Both animation="dazed" apart={200} />
    </node>
  </node>,
];

/**
 * The order of the scenes is the order of layers: the curtain lies over the accident and the sets,
 * and the closing views lie over the curtain. All props start inactive at the same spot in the
 * tray, and their names come from `propNames`, the list that also gives the example its steps.
 */
export default (
  <OfficeScene
    script={<LevelNeft35_84 />}
    title={title}
    clips={clipsIn(own, lines)}
    answers={[10, 0, 0, 0]}
    scenes={[
      [
        accident,
        sets,
        <node name="mubu" active={false}>
          <Picture name="drapes" />
          <Text text={signs.curtain} look="sign" size={72} y={40} />
        </node>,
        endings,
      ],
    ]}
    tray={[
      <TrayNote name="labProp" x={-248} />,
      <Tray width={200}>
        <node name="daojuLayer" y={14}>
          {propNames.map(name => (
            <Picture name={name} active={false} />
          ))}
        </node>
      </Tray>,
    ]}
  >
    <Bubble name="bubble" y={230} />
    <Bubble name="bubbleMan" x={-226} y={116} lean={0.4} />
    <Bubble name="bubbleHuangDi" x={226} y={116} lean={-0.4} />
  </OfficeScene>
);
