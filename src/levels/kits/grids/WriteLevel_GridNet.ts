import { DrawUtils, minus } from '#framework';
import { cellsBetween, WriteLevel_Grid } from './WriteLevel_Grid.ts';

/** Numbers the corners of the cells instead, from 0; a point belongs to the nearest. */
export class WriteLevel_GridNet extends WriteLevel_Grid {
  getXByGridX(column: number): number {
    return this.corner.x + column * this.pitch.x;
  }
  getYByGridY(row: number): number {
    return this.corner.y + row * this.pitch.y;
  }
  getGridXByX(x: number): number {
    return Math.floor((x - this.corner.x) / this.pitch.x + 0.5);
  }
  getGridYByY(y: number): number {
    return Math.floor((y - this.corner.y) / this.pitch.y + 0.5);
  }
}

/** Also draws its cells, with the pen of a node. */
export class WriteLevel_GridNet_Debug extends WriteLevel_GridNet {
  initialize(pen = this.node): void {
    super.initialize();
    for (const point of cellsBetween({ x: 0, y: 0 }, { x: this.width - 1, y: this.height - 1 }))
      DrawUtils.drawWorldRect(pen, { ...minus(this.getGridWPosByGridPos(point), pen.position), ...this.getCellSize() });
  }
}
