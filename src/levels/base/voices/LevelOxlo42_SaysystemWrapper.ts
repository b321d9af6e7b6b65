import { looseEqual } from '#framework';
import { LevelOxlo42_Saysystem, type SayConfig } from './LevelOxlo42_Saysystem.ts';
import type { SayId, SayRow, SpeakingLevel, SpokenAnswer } from './sayRows.ts';

interface AnsweringLevel extends SpeakingLevel {
  /** What can be found, a table for each scene. */
  _daAnCfg?: readonly Record<string, { soundID?: SayId | null; bubbleText?: string }>[];
  getSayParent?(): unknown;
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

    // whoever still asks the level for its player speaks through this one
    const player = this.getSayParent();
    level.getSayParent = () => player;
    player.callSayFuncByKey = key => (this.getSayArr()[key] ?? (() => this.sayByData(this.getDataById(key))))();
    player.callSayFunc = answer =>
      (this.getSayArr()[answer.getSoundID() ?? ''] ?? (() => this.sayDaAnScri(answer)))(answer);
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
