import { animate, Component, type Node, settings, stopAnimations } from '#engine';
import { LabelUtils } from '#framework';
import type { Done } from './configs.ts';

/** Seconds a character, in bubbles and on curtains. */
export const typingPace = 0.08;

export const write = (label: Node, text: string): void => {
  stopAnimations(label);
  LabelUtils.setString(label, text);
};
export const typeOut = (label: Node, text: string, pace: number, done?: Done): void => {
  write(label, '');
  // what is still to come keeps its lines free, so that the first one doesn't move
  const written = (end: number) => text.slice(0, end) + text.slice(end).replace(/[^\n]/g, '');
  const strokes = text.split('').flatMap((_, i) => [pace, () => LabelUtils.setString(label, written(i + 1))]);
  animate(label, ...strokes, () => done?.());
};

/** A speech bubble that types its text. */
export class ComBubbleText extends Component {
  static settings = settings({ labBubble: 'node' });

  labBubble!: Node;
  #text = '';

  showBubbleTextWithDaZi(text: string, pace = 0.05, done?: Done): void {
    if (text) typeOut(this.labBubble, (this.#text = text), pace, done);
  }
  showBubbleText(text: string): void {
    write(this.labBubble, text);
  }
  makeBubbleTextShowAll(): void {
    this.showBubbleText(this.#text);
  }
}
