import type { Element } from '#engine';
import { ItemAmountComp } from '#hall';
import { Counter } from '#skin';
import type { NodeProps } from '../../../../src/engine/jsx.ts';

/** The player's Gold on a popup, which covers the hall's own counter. */
export const Gold = (place: NodeProps): Element => (
  <Counter {...place} name="labGold">
    <ItemAmountComp />
  </Counter>
);
