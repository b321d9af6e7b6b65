// What every office scene of the find family is made of.
import { BlockInput, Canvas, design, type Element, Mask, type NodeProps, Sprite, sceneRoot, Widget } from '#engine';
import { SlotSkeleton, TrackSkeleton } from '#engine/skeleton';
import { AnswerStrip } from '#levels/base/AnswerStrip.ts';
import { LevelQEL30ZhaoCha_TouchScaleCom } from '#levels/base/picture/LevelQEL30ZhaoCha_TouchScaleCom.ts';
import { Overlay } from '#levels/base/picture/Overlay.ts';
import { everywhere, nodeAt, type Place, type Stand, widestWindow } from '#levels/base/picture/places.ts';
import { ScreenSized } from '#levels/base/picture/ScreenSized.ts';
import { TapMarks } from '#levels/mixins/gestures/TapMarks.ts';
import { WriteLevel_Utils_Audio } from '#levels/mixins/sounds/WriteLevel_Utils_Audio.ts';
import { Burst, colors, Text } from '#skin';
import { Header } from './header.tsx';

type Props = NodeProps & { children?: Element };

interface Scene {
  script: Element;
  title: string;
  /** The paths of its lines' clips. */
  clips?: string[];
  /** For each row of the strip, how many answers it has. */
  answers: number[];
  /** What lies at the foot of the screen, usually a `Tray`. */
  tray?: Element;
  /** A strip of its own, instead of the usual one and the tray. */
  foot?: Element;
  /** "beiJin1", "beiJin2" … */
  scenes: Element[];
  /** What lies over the picture, and isn't enlarged with it. */
  popup?: Element;
  /** Bubbles. */
  children?: Element;
}

/** What the scenes of all families share: the canvas with the level and its clips, and the header over the children. */
export const Stage = ({
  script,
  title,
  clips,
  children,
}: Pick<Scene, 'script' | 'title' | 'clips' | 'children'>): Element => (
  <node {...sceneRoot}>
    <node name="Canvas" {...design}>
      <Canvas />
      {script}
      <WriteLevel_Utils_Audio audiosClip={clips ?? []} />
      <node name="level_background" />
      <node name="level_mainLayer" {...design}>
        {children}
        <Header title={title} />
      </node>
      {/* over the bar, under the panels */}
      <node name="tapMarks" z={52.5}>
        <TapMarks />
        {['ring', 'hourglass'].map(mark => (
          <node name={mark} active={false}>
            <Sprite frame={`LevelPirn1/Shared/${mark}`} />
          </node>
        ))}
      </node>
    </node>
  </node>
);

/** For `puffAt`. */
export const Puff = (): Element => (
  <node name="puff" active={false}>
    <node>
      <SlotSkeleton skeleton="LevelPirn1/Cues/puff" timeScale={1.5} />
    </node>
    <Burst kind="sparks" waits />
  </node>
);

export const OfficeScene = ({ answers, tray, foot, scenes, popup, children, ...stage }: Scene): Element => (
  <Stage {...stage}>
    <node name="bgMaskNode">
      <ScreenSized />
      <Mask />
      <node name="beiJinScaleNode">
        <ScreenSized />
        <LevelQEL30ZhaoCha_TouchScaleCom maskNode="bgMaskNode" minScale={1} maxScale={2.5} />
        {scenes.map((scene, i) => (
          <node name={`beiJin${i + 1}`} active={!i}>
            <ScreenSized />
            {scene}
          </node>
        ))}
        {children}
      </node>
      {popup}
      {foot ?? <Foot answers={answers}>{tray}</Foot>}
      <node name="tempLayer">
        <Overlay over="beiJinScaleNode" />
      </node>
      <Puff />
    </node>
    <node name="popupNormalView" />
    <node name="blackView" active={false} {...nodeAt(everywhere)}>
      <BlockInput />
      <Dark name="mengban" />
    </node>
    <Dark name="blackFailView" active={false} />
  </Stage>
);

export const Dark = (node: NodeProps) => (
  <node {...node} {...nodeAt(everywhere)} color={colors.night}>
    <Sprite frame="levels_ext_res/image/default_sprite_splash" />
  </node>
);

/** A tablet is wider than the window of a picture that is panned: they hang at its sides, over its edges. */
export const Curtains = (): Element =>
  [-1, 1].map(side => (
    <node x={(side * widestWindow) / 2} y={22} anchor={[0.25, 0.5]} scale={[side, 1]} width={100} height={1110}>
      <Sprite frame="LevelPirn1/Room/curtain" />
    </node>
  ));

/** Along the foot of the screen; its children lie around its middle. */
export const Band = ({ children }: Props): Element => (
  <node name="foot" width={1002} height={150}>
    <Widget to="screen" bottom={-1} />
    <node name="bar1">
      <Sprite frame="LevelPirn1/Shared/band" />
    </node>
    {children}
  </node>
);

export const Foot = ({ answers, children }: Pick<Scene, 'answers' | 'children'>) => (
  <Band>
    <node name="answerLayer">
      <AnswerStrip />
      {answers.map((count, row) => (
        <node name={`answer${row + 1}`} active={!row}>
          {Array.from({ length: count }, (_, i) => (
            <node name="daAnFrame" x={(i - (count - 1) / 2) * 33} y={-53}>
              <Sprite frame="LevelPirn1/Shared/slot" />
              <node name="tick" active={false}>
                <Sprite frame="LevelPirn1/Shared/tick" />
              </node>
            </node>
          ))}
          {count > 0 && (
            <Text name="labFound" look="light" color={colors.lamp} size={42} x={268} y={-4} text={`0/${count}`} />
          )}
        </node>
      ))}
    </node>
    <node name="daAnRight" active={false}>
      <Sprite />
      <Text name="frameName" look="sign" size={22} y={-30} />
    </node>
    {children}
  </Band>
);

/** Holds what the player has to give; its children lie around its middle. */
export const Tray = ({ width = 300, children }: Props): Element => (
  <node name="tray" y={16} width={width} height={100}>
    <Sprite frame="LevelPirn1/Shared/tray" />
    {children}
  </node>
);

/**
 * For a `PileScript`: the children are its pieces, of which the first is spent first. `top`, the one that is carried,
 * always shows and lies exactly on the last.
 */
export const Pile = ({ top, children }: { top: Element; children?: Element }): Element => (
  <Tray>
    <node name="moneyBox">{children}</node>
    <node name="moneyDragBox" y={-2} width={290} height={100}>
      {top}
      {/* only its middle hits, so that neighbours are told apart */}
      <node name="moneyMiddle" width={36} height={24} />
    </node>
  </Tray>
);

/** Left of the tray, in two short lines: what to drag where. */
export const TrayNote = ({ text, x = -262, name }: { text?: string; x?: number; name?: string }): Element => (
  <Text name={name} look="light" size={28} lineHeight={34} x={x} y={-2} text={text} />
);

/** The paths of a scene's own clips: those of its lines, and noises by their names. */
export const clipsIn = (own: string, clips: readonly (string | { name: string })[]): string[] => [
  ...new Set(clips.map(clip => `${own}/${typeof clip === 'string' ? clip : clip.name}`)),
];

/** It has no row in the table of places; the level gives it its picture. */
export const Blank = (node: NodeProps): Element => (
  <node {...node}>
    <Sprite />
  </node>
);

/** For a scene's table of places: `<Picture name="bed_1" />` lies where it was drawn, and the level gives it its picture. */
export const picturesAt =
  <Key extends string>(places: Record<Key, Place>) =>
  ({ children, ...node }: Props & { name: Key }): Element => (
    <node {...nodeAt(places[node.name])} {...node}>
      <Sprite />
      {children}
    </node>
  );

/** The settings of a node at `place` whose parent lies at `parent`. */
export const within = (parent: Place, place: Place) => {
  const [from, node] = [nodeAt(parent), nodeAt(place)];
  return { ...node, x: node.x - from.x, y: node.y - from.y };
};

/** Unseen: where something can be dropped, tapped or slid. */
export const Spot = ({ at, children, ...node }: Props & { at: Place }): Element => (
  <node {...nodeAt(at)} {...node}>
    {children}
  </node>
);

export const Figure = ({
  skeleton,
  animation = 'idle',
  children,
  ...node
}: Props & { skeleton: string; animation?: string }): Element => (
  <node {...node}>
    <SlotSkeleton skeleton={skeleton} animation={animation} />
    {children}
  </node>
);

type Role = Props & { figure?: string; animation?: string; skin?: string };
/** For a scene's own figures that have skins or named attachments. Without `figure` it is the one of the node's name. */
export const actorsOf =
  (own: string, idle = 'idle') =>
  ({ figure, animation = idle, skin = 'default', children, ...node }: Role): Element => (
    <node {...node}>
      <TrackSkeleton skeleton={`${own}/${figure ?? node.name}`} animation={animation} skins={[skin]} />
      {children}
    </node>
  );

/** The settings of a figure at its stand; a `facing` of −1 turns it round. */
export const standing = ({ x, y, scale }: Stand, facing = 1) => ({
  x,
  y: -y,
  scale: [facing * scale, Math.abs(scale)] as [number, number],
});

/** For a scene's own skeletons: `<Figure {...figure('dog', stands.dog)} />`. */
export const figuresOf = (own: string) => (skeleton: string, stand: Stand, facing?: number) => ({
  skeleton: `${own}/${skeleton}`,
  ...standing(stand, facing),
});

/** Invites a slide to the left; turn it for another way. */
export const SlideCue = (node: NodeProps): Element => <Figure skeleton="LevelPirn1/Cues/slide" {...node} />;
/** Invites a tap. */
export const TapCue = (node: NodeProps): Element => <Figure skeleton="LevelPirn1/Cues/tap" {...node} />;
