/*
 * Tries three gestures on one stage: a click on the sun, a drag that has to end near the house,
 * and a two-finger turn and stretch. Each handler moves its own node and reports its step through
 * done when its condition holds. Nodes are found by the names in the markup, so a rename has to be
 * made in both places.
 */
import type { Point, TouchEvent } from '#engine';
import { Board, Icon, IconBtn, Text } from '#skin';
import { Sample, Stage } from './parts/sample.tsx';

const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);
/**
 * The result is in degrees: from (0, 0) to (10, 10) it is 45.
 */
const slant = (a: Point, b: Point): number => (Math.atan2(b.y - a.y, b.x - a.x) * 180) / Math.PI;

class Fingers extends Sample {
  steps = {
    tap: 'Tap the sun',
    drag: 'Drag the gift into the house',
    turn: 'Turn and stretch the star with two fingers',
  };

  start(): void {
    const { node } = this;
    const [gift, home, star] = ['gift', 'home', 'star'].map(name => node.find(name)!);
    node.find('btnSun')!.on('click', () => this.done('tap'));

    const rest = gift.position;
    gift.on('touch-move', ({ touch }: TouchEvent) => {
      gift.x += touch.delta.x;
      gift.y += touch.delta.y;
    });
    for (const phase of ['end', 'cancel'])
      gift.on(`touch-${phase}`, () => {
        // A drop more than 80 from the house sends the gift back; exactly 80 still counts as
        // inside. A cancelled touch is judged like a lifted finger.
        if (distance(gift.position, home.position) > 80) gift.position = rest;
        else this.done('drag');
      });

    star.on('touch-move', ({ touches: [a, b] }: TouchEvent) => {
      // With one finger down b is undefined, and there is no pair to measure.
      if (!b) return;
      // The ratio is applied on top of the present scale, so small moves add up: fingers going
      // from 100 to 110 apart multiply it by 1.1.
      star.scale *= distance(a.current, b.current) / distance(a.previous, b.previous);
      star.angle += slant(a.current, b.current) - slant(a.previous, b.previous);
      if (star.scale > 1.3 && Math.abs(star.angle) > 30) this.done('turn');
    });
  }
}

export default (
  <Stage name="Fingers" title="Tap, drag, two fingers">
    <Fingers />
    <IconBtn name="btnSun" frame="Texture/Things/sun" side={120} y={230} />
    <Icon name="home" frame="Texture/Things/home" side={190} x={210} y={20} />
    <Icon name="gift" frame="Texture/Things/gift" side={110} x={-210} y={20} />
    <Board kind="well" y={-330} width={640} height={420}>
      <Text look="hint" y={-180} text="two fingers" />
      <Icon name="star" frame="Texture/Things/prestige" side={220} />
    </Board>
  </Stage>
);
