/*
 * Gives each sound of the level a method of its own. They are arrow fields, so one can be passed
 * on as a callback and keep its manager.
 */
import { LevelNeft34PoWuScale_AudioMgr_Parent } from '../room/LevelNeft34PoWuScale_AudioMgr_Parent.ts';

export class LevelQEL30PoWu_AudioMgr_Fenk7079 extends LevelNeft34PoWuScale_AudioMgr_Parent {
  playN2549 = () => this._playAudio('2549_N');
  playN2550 = () => this._playAudio('2550_N');
  playQ2551 = () => this._playAudio('2551_Q');
  playN2552 = () => this._playAudio('2552_N');
  playN2553 = () => this._playAudio('2553_N');
  playN2554 = () => this._playAudio('2554_N');
  playG2555 = () => this._playAudio('2555_G');
  playX2560 = () => this._playAudio('2560_X');

  /**
   * From here on the sounds go through _playAudioNoneBreak, while those above use _playAudio.
   */
  playClickSprire628 = () => this._playAudioNoneBreak('628_ClickSprire');
  playD2556 = () => this._playAudioNoneBreak('2556_D');
  playX2557 = () => this._playAudioNoneBreak('2557_X');
  playT2558 = () => this._playAudioNoneBreak('2558_T');
  playN2559 = () => this._playAudioNoneBreak('2559_N');
}
