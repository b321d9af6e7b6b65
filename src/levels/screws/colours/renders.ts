import { animate, Component, make, type Node, stopAnimations, to } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { boxFoot } from '../measures.ts';
import type { Board } from '../pieces/Piece.ts';
import { colorOf, LevelOxlo422_LSXC_colorComp } from './LevelOxlo422_LSXC_colorComp.ts';

/** Shows the colour of its node, whenever that gets one. */
export abstract class LevelOxlo422_LSXC_ColorRenderBase extends Component {
  declare minLevel: Board;

  abstract refreshSpByColor(color: number): void;

  initialize(board: Board): void {
    this.minLevel = board;
    board.eventOn(LevelOxlo422_LSXC_colorComp.changeColorEvent, (_, node) => node === this.node && this.refreshSp());
  }
  refreshSp(): void {
    const color = colorOf(this.node);
    if (color !== undefined) this.refreshSpByColor(color);
  }
}

export const fadeTo = (picture: Node, color: number, opacity: number): void => {
  stopAnimations(picture);
  animate(picture, to(0.3, { color, opacity }));
};

export class LevelOxlo422_LSXC_ColorRenderBlock extends LevelOxlo422_LSXC_ColorRenderBase {
  refreshSpByColor(tint: number): void {
    fadeTo(this.node.children[0], tint, 204);
  }
}

export class LevelOxlo422_LSXC_ColorRenderNail extends LevelOxlo422_LSXC_ColorRenderBase {
  refreshSpByColor(color: number): void {
    const { level, colorCtrl } = this.minLevel;
    const key = `common_screw_${colorCtrl.getNailPrefixByColor(color)}`;
    level.setImg(key, this.node.find('common_nail_1')!);
    // only a screw that is out of its hole has a thread
    const thread = this.node.find('common_nail_2');
    if (thread) level.setImg(`${key}_1`, thread);
  }
}

/** One figure twice: the box under its screws, and the lid over them, unseen until the box leaves. */
export class LevelOxlo422_LSXC_ColorRenderItemBox extends LevelOxlo422_LSXC_ColorRenderBase {
  refreshSpByColor(color: number): void {
    const { LSXC_4086_boxAim, colorCtrl } = this.minLevel;
    const display = colorCtrl.getNailPrefixByColor(color) - 1;
    const add = (parent: Node, name: string, shown: string, opacity: number) => {
      const node = parent.addChild(make({ ...LSXC_4086_boxAim.data, name, y: boxFoot, opacity }));
      for (const slot of ['slot_box', 'slot_gaizi'])
        node.getComponent(SlotSkeleton)!.slot(slot)!.displayIndex = slot === shown ? display : -1;
    };
    add(this.node.child('itemBoxBg')!, 'aimNodeBox', 'slot_box', 255);
    add(this.node, 'aimNode_gaiZi', 'slot_gaizi', 0);
  }
}

/** Makes a node one that has a colour and shows it. */
export const colorable = (
  board: Board,
  node: Node,
  Render: new () => LevelOxlo422_LSXC_ColorRenderBase,
): LevelOxlo422_LSXC_colorComp => {
  node.addComponent(Render).initialize(board);
  return node.addComponent(LevelOxlo422_LSXC_colorComp);
};
