// What every office scene of the story family is made of. Pictures, spots, figures and the tray are those of scene.tsx.
import { BlockInput, type Element, Mask, type NodeProps } from '#engine';
import { everywhere, nodeAt } from '#levels/base/picture/places.ts';
import { ScreenSized } from '#levels/base/picture/ScreenSized.ts';
import { HandsOff } from '#levels/mixins/gestures/TapMarks.ts';
import { Text } from '#skin';
import { Foot, Puff, Stage, Tray } from './scene.tsx';

type Story = Parameters<typeof Stage>[0] & {
  /** How many tips it has: the foot ticks them off. */
  steps: number;
  /** On the foot: what to do, and what stands there once all is done. */
  task: string;
  moral: string;
};

/** Its children are the picture, hindmost first. */
export const StoryScene = ({ steps, task, moral, children, ...stage }: Story): Element => (
  <Stage {...stage}>
    <node name="otherImgLayer">
      <ScreenSized />
      <Mask enabled={false} />
      {children}
      <Foot answers={[steps]}>
        <Tray width={330}>
          <Text name="labTask" text={task} size={23} lineHeight={26} y={5} />
          <Text name="labMoral" text={moral} size={40} y={5} active={false} />
        </Tray>
      </Foot>
      <Puff />
    </node>
    <node name="noTouch" active={false} {...nodeAt(everywhere)}>
      <HandsOff />
    </node>
  </Stage>
);

/** Unseen: nothing behind it can be touched. */
export const Blocker = (node: NodeProps): Element => (
  <node {...nodeAt(everywhere)} {...node}>
    <BlockInput />
  </node>
);
