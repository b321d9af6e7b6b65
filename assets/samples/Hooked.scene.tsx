/*
 * Checks the order of lifecycle hooks across a scene change. The list heard is shared with the
 * scene being left, whose entries are already in it when this one starts. Shortly after start the
 * list is shown on the stage and compared with the expected one.
 */
import { Canvas, design, Label, sceneRoot, scenes } from '#engine';
import { Text } from '#skin';
import { Ear, heard } from './parts/ear.ts';
import { Sample, Stage } from './parts/sample.tsx';

/**
 * Order and length both count, so one extra or repeated entry fails the step. For each hook the
 * outer node comes before the inner one.
 */
const expected = [
  ...['old updated', 'old disabled', 'old destroyed', 'outer made', 'inner made', 'outer loaded', 'inner loaded'],
  ...['outer enabled', 'inner enabled', 'launched', 'outer started', 'inner started', 'outer updated', 'inner updated'],
];

/** Where the sample "Hooks" leads. */
class Hooked extends Sample {
  steps = { order: 'All hooks came in their order' };

  start(): void {
    // The updated entries come after start, so the comparison has to wait for them.
    this.scheduleOnce(() => {
      // The text is set before the comparison, so a wrong order can be read on screen.
      this.node.find('labHeard')!.getComponent(Label)!.text = heard.join('\n');
      if (heard.join() === expected.join()) this.done('order');
    }, 0.1);
  }

  /**
   * This sample is a scene of its own, not a node added to the menu's scene, so closing it means
   * loading that scene again.
   */
  close(): void {
    scenes.load('Samples');
  }
}

export default (
  <node name="Hooked" {...sceneRoot}>
    <node name="Canvas" {...design}>
      <Canvas />
      <Stage name="Hooks" title="The other scene">
        <Hooked />
        <node name="outer">
          <Ear />
          <node name="inner">
            <Ear />
          </node>
        </node>
        <Text name="labHeard" y={-120} width={600} height={700} wrap />
      </Stage>
    </node>
  </node>
);
