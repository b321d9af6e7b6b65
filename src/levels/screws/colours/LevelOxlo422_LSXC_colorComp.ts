/*
 * Holds one number for a node and, when setColor changes it, emits an event that carries the node
 * too, so that a listener can tell its own node from others.
 */
import { Component, type Node } from '#engine';
import { qel } from '#framework';

declare global {
  interface GameEvents {
    LevelOxlo422_LSXC_colorComp_changeColorEvent: [color: number, node: Node];
  }
}

/** The colour of a screw or a box, 0 to 9, or the tint of a plank. */
export class LevelOxlo422_LSXC_colorComp extends Component {
  static readonly changeColorEvent = 'LevelOxlo422_LSXC_colorComp_changeColorEvent';

  color?: number;

  setColor(color: number): void {
    this.color = color;
    qel.EventLemb.emit(LevelOxlo422_LSXC_colorComp.changeColorEvent, color, this.node);
  }
  getColor(): number | undefined {
    return this.color;
  }
  isColor(color: number): boolean {
    return this.color === color;
  }
}

/**
 * Undefined for a node without the component as well as for one not coloured yet.
 */
export const colorOf = (node: Node): number | undefined => node.getComponent(LevelOxlo422_LSXC_colorComp)?.color;
