import { WriteLevel_pool } from '../../mixins/pools/WriteLevel_pool.ts';
import { WriteLevel_TextParentFS } from '../../mixins/WriteLevel_TextParentFS.ts';
import { RoomLevel } from './RoomLevel.ts';
import { RoomTools } from './RoomTools.ts';

/** A room under the office's bar that still ends as a classic level does. */
export class LevelNeft34PoWuScale_Parent extends WriteLevel_TextParentFS(WriteLevel_pool(RoomTools(RoomLevel))) {
  /** The tick comes at once, the plate after the delay. */
  showWinView(delay?: number | null): void {
    const seconds = delay ?? this._winDt;
    if (this.conclude(seconds)) this.winOverEvent(seconds);
  }
  showFailView(delay?: number): void {
    RoomLevel.prototype.showFailView.call(this, delay);
  }
}

/** The same with the host's panels at its end: what the office's rooms are built on. */
export class LevelNeft34PoWuScale_ParentFS extends WriteLevel_TextParentFS(LevelNeft34PoWuScale_Parent) {}
