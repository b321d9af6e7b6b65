import { type Element, Widget } from '#engine';
import { ItemAmountComp } from '#hall';
import { Counter } from '#skin';

/** The player's Gold, in the corner of the screen over a popup. */
export const Gold = (): Element => (
  <node width={220} height={52}>
    <Widget to="screen" top={14} left={24} />
    <Counter name="labGold">
      <ItemAmountComp />
    </Counter>
  </node>
);
