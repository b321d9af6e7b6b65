/*
 * Plays the level's music and clips, looking up their names in one shared table. The clips go by
 * two inherited ways: sounds that accompany an action use _playAudioNoneBreak, and the twelve
 * spoken lines use _playAudio.
 */
import { LevelQEL30PoWu_Const } from '../../base/voices/LevelQEL30PoWu_Const.ts';
import { LevelQELZC_SoundMgr } from '../../base/voices/LevelQELZC_SoundMgr.ts';

const clips = LevelQEL30PoWu_Const.TypeAudio54;

export class LevelQEL30MoreSZhaoChaV3_SoundMgr_Fenk7040 extends LevelQELZC_SoundMgr {
  playBG(): void {
    // With the music switch off nothing is started. The audio component must exist by the time
    // this is called.
    if (this.level.getMusicSwitch()) this.level.playBGByClip(this._audioCom!.getClipByName(clips.Bei1709));
  }

  playKai1700 = () => this._playAudioNoneBreak(clips.Kai1700);
  playTiao1701 = () => this._playAudioNoneBreak(clips.Tiao1701);
  playJie1702 = () => this._playAudioNoneBreak(clips.Jie1702);
  playPai1703 = () => this._playAudioNoneBreak(clips.Pai1703);
  playRan1704 = () => this._playAudioNoneBreak(clips.Ran1704);
  playHe1705 = () => this._playAudioNoneBreak(clips.He1705);
  playDao1706 = () => this._playAudioNoneBreak(clips.Dao1706);
  playXiangYun249 = () => this._playAudioNoneBreak(clips.XiangYun249);
  playQun1727 = () => this._playAudioNoneBreak(clips.Qun1727);
  playBen1726 = () => this._playAudioNoneBreak(clips.Ben1726);

  /**
   * Being arrow fields, these keep their own this, which lets the spoken lines be handed over as
   * bare functions such as playNan1713 and called later without the object.
   */
  playNan1710 = () => this._playAudio(clips.Nan1710);
  playNan1713 = () => this._playAudio(clips.Nan1713);
  playJie1714 = () => this._playAudio(clips.Jie1714);
  playBen1715 = () => this._playAudio(clips.Ben1715);
  playRen1716 = () => this._playAudio(clips.Ren1716);
  playTi1717 = () => this._playAudio(clips.Ti1717);
  playMei1718 = () => this._playAudio(clips.Mei1718);
  playHe1719 = () => this._playAudio(clips.He1719);
  playLing1720 = () => this._playAudio(clips.Ling1720);
  playcuo1721 = () => this._playAudio(clips.cuo1721);
  playDa1723 = () => this._playAudio(clips.Da1723);
  playA1724 = () => this._playAudio(clips.A1724);
}
