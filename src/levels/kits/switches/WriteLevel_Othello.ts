/*
 * Writes running numbers onto a level's pieces and copies a number from one piece to another.
 * Numbering happens only while the shared `_show` switch is on; copying ignores the switch and
 * needs only a source that already bears a label.
 */
import { Label, Node, type Point } from '#engine';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_LevelConfig } from './WriteLevel_LevelConfig.ts';

interface Numbering {
  iconArr: readonly Node[];
  /** For each piece, a node that has to be active for it to count. */
  checkArr?: readonly (Node | null | undefined)[];
  position?: Point;
  fontSize?: number;
}

const addLabel = (piece: Node, position: Point, size: number): Label =>
  piece
    .addChild(Object.assign(new Node('Label'), { position }))
    .addComponent(Label, { size, lineHeight: 30, outline: 0x000000, outlineWidth: 2 });

/** Numbers on the pieces of a level. */
export const WriteLevel_Othello = <B extends Class>(Base: B) =>
  class extends Base {
    initSerialNumber({ iconArr, checkArr = [], position = { x: 0, y: -7 }, fontSize = 22 }: Numbering): void {
      if (!WriteLevel_LevelConfig.SeriesLevel.ConnectionOneTime_KOL.PiecesNum.isShow()) return;
      // Filtering comes before counting, so a skipped piece leaves no gap in the numbers.
      const counted = iconArr.filter((piece, i) => piece.active && (checkArr[i]?.active ?? true));
      for (const [i, piece] of counted.entries()) addLabel(piece, position, fontSize).text = `${i + 1}`;
    }

    setSerialLabelText(target: Node, source: Node): void {
      const model = source.getComponentInChildren(Label);
      if (!model) return;
      // A label that is already there keeps its own place and size; only a new one takes the
      // model's.
      const label = target.getComponentInChildren(Label) ?? addLabel(target, model.node.position, model.size);
      label.text = model.text;
    }
  };
