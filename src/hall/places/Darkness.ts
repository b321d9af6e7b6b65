import { animate, settings, stopAnimations, to } from '#engine';
import { BaseComponent, type GameDaysInfo, qel } from '#framework';

const hour = 3600;

/** Follows the clock through dusk and dawn: its node is seen by night only or, with `moonlight`, takes on that colour. */
export class Darkness extends BaseComponent {
  static settings = settings('moonlight');
  moonlight: number | null = null;

  fload(): void {
    let shown = nightAt(qel.GameClockMgr.getGameDaysInfo());
    Object.assign(this.node, this.#look(shown));
    this.eventOn('SyncGameDayTime', info => {
      if (nightAt(info) === shown) return;
      shown = nightAt(info);
      stopAnimations(this.node);
      animate(this.node, to(1, this.#look(shown)));
    });
  }

  #look(night: number): Record<string, number> {
    const { moonlight } = this;
    if (moonlight === null) return { opacity: 255 * night };
    const channel = (shift: number) => Math.round(255 + (((moonlight >> shift) & 255) - 255) * night) << shift;
    return { color: channel(16) | channel(8) | channel(0) };
  }
}

/** 0 by day, 1 by night. */
const nightAt = ({ daySec }: GameDaysInfo): number => {
  const time = daySec / hour;
  return Math.min(1, Math.max(0, (time - 17) / 3, (7 - time) / 2.5));
};
