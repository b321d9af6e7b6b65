import { WriteLevel_pool } from '../../mixins/pools/WriteLevel_pool.ts';
import { WriteLevel_TextParentFS } from '../../mixins/WriteLevel_TextParentFS.ts';
import { RoomLevel } from './RoomLevel.ts';
import { RoomTools } from './RoomTools.ts';

/** A room under the office's bar that still ends as a classic level does. */
export class LevelNeft34PoWuScale_Parent extends WriteLevel_TextParentFS(WriteLevel_pool(RoomTools(RoomLevel))) {
  showWinView(delay?: number | null): void {
    const seconds = delay ?? this._winDt;
    this.uiMgr.showView(seconds);
    this.closeAllTouch();
    this.setGameFinish(true);
    this.winOverEvent(seconds);
  }
  showFailView(delay?: number): void {
    this.closeAllTouch();
    this.uiMgr.showFailView(delay);
  }
}

/** The same with the host's panels at its end: what the office's rooms are built on. */
export class LevelNeft34PoWuScale_ParentFS extends WriteLevel_TextParentFS(LevelNeft34PoWuScale_Parent) {}
