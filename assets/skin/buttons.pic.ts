/*
 * Draws a pill for each glaze in three sizes, at rest and pressed, under the names that `pill` in
 * buttons.tsx puts together. XL has none, since `pill` takes L for it.
 */
import { onPage, type Pictures, picture } from '#art/picture.ts';
import { glazes, key } from './parts/paint.ts';
import { buttonSizes } from './style.ts';

const buttons: Pictures = {};
for (const [kind, glaze] of Object.entries(glazes))
  for (const size of ['L', 'M', 'S'] as const) {
    const { height, lip } = buttonSizes[size];
    // The ends keep their shape and the 6 between them stretch: a height of 80 gives ends of 40
    // and a width of 86.
    const [end, width] = [height / 2, height + 6];
    const pill = (isPressed: boolean) =>
      picture(width, height + lip, key(width, height + lip, glaze, { lip, isPressed }), [end, 0, end, 0]);
    buttons[`${kind}${size}`] = pill(false);
    buttons[`${kind}${size}Down`] = pill(true);
  }
onPage('hall', 'buyS buySDown quietS quietSDown dangerS sureL sureLDown', buttons);
export default onPage('prologue', 'buyM buyMDown quietM quietMDown', buttons);
