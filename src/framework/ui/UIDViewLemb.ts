import { clock } from '#engine';
import { EventSingleton } from '../core/EventSingleton.ts';
import { qel } from '../core/qel.ts';
import { ViewInfo } from './ViewInfo.ts';

/** Shows the player's id and the version after every change of scene. */
export class UIDViewLemb extends EventSingleton {
  onMade(): void {
    this.eventOn('SceneLoad', () => {
      if (qel.PopupLemb.isViewShowing(ViewInfo.UIDView)) return;
      clock.after(500, () => qel.PopupLemb.showView(ViewInfo.UIDView));
    });
  }
}
