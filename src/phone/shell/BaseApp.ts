import { BaseComponent } from '#framework';

/** An app of the phone. Like its kin below, it knows its nodes by name when it starts. */
export class BaseApp extends BaseComponent {
  onAppStart(): void {}
  start(): void {
    super.start();
    this.autoSearchNode();
    this.onAppStart();
  }
}

/** A page of an app. */
export class BaseAppPnl extends BaseComponent {
  onPnlStart(): void {}
  start(): void {
    super.start();
    this.autoSearchNode();
    this.onPnlStart();
  }
}

/** Something on such a page. */
export class BaseAppPrefab extends BaseComponent {
  onPbStart(): void {}
  start(): void {
    super.start();
    this.autoSearchNode();
    this.onPbStart();
  }
}
