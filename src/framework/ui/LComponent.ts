import { clickSound } from '../audio/clickSound.ts';
import { BaseComponent, bindTap, type Tappable } from './BaseComponent.ts';

/** The base of the story plots' scripts: every tap counts, however soon it follows the last. */
export class LComponent extends BaseComponent {
  onClick(
    button: Tappable,
    callback: (event: any) => void,
    target: unknown = this,
    _interval?: number,
    playSound = true,
  ): void {
    bindTap(button, event => {
      if (playSound) clickSound();
      callback.call(target, event);
    });
  }
}

/** A part of a story plot that its level sets up. */
export class SComponent<Level = any> extends LComponent {
  level!: Level;

  initialize(level: Level, ...more: any[]): void {
    this.onQInitData(level, ...more);
    this.autoSearchNode();
    this.onQOnLoad();
    this.onQStart();
  }
  onQInitData(level: Level, ..._more: any[]): void {
    this.level = level;
  }
  onQOnLoad(): void {}
  onQStart(): void {}
}
