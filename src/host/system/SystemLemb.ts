import { loop } from '#engine';
import { qel, Singleton, WEvent } from '#framework';

/** Tells the game when it leaves the screen and when it comes back; the music waits meanwhile. */
export class SystemLemb extends Singleton {
  onMade(): void {
    const hide = () => {
      qel.EventLemb.emit(WEvent.GameHide);
      qel.AudioCtrl.pauseMusic();
    };
    const show = () => {
      qel.EventLemb.emit(WEvent.GameShow);
      qel.AudioCtrl.resumeMusic();
    };
    loop.events.on('hide', hide, this);
    loop.events.on('show', show, this);
  }
  destroy(): void {
    loop.events.offReceiver(this);
  }

  copy(text: string): void {
    qel.SystemTTInfoLemb.copy(text);
  }
}
