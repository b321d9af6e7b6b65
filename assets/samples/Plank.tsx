/*
 * Hangs a plank on two screws with one joint each; a tap on a screw destroys it. Physics is
 * switched on in start and off in onDestroy. Between them, update reads the plank's pose and the
 * screws still there on each frame to tell which step has passed.
 */
import { Sprite } from '#engine';
import { Body, BoxCollider, physics, RevoluteJoint } from '#engine/physics';
import { Board } from '#skin';
import { Sample, Stage } from './parts/sample.tsx';

class Plank extends Sample {
  steps = { swing: 'Tap a screw: the plank swings from the other', fall: 'Tap the other: it falls' };

  start(): void {
    physics.isOn = true;
    for (const name of ['left', 'right'])
      this.node.find(name)!.on('touch-end', ({ target }) => {
        // The screw's node carries the static body that the joint is tied to, so destroying it
        // frees that end of the plank.
        target.destroy();
      });
  }
  update(): void {
    const { angle, y } = this.node.find('plank')!;
    // This becomes falsy only when neither screw can be found any more.
    const isHeld = this.node.find('left') || this.node.find('right');
    if (isHeld && Math.abs(angle) > 45) this.done('swing');
    // The ground's top is at -500 + 40 = -460, so a plank 100 high lying flat on it has its centre
    // near -410, below the limit.
    if (!isHeld && y < -350) this.done('fall');
  }
  onDestroy(): void {
    // The switch belongs to the shared physics object, not to this sample, and would otherwise
    // stay on after it.
    physics.isOn = false;
  }
}

/**
 * The outer node takes the touches and is 100 across, while the picture is only 64, so a tap just
 * beside the picture still counts.
 */
const Screw = ({ name, x }: { name: string; x: number }) => (
  <node name={name} x={x} y={120} width={100} height={100}>
    <Body type="static" />
    <node width={64} height={64}>
      <Sprite frame="skin/frames/handle" />
    </node>
  </node>
);

export default (
  <Stage name="Plank" title="A plank on two screws">
    <Plank />
    <Board name="plank" y={120} width={460} height={100} color={0xe0a566}>
      <Body />
      <BoxCollider />
      <RevoluteJoint to="left" />
      <RevoluteJoint to="right" />
    </Board>
    <Screw name="left" x={-170} />
    <Screw name="right" x={170} />
    <Board name="ground" y={-500} width={1600} height={80} color={0xdfeaf2}>
      <Body type="static" />
      <BoxCollider />
    </Board>
  </Stage>
);
