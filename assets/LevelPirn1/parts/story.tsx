// What every office scene of the story family is made of. Pictures, spots, figures and the tray are those of scene.tsx.
import { BlockInput, type Element, Mask, type NodeProps } from '#engine';
import { everywhere, nodeAt } from '#levels/base/picture/places.ts';
import { ScreenSized } from '#levels/base/picture/ScreenSized.ts';
import { Foot, Puff, Stage } from './scene.tsx';

type Story = Parameters<typeof Stage>[0] & {
  /** How many tips it has: the foot ticks them off. */
  steps: number;
  /** What lies on the foot. */
  tray?: Element;
};

/** Its children are the picture, hindmost first. */
export const StoryScene = ({ steps, tray, children, ...stage }: Story): Element => (
  <Stage {...stage}>
    <node name="otherImgLayer">
      <ScreenSized />
      <Mask enabled={false} />
      {children}
      <Foot answers={[steps]}>{tray}</Foot>
      <Puff />
    </node>
    <Blocker name="noTouch" active={false} />
  </Stage>
);

/** Unseen: nothing behind it can be touched. */
export const Blocker = (node: NodeProps): Element => (
  <node {...nodeAt(everywhere)} {...node}>
    <BlockInput />
  </node>
);
