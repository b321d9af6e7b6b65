/*
 * Sends the code of each released key on as a KeyBoardUp event; before that, F2 asks for the cheat
 * panel and F3 hides the current popup.
 */
import { loop } from '#engine';
import { qel, Singleton, WEvent } from '#framework';

/** The testers' keys. */
export class KeyboardLemb extends Singleton {
  onMade(): void {
    loop.events.on('keyup', this.onKeyUp, this);
  }
  destroy(): void {
    loop.events.offReceiver(this);
  }

  onKeyUp(key: string, { keyCode }: KeyboardEvent): void {
    if (key === 'F2') qel.GMCtrl.showGMView();
    if (key === 'F3') qel.PopupLemb.hideCurrent();
    qel.EventLemb.emit(WEvent.KeyBoardUp, keyCode);
  }
}
