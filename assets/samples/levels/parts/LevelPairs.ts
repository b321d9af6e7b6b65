/*
 * Hands two columns, things and words, to the connecting kit along with a starting order of three
 * entries.
 */
import { WithNodes } from '#levels/base/WithNodes.ts';
import { Connections } from '#levels/kits/lines/Connections.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelPairs extends Connections(WithNodes('LevelPairs', PlainLevel)) {
  init_onReady(): void {
    this.connectionIcon({
      leftIconArr: this.things.children,
      rightIconArr: this.words.children,
      initOrderArr: [1, 2, 0],
    });
  }
}
