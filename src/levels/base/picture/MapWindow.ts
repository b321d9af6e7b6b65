import type { Node } from '#engine';
import type { PictureLevel } from './PictureLevel.ts';
import { PictureWindow } from './PictureWindow.ts';

/** The window of a level with one large picture. */
export class MapWindow extends PictureWindow {
  constructor(level: PictureLevel & { mapBg: Node }) {
    super(level, level.mapBg);
  }
}
