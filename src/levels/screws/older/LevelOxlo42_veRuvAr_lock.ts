import { TouchUtils } from '#framework';
import { LevelOxloBase_CommonTemplates_Comp } from '../../base/LevelOxloBase_CommonTemplates_Comp.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { listen } from '../../mixins/gestures/touches.ts';
import type { BoardHelps, OlderLevel } from './BoardHelps.ts';

/** Lies on a hole and keeps all touches from it. A tap asks the host to offer its opening. */
export class LevelOxlo42_veRuvAr_lock extends LevelOxloBase_CommonTemplates_Comp {
  declare level: OlderLevel;
  declare minLevel: BoardHelps;
  canClick = true;

  setLevel(level: OlderLevel, board: BoardHelps): void {
    this.level = level;
    this.minLevel = board;
  }
  onLoadNext(): void {
    listen(this.KK.lockBg, {
      stopPropagation: true,
      end: event => {
        if (!this.canClick || !TouchUtils.isClick(event)) return;
        this.minLevel.curClickLockHoleNode = this.node;
        this.level.emit(LOEventName.LevelSlotPlate);
      },
    });
  }

  /** Takes the lock away. */
  lock(): void {
    this.level.emit(LOEventName.LevelSlotBtn, 0);
    this.canClick = this.node.active = false;
  }
  isLock(): boolean {
    return this.KK.unLock.active;
  }
}
