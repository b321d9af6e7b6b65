import { looseEqual } from '#framework';
import { LevelOxlo42_Saysystem, type SayConfig } from './LevelOxlo42_Saysystem.ts';
import { LevelQEL30MoreSZhaoChaV3_SayParent_Parent } from './LevelQEL30MoreSZhaoChaV3_SayParent_Parent.ts';
import type { SayId, SayRow, SpeakingLevel, SpokenAnswer } from './sayRows.ts';

interface AnsweringLevel extends SpeakingLevel {
  /** What can be found, a table for each scene. */
  _daAnCfg?: readonly Record<string, { soundID?: SayId | null; bubbleText?: string }>[];
}

/** Whoever still asks the level for its player speaks through the say system. */
class Player extends LevelQEL30MoreSZhaoChaV3_SayParent_Parent {
  readonly #voices: LevelOxlo42_SaysystemWrapper;

  constructor(voices: LevelOxlo42_SaysystemWrapper) {
    super(voices.level);
    this.#voices = voices;
  }
  callSayFuncByKey(key: SayId): void {
    const voices = this.#voices;
    (voices.getSayArr()[key] ?? (() => voices.sayByData(voices.getDataById(key))))();
  }
  callSayFunc(answer: SpokenAnswer): void {
    const voices = this.#voices;
    (voices.getSayArr()[answer.getSoundID() ?? ''] ?? (() => voices.sayDaAnScri(answer)))(answer);
  }
}

/** The voices of a level in which things are found: its lines get their texts from the answers, and answers speak. */
export class LevelOxlo42_SaysystemWrapper extends LevelOxlo42_Saysystem {
  constructor(level: AnsweringLevel, config: SayConfig) {
    super(level, config);
    const answers = (level._daAnCfg ?? []).flatMap(scene => Object.values(scene));
    for (const row of config.sayCfg) {
      const answer = answers.find(({ soundID }) => row.id != null && looseEqual(soundID, row.id));
      row.bubbleText = answer?.bubbleText || row.bubbleText || level.getOtherBubbleText?.(row.id ?? '');
      row.bubbleNode = row.bubble ?? row.bubbleNode ?? level.bubble;
    }
  }
  protected makeSayParent(): Player {
    return new Player(this);
  }

  /** With the answer's own text and time, which the row keeps. */
  sayDaAnScri(answer: SpokenAnswer): void {
    const row = this.getDataById(answer.getSoundID()) ?? {};
    this.sayByData(Object.assign(row, { bubbleText: answer.getBubbleText(), soundTime: answer.getSoundTime() }));
  }
  /** The callback always comes, and hears whether there was such a line. */
  sayById2(id: SayId, over?: (wasSpoken: boolean) => void): void {
    if (!this.sayById(id, over && (() => over(true)))) over?.(false);
  }
  /** With some of its fields changed, this once. */
  sayById3(id: SayId, over?: (() => void) | null, overrides?: SayRow | null): void {
    const row = this.getDataById(id);
    if (row) this.sayByData({ ...row, ...overrides }, over);
  }

  recoverOldBGAndStopAudio(): void {
    this.playOldBG();
    this.stopRepeatAudio();
    this.stopCurIdAudio();
  }
}
