import { SpineUtils } from '#framework';
import { RoomPart } from '../RoomPart.ts';

const moves = [
  ['Home2BackHome', 'idle1'],
  ['Home2UseHongYaoShui', 'idle2'],
  ['Home2UseShaBu', 'idle3'],
] as const;

/** She feels better with each remedy, and gets up once she is bandaged. */
export class Home2SkeRole extends RoomPart<Nodes<'Home2'>> {
  onQStart(): void {
    for (const [name, move] of moves) this.eventOn(name, () => SpineUtils.playLoop(this.dd.skeRole, move));
  }
}
