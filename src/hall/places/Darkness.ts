import { animate, stopAnimations, to } from '#engine';
import { BaseComponent, type GameDaysInfo, qel } from '#framework';

const hour = 3600;
const darkest = 255;

/** A veil over a place: none by day, full by night, and between them at dusk and dawn. */
export class Darkness extends BaseComponent {
  fload(): void {
    this.node.opacity = darkness(qel.GameClockMgr.getGameDaysInfo());
    this.eventOn('SyncGameDayTime', info => {
      stopAnimations(this.node);
      animate(this.node, to(1, { opacity: darkness(info) }));
    });
  }
}

const darkness = ({ daySec }: GameDaysInfo): number => {
  const time = daySec / hour;
  return darkest * Math.min(1, Math.max(0, (time - 17) / 3, (7 - time) / 2.5));
};
