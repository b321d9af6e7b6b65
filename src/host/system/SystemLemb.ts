import { loop } from '#engine';
import { qel, Singleton } from '#framework';

/** Tells the game when it leaves the screen and when it comes back; the music waits meanwhile. */
export class SystemLemb extends Singleton {
  #hide = () => {
    qel.EventLemb.emit('GameHide');
    qel.AudioCtrl.pauseMusic();
  };
  #show = () => {
    qel.EventLemb.emit('GameShow');
    qel.AudioCtrl.resumeMusic();
  };

  onMade(): void {
    loop.events.on('hide', this.#hide, this);
    loop.events.on('show', this.#show, this);
  }
  destroy(): void {
    loop.events.off('hide', this.#hide, this);
    loop.events.off('show', this.#show, this);
  }

  copy(text: string): void {
    qel.SystemTTInfoLemb.copy(text);
  }
}
