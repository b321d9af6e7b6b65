import type { Node } from '#engine';
import { Log } from '#framework';
import { LevelOxlo42_SoundMgr } from './LevelOxlo42_SoundMgr.ts';
import { LevelQEL30MoreSZhaoChaV3_SayCfgMgr } from './LevelQEL30MoreSZhaoChaV3_SayCfgMgr.ts';
import {
  LevelQEL30MoreSZhaoChaV3_SayParent_Parent,
  type ScriptedLines,
} from './LevelQEL30MoreSZhaoChaV3_SayParent_Parent.ts';
import type { SayId, SayRow, SpeakingLevel } from './sayRows.ts';

export interface SayConfig {
  /** The clip of the level's own music. */
  bgSoundName?: string;
  defaultBubbleNode?: Node | null;
  sayCfg: SayRow[];
  /** Scripts that stand in for the rows of their ids, except in `sayById`. */
  sayArr?: ScriptedLines;
}

type Over = (() => void) | null;

/** Speaks a level's lines by id: the clip, the text in its bubble, and a callback when its time is over. */
export class LevelOxlo42_Saysystem {
  readonly level: SpeakingLevel;
  readonly #config: SayConfig;
  readonly #rows: LevelQEL30MoreSZhaoChaV3_SayCfgMgr;
  readonly #sounds: LevelOxlo42_SoundMgr;
  #player?: LevelQEL30MoreSZhaoChaV3_SayParent_Parent;
  #lastCallback = () => {};

  constructor(level: SpeakingLevel, config: SayConfig) {
    this.level = level;
    this.#config = config;
    this.#rows = new LevelQEL30MoreSZhaoChaV3_SayCfgMgr(level);
    this.#rows.setDefaultBubble(config.defaultBubbleNode);
    this.#rows.setSayCfg(config.sayCfg);
    this.#sounds = new LevelOxlo42_SoundMgr(level);
    this.#sounds.setBGName(config.bgSoundName);
  }

  /** Answers whether there is such a line; if not, the callback never comes. */
  sayById(id: SayId, over?: Over): boolean {
    const row = this.getDataById(id);
    if (row) this.sayByData(row, over);
    else Log.error('sayByID ==> id 错误，并没有找到对应的数据', id);
    return !!row;
  }
  sayByID(id: SayId, over?: Over): boolean {
    return this.sayById(id, over);
  }
  sayByData(row: SayRow | null, over?: Over): void {
    if (!row) return Log.warn('LevelOxlo42_Saysystem >> sayByData: data is null');
    this.playSound(row, over);
    this.showBubble(row);
  }

  /** The callback doesn't wait for the row's delay. */
  playSound(row: SayRow, over?: Over): void {
    if (row.name) this.#sounds.playByData(row);
    if (!over) return;
    this.#lastCallback = () => over();
    this.level.scheduleOnce(this.#lastCallback, this.getSafeSoundTimeByData(row));
  }
  showBubble(row: SayRow): void {
    const { bubbleText: text, needShowBubble, delay } = row;
    if (!text) return Log.warn('showBubble bubbleText为空或者不存在', row.id);
    const show = () =>
      this.getSayParent()._playWenZi(row.bubbleNode ?? row.bubble, text, this.getSafeSoundTimeByData(row));
    if (needShowBubble) this.level.scheduleOnce(show, delay);
  }

  getDataById(id: SayId | null | undefined): SayRow | null {
    return this.#rows.getDataByID(id);
  }
  getSafeSoundTimeByData({ id, soundTime, name }: SayRow): number {
    return this.#rows.getSafeSoundTime(id, soundTime, name);
  }
  getSafeSoundTimeById(id?: SayId | null): number | undefined {
    const row = id ? this.getDataById(id) : null;
    return row ? this.getSafeSoundTimeByData(row) : undefined;
  }

  playBG(): void {
    this.#sounds.playBG();
  }
  playOldBG(): void {
    this.#sounds.playOldBG();
  }
  stopRepeatAudio(): void {
    this.#sounds.stopRepeatAudio();
  }
  stopCurIdAudio(): void {
    this.#sounds.stopCurIdAudio();
  }
  /** Cuts off the last line's clip and its callback; its bubble runs out its time. */
  stopCurIdAudioAndHideBubble(): void {
    this.stopCurIdAudio();
    this.level.unschedule(this.#lastCallback);
  }

  getConfig(): SayConfig {
    return this.#config;
  }
  getSayArr(): ScriptedLines {
    return (this.#config.sayArr ??= {});
  }
  getSayCfgMgr(): LevelQEL30MoreSZhaoChaV3_SayCfgMgr {
    return this.#rows;
  }
  getSoundMgr(): LevelOxlo42_SoundMgr {
    return this.#sounds;
  }
  getSayParent(): LevelQEL30MoreSZhaoChaV3_SayParent_Parent {
    return (this.#player ??= this.makeSayParent());
  }
  protected makeSayParent(): LevelQEL30MoreSZhaoChaV3_SayParent_Parent {
    return new LevelQEL30MoreSZhaoChaV3_SayParent_Parent(this.level);
  }
}
