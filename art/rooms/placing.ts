import { at, type Body, contact } from '../brush.ts';
import { cropped } from '../figure.ts';
import { type Picture, picture } from '../picture.ts';
import { depth, foot, stage } from './sizes.ts';

/** How far a drawing reaches from its origin. */
const reach = (drawing: string) => {
  const { x, y, picture: box } = cropped(drawing);
  return { side: Math.abs(x) + box.width / 2, above: y + box.height / 2, below: box.height / 2 - y };
};
const shadowed = (drawing: string) => contact(0, -4, reach(drawing).side * 0.88) + drawing;

/** Stands a thing on the floor of a backdrop: as large as it is there, with its shadow. −1 turns it round. */
export const stand = (x: number, y: number, drawing: string, facing = 1) =>
  at(x, y, shadowed(drawing), 0, facing * depth(y));

/** A whole room as one picture. */
export const backdrop = (body: Body): Picture =>
  picture(stage.width, stage.height, at(stage.width / 2, stage.height / 2, body));

/** A thing for the floor at `y` as a picture of its own, with its shadow. Its node's anchor is 0.5, `foot`. */
export const standing = (drawing: string, y: number): Picture => {
  const whole = stand(0, y, drawing);
  const { side, above, below } = reach(at(0, -y, whole));
  const [width, height] = [2 * Math.ceil(side), Math.ceil(Math.max(above / (1 - foot), below / foot))];
  return picture(width, height, at(width / 2, height * (1 - foot) - y, whole));
};

/** What hangs on a wall or lies about, as a picture of its own with the drawing's origin in its middle. */
export const centred = (drawing: string): Picture => {
  const { side, above, below } = reach(drawing);
  const [x, y] = [Math.ceil(side), Math.ceil(Math.max(above, below))];
  return picture(2 * x, 2 * y, at(x, y, drawing));
};
