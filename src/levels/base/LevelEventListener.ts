import { BaseComponent, Log, qel, ViewInfo } from '#framework';
import type { Level } from './Level.ts';

/** What a level that plays outside the host can be asked for over the bus. */
export class LevelEventListener extends BaseComponent {
  fload(): void {
    this.eventOn('LevelGameFail', () => qel.PopupLemb.showView(ViewInfo.FailPlate));
    this.eventOn('LevelShowTipsAndContinueBtnView', content =>
      qel.PopupLemb.showView(ViewInfo.WarnView, { content, btnStr: '继续' }),
    );
    this.eventOn('LevelForceHideTopBar', () => {
      const level = this.getComponent('Level') as Level | null;
      if (level) level.hideTopbar();
      else Log.warn('LevelEventListener >>>>>>>> 50 level == null');
    });
  }
}
