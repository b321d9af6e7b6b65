/*
 * Turns the clips of a level into named cues that its scripts can call. Each cue is built once,
 * when the manager is created, and on every call hands its entries to `play`, which schedules them
 * on the level. The two managers at the end share the base class and some clip names, but neither
 * has the other's cues.
 */
import { Log } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import { WriteLevel_Utils_Audio } from '../../mixins/sounds/WriteLevel_Utils_Audio.ts';

/** A clip's name, or that with the seconds before it. */
type Entry = string | [clip: string, delay: number];

/** A cue plays several of the level's clips, over each other and over what is playing. A missing one stays silent. */
export class Cues {
  readonly level: LevelJeftBase;
  protected readonly player: WriteLevel_Utils_Audio | null;

  constructor(level: LevelJeftBase) {
    this.level = level;
    // A level without this component leaves null here, and the cues then run without a sound.
    this.player = level.getComponent(WriteLevel_Utils_Audio);
  }

  /**
   * Delays all count from the call, not from the entry before. In `playGaiGirl` the clip at 0.3 is
   * therefore heard before the one at 0.35, although it is listed after it.
   */
  protected cue(...entries: Entry[]): () => void {
    return () => {
      for (const entry of entries) typeof entry === 'string' ? this.play(entry) : this.play(...entry);
    };
  }
  protected play(clip: string, delay = 0, loop = false): void {
    this.level.scheduleOnce(() => {
      Log.pLog(`LevelQEL30PoWu_AudioMgr >>>>>>>> --------------------------- 播放音效: ${clip}`);
      this.player?.playAudio(clip, loop);
    }, delay);
  }
}

/**
 * Clip names used by more than one cue, or by both managers, are kept here so that they are
 * changed in one place.
 */
const [wind, fly, wood, fire, smash] = ['1_wind', '2_fly', '3_wood', '5_fire', '13_hammer_broken'];
const [shiver, laugh, sigh, scream] = ['6_girl_tremble', '7_girl_laugh', '8_girl_die_ai', '15_girl_scream'];
const [thanks, cold, hungry] = ['94_Thank_you', '98_HaoLengBang', '99_WoYouDianE'];

export class LevelQEL30PoWu_AudioMgr extends Cues {
  playWind = this.cue(wind);
  playBaoZiChuangHu = this.cue(wind, [fly, 0.8]);
  playGaiGirl = this.cue('4_cloth', [laugh, 0.35], [fly, 0.3]);
  playMuBanFire = this.cue(wood);
  playMuBanChuangHu = this.cue(wood, [laugh, 0.1]);
  playFireMuTou = this.cue(fire, [laugh, 0.1]);
  playFireBeiZi1 = this.cue(fire, [sigh, 0.1]);
  playFireBeiZi2 = this.cue(fire, [sigh, 0.1], [scream, 0.15]);
  playChuiZiChuangHu = this.cue(smash, [scream, 0.1]);
  playChuiZi = this.cue(smash);
  playShuiTong = this.cue(shiver, [laugh, 0.1], '16_water');
  playSunInView = this.cue(fire, sigh);
  playSunKongTiao = this.cue(shiver, laugh);
  playJiaoBu = this.cue(shiver, laugh);
  playDian = this.cue('14_electric');
  playYuShi = this.cue(scream);
  playGirlJiao = this.cue(scream);

  /**
   * The inner brackets make a single entry of clip and delay; without them the number would be
   * taken for an entry of its own.
   */
  playShangBanKanXi138 = this.cue(['138_ShangBanKanXi', 0.1]);
  playDonXiMeiYou139 = this.cue(['139_DonXiMeiYou', 0.1]);
  playYiShanBuZheng140 = this.cue(['140_YiShanBuZheng', 0.1]);
  playNiShiXiangReSi141 = this.cue(['141_NiShiXiangReSi', 0.1]);
  playBuLaiGeiWoKaiMen142 = this.cue(['142_BuLaiGeiWoKaiMen', 0.1]);
  playWoYaoDeWenJian143 = this.cue(['143_WoYaoDeWenJian', 0.1]);
  playZenMeZheMe234 = this.cue(['234_ZenMeZheMe', 0.1]);
  playBuGaiBeiZi235 = this.cue(['235_BuGaiBeiZi', 0.1]);
  playDaDonTian236 = this.cue(['236_DaDonTian', 0.1]);
  playJiaoZiZenMe237 = this.cue(['237_JiaoZiZenMe', 0.1]);
  playWoDeKaoJi238 = this.cue(['238_WoDeKaoJi', 0.1]);
  playBiQingLianZhon239 = this.cue(['239_BiQingLianZhon', 0.1]);
  playYaoBuYaoGei240 = this.cue(['240_YaoBuYaoGei', 0.1]);
}

export class LevelQEL30PoWu_AudioMgr_Fenk6998 extends Cues {
  playBG(): void {
    // Does nothing while the music is switched off. If the clip is not found, null is passed on to
    // the level.
    if (this.level.getMusicSwitch()) this.level.playBGByClip(this.player?.getClipByName('10_t_pc_bgm') ?? null);
  }
  playOldBG = () => this.level.playDefaultBG();
  /**
   * Calls `play` directly because it has to loop, which an entry of a cue cannot express.
   */
  playHaiShui = () => this.play('95_Sea_voice', 0, true);
  stopRepeatAudio = () => this.player?.stopRepeatAudio();

  playHaoRe = this.cue('85_AHaoRe');
  playXieXie = this.cue(thanks);
  playHeiSi = this.cue('96_YongYiShi');
  playCaoYiQun = this.cue(thanks, ['97_ZeYangLiang', 1]);
  playChangeCool = this.cue(cold);
  /**
   * The first three clips start together, and the last follows a second after the call.
   */
  playFire = this.cue(fire, laugh, thanks, [hungry, 1]);
  playBomb = this.cue(fire, '100_Explode');
  playHeReShui = this.cue(hungry);
  playMaoYi = this.cue(thanks, laugh, [hungry, 1]);
  playRou = this.cue(thanks, laugh, [cold, 1]);
  playMaoYiAndRou = this.cue(thanks, laugh);
}
