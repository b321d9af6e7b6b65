/*
 * Plays an act for the course of a throw: watching, cheering a hit or pitying a miss, then idle.
 */
import { BaseComponent, DBone2DUtils } from '#framework';

/** Somebody beside the carpet, who follows each throw. */
export class TCVOnlooker extends BaseComponent {
  #act = 'idle';

  fload(): void {
    this.eventOn('ThrowCircleTouchStart', () => this.#play('watch'));
    // One hit keeps the cheer through later misses: miss, hit, miss gives pity, cheer, cheer.
    this.eventOn('ThrowCircleCircleStop', hits => this.#play(hits.length || this.#act === 'cheer' ? 'cheer' : 'pity'));
    for (const name of ['ThrowCircleGameStart', 'ThrowCircleTimeTooShort', 'ThrowCirclePlayFinish'] as const)
      this.eventOn(name, () => this.#play('idle'));
  }
  #play(act: string): void {
    if (act !== this.#act) DBone2DUtils.playLoop(this.node, act);
    this.#act = act;
  }
}
