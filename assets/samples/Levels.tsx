import { Btn } from '#skin';
import { Sample, Stage } from './parts/sample.tsx';

const names = Object.keys(import.meta.glob('./levels/*.scene.tsx')).map(file => file.match(/Level(\w+)/)![1]);

/** A level needs the whole game around it, so each opens in the game's own page. */
class Levels extends Sample {
  steps = { open: 'Small levels that show the kits: open one' };

  start(): void {
    for (const name of names)
      this.node.find(`btn${name}`)!.on('click', () => location.assign(`/?look=level:Level${name}`));
  }
}

export default (
  <Stage name="Levels" title="Levels">
    <Levels />
    {names.map((name, i) => (
      <Btn
        name={`btn${name}`}
        kind="quiet"
        width={178}
        x={((i % 4) - 1.5) * 184}
        y={400 - Math.floor(i / 4) * 104}
        text={name}
      />
    ))}
  </Stage>
);
