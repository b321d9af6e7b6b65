import { Label, Node, type Point } from '#engine';
import { LevelOxlo42_Parent_NailComp, type Nail } from '../pieces/Nail.ts';
import type { OlderBoard } from './LevelOxlo42_Parent_veRuvArGame001.ts';

/** A screw whose number is hidden from its lift until it is down again. */
export class NumberedNail extends LevelOxlo42_Parent_NailComp {
  declare minLevel: OlderBoard;

  liftUp(done?: () => void): void {
    const label = this.minLevel.switchNailNumberMgr.getNailNumNodeByNail(this);
    if (label) label.active = false;
    super.liftUp(done);
  }
  LiftDown(done?: () => void): void {
    super.LiftDown(() => {
      this.minLevel.showNailNumberNode(this);
      done?.();
    });
  }
}

/** Screws whose places differ by no more are in one row, or in one column. */
const slack = 10;

/** Numbers the screws in reading order, so that testers can speak of them. */
export class LVOxlo42_veRuvAr_NailNumberMgr {
  readonly minLevel: OlderBoard;
  readonly #labels = new Map<Nail, Node>();

  constructor(board: OlderBoard) {
    this.minLevel = board;
  }

  initialize(): void {
    this.sortNailList();
    this.createNode();
  }
  /** The board's own list. By neighbours, since "in one row" doesn't carry over from screw to screw. */
  sortNailList(): void {
    const { nails } = this.minLevel.VeRuvArGame;
    const placeOf = (i: number) => this.convertToMinLevelSceneLeftTop(nails[i].node.worldPosition);
    for (let pass = 0; pass < nails.length; pass++)
      for (let i = 1; i < nails.length; i++) {
        const [a, b] = [placeOf(i - 1), placeOf(i)];
        if (Math.abs(a.y - b.y) > slack ? a.y > b.y : a.x - b.x > slack) nails.splice(i - 1, 2, nails[i], nails[i - 1]);
      }
  }
  convertToMinLevelSceneLeftTop(world: Point): Point {
    const { node } = this.minLevel.level;
    const { x, y } = node.toLocal(world);
    return { x: x + node.width / 2, y: node.height / 2 - y };
  }
  /** They stay hidden until the switch has come. */
  createNode(): void {
    const { node, KK, VeRuvArGame } = this.minLevel;
    const layer = node.addChild(new Node('NailNumberLayer'), KK.nailLayer.siblingIndex + 1);
    for (const [i, nail] of VeRuvArGame.nails.entries()) {
      const label = layer.addChild(Object.assign(new Node('nailNumber'), { color: 0xff0000, active: false }));
      label.addComponent(Label, { text: `${i + 1}`, size: 40, outline: 0xffffff, outlineWidth: 3 });
      this.updatePosByNail(label, nail);
      this.#labels.set(nail, label);
    }
  }

  getNailNumList(): Node[] {
    return [...this.#labels.values()];
  }
  getNailNumNodeByNail(nail: Nail): Node | undefined {
    return this.#labels.get(nail);
  }
  updatePosByNail(label: Node, { node }: Nail): void {
    if (node.isValid) label.worldPosition = node.worldPosition;
  }
  show(): void {
    for (const [nail, label] of this.#labels) {
      label.active = nail.node.isValid;
      this.updatePosByNail(label, nail);
    }
  }
  hide(): void {
    for (const label of this.#labels.values()) label.active = false;
  }
}
