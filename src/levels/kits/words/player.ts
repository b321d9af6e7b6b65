import { EditBox, Label, middleOf, type Node, touch } from '#engine';
import { find, run } from '../../../../tests/player.ts';

/** Writes into the level's edit box and presses return. */
export const write = (...texts: string[]): void => {
  for (const text of texts) find('edit_box')!.getComponent(EditBox)!.type(text);
};

/** One finger over the middles of these nodes. */
export const traceOver = (nodes: readonly Node[]): void => {
  const finger = touch.press(middleOf(nodes[0]));
  for (const node of nodes) finger.moveTo(middleOf(node));
  finger.release();
};

/** The cells that spell a word, each next to the one before. */
export const cellsOf = (word: string, way: Node[] = []): Node[] | undefined => {
  if (way.length === word.length) return way;
  const last = way.at(-1)?.data;
  return find('grid_layer')!
    .children.filter(cell => cell.data.str === word[way.length] && !way.includes(cell))
    .filter(({ data }) => !last || Math.hypot(data.rowFlag! - last.rowFlag!, data.colFlag! - last.colFlag!) < 2)
    .map(cell => cellsOf(word, [...way, cell]))
    .find(Boolean);
};

/** Drags a slash into the gap behind each of these characters. */
export const breakAfter = async (...indexes: number[]): Promise<void> => {
  for (const index of indexes) touch.drag(find('slash_bt')!, find(`slash_${index}`)!);
  await run(0.6);
};

/** Taps these pieces of a sentence; for one that is out of sight the frame is slid first. */
export const tapPieces = async (...texts: string[]): Promise<void> => {
  for (const text of texts) {
    const piece = find('character_layer')!.children.find(piece => piece.getComponent(Label)!.text === text)!;
    if (piece.name === 'character_outscene') {
      const blank = find('frame')!.toWorld({ x: -100, y: -300 });
      touch.drag(blank, { x: blank.x - 200, y: blank.y });
      await run(0.3);
    }
    touch.tap(piece);
    await run(0.3);
  }
};
