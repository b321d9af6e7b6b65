import type { Node } from '#engine';
import type { PictureLevel } from '../base/picture/PictureLevel.ts';
import { type MapBg, PictureWindow } from '../base/picture/PictureWindow.ts';

/** The window of a level with one large picture. */
export class LevelQEL30ZhaoCha_MapMgr extends PictureWindow {
  constructor(level: PictureLevel & { mapBg: Node; getGameCfg(): { mapBg: MapBg } }) {
    super(level, level.mapBg, level.getGameCfg().mapBg);
    this.refreshMapMask();
    this.refreshMapScale();
  }

  protected get hearsWheel(): boolean {
    return this._isManualMapScale;
  }
}
