/*
 * Gives rooms one shared sound to play, on top of what the base sound manager offers.
 */
import { LevelQEL30PoWu_Const } from '../../base/voices/LevelQEL30PoWu_Const.ts';
import { LevelQEL30ZhaoCha_SoundMgr_Parent } from '../../base/voices/LevelQEL30ZhaoCha_SoundMgr_Parent.ts';

export class LevelNeft34PoWuScale_AudioMgr_Parent extends LevelQEL30ZhaoCha_SoundMgr_Parent {
  playTongYong(): void {
    this._playAudio(LevelQEL30PoWu_Const.TypeAudio54.Tongyong435);
  }
}
