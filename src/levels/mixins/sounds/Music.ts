import { AudioManager, AudioName, type Clip, Log } from '#framework';
import type { Class } from '../mixin.ts';

/** The music of all levels, or a level's own. */
export const Music = <B extends Class>(Base: B) =>
  class extends Base {
    getMusicSwitch(): boolean {
      return AudioManager.Instance.isOpenMusic();
    }
    /** From its beginning. */
    playDefaultBG(): void {
      if (!this.getMusicSwitch()) return;
      this.stopDefaultBG();
      AudioManager.Instance.playMusicWX(AudioName.bg);
    }
    stopDefaultBG(): void {
      if (!this.getMusicSwitch()) return;
      AudioManager.Instance.stopMusic();
      AudioManager.Instance._musicPath = null;
    }
    playBGByClip(clip: Clip | null): void {
      if (!clip) return Log.error('WriteLevel >> 背景音乐clip不存在');
      const [bundle, ...path] = clip.assetPath.split('/');
      // through the manager, so that it follows the volume and gives way to the next music
      AudioManager.Instance.playMusicByBundle(bundle, path.join('/'));
    }
  };
