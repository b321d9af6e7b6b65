import { Component, withSettings } from '../component.ts';
import type { Node } from '../node.ts';

/** Sets the active children of its node in a row, a column or a grid, whenever their sizes or their number change. */
export class Layout extends withSettings(Component, {
  kind: 'row' as 'row' | 'column' | 'grid',
  paddingLeft: 0,
  paddingRight: 0,
  paddingTop: 0,
  paddingBottom: 0,
  spacingX: 0,
  spacingY: 0,
  /** Of a grid; 0: as many as fit into the node's width. */
  columns: 0,
  rightToLeft: false,
  bottomToTop: false,
  /** Scaled children take the room that they show. */
  countsScale: false,
  /** The node takes the size that its children need. */
  resizes: true,
}) {
  #seen: unknown[] = [];

  onLoad(): void {
    this.updateLayout();
  }
  lateUpdate(): void {
    this.refresh();
  }

  /** Lays out anew if anything has changed. */
  refresh(): void {
    if (!this.enabled) return;
    const seen: unknown[] = this.#seen;
    let at = 0;
    let isStale = false;
    const look = (value: unknown) => {
      if (seen[at] !== value) isStale = true;
      seen[at++] = value;
    };
    const { node } = this;
    look(node.width);
    look(node.height);
    look(node.anchorX);
    look(node.anchorY);
    for (const child of node.children) {
      if (!child.active) continue;
      look(child);
      look(child.width);
      look(child.height);
      look(child.anchorX);
      look(child.anchorY);
      if (this.countsScale) look(child.scaleX + child.scaleY / 7);
    }
    if (at !== seen.length) isStale = true;
    seen.length = at;
    if (isStale) this.#arrange();
  }

  /** At once, also when nothing seems to have changed. */
  updateLayout(): void {
    this.changed();
    this.refresh();
  }
  changed(): void {
    this.#seen.length = 0;
  }

  #arrange(): void {
    const { node, kind } = this;
    const children = node.children.filter(child => child.active && child.isValid);
    const rows =
      kind === 'row' ? [children] : kind === 'column' ? children.map(child => [child]) : this.#rows(children);
    const widths = rows.map(row => sum(row.map(this.#width), this.spacingX));
    const heights = rows.map(row => Math.max(0, ...row.map(this.#height)));
    if (this.resizes) {
      const width = this.paddingLeft + Math.max(0, ...widths) + this.paddingRight;
      const height = this.paddingTop + sum(heights, this.spacingY) + this.paddingBottom;
      // what runs across a row or a column stays, and so does the width into which a grid was fitted
      const keepsWidth = kind === 'column' || (kind === 'grid' && !this.columns);
      node.setSize(keepsWidth ? node.width : width, kind === 'row' ? node.height : height);
    }
    const box = node.ownBox;
    let y = this.bottomToTop ? box.y + this.paddingBottom : box.y + box.height - this.paddingTop;
    rows.forEach((row, i) => {
      let x = this.rightToLeft ? box.x + box.width - this.paddingRight : box.x + this.paddingLeft;
      for (const child of row) {
        const [width, height] = [this.#width(child), this.#height(child)];
        if (kind !== 'column') child.x = x + width * (this.rightToLeft ? child.anchorX - 1 : child.anchorX);
        if (kind !== 'row') child.y = y + height * (this.bottomToTop ? child.anchorY : child.anchorY - 1);
        x += (width + this.spacingX) * (this.rightToLeft ? -1 : 1);
      }
      y += (heights[i] + this.spacingY) * (this.bottomToTop ? 1 : -1);
    });
    // what it has set itself is no change
    this.#seen[0] = node.width;
    this.#seen[1] = node.height;
  }

  #rows(children: Node[]): Node[][] {
    const rows: Node[][] = [];
    const room = this.node.width - this.paddingLeft - this.paddingRight;
    let width = 0;
    for (const child of children) {
      const row = rows.at(-1);
      width += this.#width(child) + this.spacingX;
      if (row && (this.columns ? row.length < this.columns : width - this.spacingX <= room + 0.01)) row.push(child);
      else {
        rows.push([child]);
        width = this.#width(child) + this.spacingX;
      }
    }
    return rows;
  }

  #width = (child: Node): number => child.width * (this.countsScale ? Math.abs(child.scaleX) : 1);
  #height = (child: Node): number => child.height * (this.countsScale ? Math.abs(child.scaleY) : 1);
}

const sum = (lengths: number[], spacing: number): number =>
  lengths.reduce((total, length) => total + length, 0) + spacing * Math.max(0, lengths.length - 1);
