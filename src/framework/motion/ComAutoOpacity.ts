import { type SettingKind, type Step, to } from '#engine';
import { AutoMotion } from './AutoMotion.ts';

export class ComAutoOpacity extends AutoMotion {
  static settings: Record<string, SettingKind> = {
    minOpacity: 'value',
    maxOpacity: 'value',
    duration: 'value',
    maxDelayTime: 'value',
    minDelayTime: 'value',
  };

  minOpacity = 0;
  maxOpacity = 255;
  /** Of each fade. */
  duration = 1;
  /** How long it stays at either end. */
  maxDelayTime = 1;
  minDelayTime = 0;

  protected round(): Step[] {
    const { duration, minOpacity, maxOpacity } = this;
    this.node.opacity = maxOpacity;
    return [
      this.maxDelayTime,
      to(duration, { opacity: minOpacity }),
      this.minDelayTime,
      to(duration, { opacity: maxOpacity }),
    ];
  }
}
