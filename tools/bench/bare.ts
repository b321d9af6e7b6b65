/** A scene of the game as it is played, or the same pictures moved by bare PixiJS. */
import { BitmapText, Container, Matrix, NineSliceSprite, Sprite as PixiSprite, Rectangle, Texture } from 'pixi.js';
import { Label, loop, type Node, Sprite } from '#engine';
import type { Piece } from '../../src/engine/display/view.ts';

/**
 * The length of the recorded loop: four seconds at the step of 1/60 that `playScene` takes. Places
 * are kept and looked up by `frame % frames`.
 */
const frames = 240;
const nextFrame = () => new Promise(requestAnimationFrame);
/**
 * Shared by recording and replay. `play` raises it before `record` runs, so the first picture
 * lands in slot 1 and the 240th in slot 0.
 */
let frame = 0;

type Place = Record<'x' | 'y' | 'turn' | 'scaleX' | 'scaleY' | 'skewX' | 'skewY' | 'alpha', number>;
/** A picture or text with its place in each frame. */
interface Actor {
  thing: Container;
  /**
   * May have holes: a frame in which the thing was not met has no place, and `show` hides the
   * thing there.
   */
  places: Place[];
}
/** By what shows them in the game. */
const actors = new Map<object, Actor[]>();

/**
 * Never drawn. It takes a matrix apart into position, turn, scale and skew, and is used again for
 * each note.
 */
const scratch = new Container();
const note = (key: object, part: number, make: () => Container, matrix: Matrix, alpha: number): void => {
  if (!actors.has(key)) actors.set(key, []);
  // `make` runs when a part is first met; later frames add places alone. A label or sliced sprite
  // is part 0, while the quads of a piece are parts 0, 8, 16 and so on, by their offset in the
  // corners.
  const actor = (actors.get(key)![part] ??= { thing: make(), places: [] });
  scratch.setFromMatrix(matrix);
  const { x, y, rotation: turn, scale, skew } = scratch;
  const place = { x, y, turn, scaleX: scale.x, scaleY: scale.y, skewX: skew.x, skewY: skew.y, alpha };
  actor.places[frame % frames] = place;
};

const record = (node: Node): void => {
  const { view, painter } = node;
  const world = view.worldTransform;
  const alpha = view.getGlobalAlpha(false);
  if (painter instanceof Label) {
    const style = { fontFamily: 'sans-serif', fontSize: painter.size, fill: painter.color };
    note(painter, 0, () => new BitmapText({ text: painter.text, anchor: 0.5, style }), world, alpha);
  } else if (painter instanceof Sprite && painter.frame?.slice) {
    const [leftWidth, topHeight, rightWidth, bottomHeight] = painter.frame.slice;
    const borders = { leftWidth, topHeight, rightWidth, bottomHeight, width: node.width, height: node.height };
    const make = () => new NineSliceSprite({ texture: painter.frame!.texture!, anchor: 0.5, ...borders });
    note(painter, 0, make, world, alpha);
  } else for (const piece of view.pieces) recordPiece(piece, world, alpha * piece.opacity);
  // Parents are noted before their children. The map keeps that order, so the bare things are
  // stacked in the order in which they were first met.
  for (const child of node.children) if (child.active) record(child);
};

const recordPiece = (piece: Piece, world: Matrix, alpha: number): void => {
  const { texture, uvs, packAsQuad, positions } = piece;
  const { minX, minY, maxX, maxY } = piece.bounds;
  const corners = packAsQuad ? [minX, minY, maxX, minY, maxX, maxY, minX, maxY] : positions;
  for (let i = 0; i < corners.length; i += 8) {
    const [x, y, rightX, rightY, , , downX, downY] = corners.slice(i, i + 8);
    // The first two corners coincide, so the quad has no width and shows nothing.
    if (x === rightX && y === rightY) continue;
    const { source, frame } = texture;
    // Texture coordinates are shares of the source, so they are multiplied by its size to get
    // pixels. The third corner, at `i + 4`, lies opposite the first and gives width and height.
    const [left, top] = packAsQuad ? [frame.x, frame.y] : [uvs[i] * source.width, uvs[i + 1] * source.height];
    const width = packAsQuad ? frame.width : uvs[i + 4] * source.width - left;
    const height = packAsQuad ? frame.height : uvs[i + 5] * source.height - top;
    const shown = () => new PixiSprite(new Texture({ source, frame: new Rectangle(left, top, width, height) }));
    // Maps the picture's pixels onto the quad: a frame 100 pixels wide on an upright quad 50 wide
    // gives `a` = 0.5 and `b` = 0. `prepend` then applies the world's transform after this one.
    const [a, b, c, d] = [(rightX - x) / width, (rightY - y) / width, (downX - x) / height, (downY - y) / height];
    note(piece, i, shown, new Matrix(a, b, c, d, x, y).prepend(world), alpha);
  }
};

/** Plays the record in the game's own window, in place of the game. */
const moveBare = async (play: () => void): Promise<void> => {
  for (let i = 0; i < frames; i++) {
    play();
    await nextFrame();
    record(loop.root);
  }
  const stage = loop.root.view.parent!;
  const bare = new Container();
  // The recorded places are in world coordinates, which already hold the stage's transform. Its
  // inverse keeps it from being applied twice; the clone is there because `invert` changes the
  // matrix itself.
  bare.setFromMatrix(stage.localTransform.clone().invert());
  stage.removeChildren();
  stage.addChild(bare);
  const all = [...actors.values()].flat();
  bare.addChild(...all.map(({ thing }) => thing));
  const show = ({ thing, places }: Actor, at: number) => {
    const place = places[at];
    thing.visible = !!place;
    if (!place) return;
    thing.position.set(place.x, place.y);
    thing.rotation = place.turn;
    thing.scale.set(place.scaleX, place.scaleY);
    thing.skew.set(place.skewX, place.skewY);
    thing.alpha = place.alpha;
  };
  // Things that stay still get their place here and nowhere else, as `move` passes over them.
  for (const actor of all) show(actor, 0);
  // Holes count as a value of their own, so a thing that stands still but is hidden in some frames
  // is moving too.
  const isMoving = ({ places }: Actor) =>
    new Set(Array.from({ length: frames }, (_, i) => JSON.stringify(places[i]))).size > 1;
  const moving = all.filter(isMoving);
  const move = () => {
    requestAnimationFrame(move);
    frame++;
    for (const actor of moving) show(actor, frame % frames);
  };
  move();
};

/** `act` is what happens before each frame. */
export const playScene = async (which: string, act: (frame: number) => void): Promise<void> => {
  const play = () => {
    act(frame++);
    loop.step(1 / 60);
  };
  if (which === 'bare') return moveBare(play);
  const beat = () => {
    requestAnimationFrame(beat);
    play();
  };
  beat();
};
