/*
 * Shows moving dots and a turning circle over a level, and fades away on LevelOnReady.
 */
import { animate, by, forever, to } from '#engine';
import { BaseComponent, canvasOf, LabelUtils, ResRequirer } from '#framework';

/** Covers a level until its pictures are there. */
export class TransitionShelterPrefaber extends BaseComponent {
  declare dd: Nodes<'TransitionShelterPrefaber'>;

  fload(): void {
    this.autoSearchNode();
    this.eventOn('LevelOnReady', () => animate(this.dd.nodeMask, to(0.2, { opacity: 0 }), () => this.removeSelf()));
  }
  onStart(): void {
    // The level may have become ready before this started; waiting for the event could then leave
    // the cover up.
    if (canvasOf()?.getComponent(ResRequirer)?.isLevelOnReadyAtResRequire()) return this.removeSelf();
    let step = 0;
    // The dots run 0, 1, 2, 3 and start again.
    this.schedule(() => LabelUtils.setString(this.dd.labLoading, `加载中${'.'.repeat(step++ % 4)}`), 1);
    animate(this.dd.nodeCircle, forever(by(1, { angle: -360 })));
  }
}
