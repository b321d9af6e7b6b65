import { Singleton } from '../core/Singleton.ts';
import { UserUtils } from './UserUtils.ts';

const key = 'USER_SCREEN_LIGHT';

/** How bright the player wants the screen. */
export class LightLemb extends Singleton {
  getLight(): number {
    return UserUtils.getFloatVal(key, 1);
  }
  setLight(value: number): void {
    UserUtils.setFloatVal(key, value);
  }
}
