/*
 * Derives a plot's three configs from one table of lines. A line's id serves as the key of its
 * tip, its answer and its sound, so the three find each other without a further table.
 */
import type { AnswerCfg, SayCfg, TipsCfg } from './configs.ts';
import { clipOf, type Lines } from './lines.ts';
import { SoundTime } from './StoryPlotConst.ts';
import { StoryPlotLevelBase } from './StoryPlotLevelBase.ts';

/** A plot of one scene, whose tips, answers and sayings all come from its lines. */
export abstract class ScriptedPlot extends StoryPlotLevelBase {
  abstract readonly lines: Lines;
  readonly music: string | null = null;

  get #answers() {
    return Object.entries(this.lines).flatMap(([key, { tip }]) => (tip ? { key, tip } : []));
  }

  createTipsCfg(): TipsCfg {
    return Object.fromEntries(this.#answers.map(({ key, tip }) => [key, { tips: tip }]));
  }
  createAnswerCfg(): AnswerCfg {
    // The single entry is scene 0. A line without a tip can be said but is no answer.
    return [Object.fromEntries(this.#answers.map(({ key }) => [key, { soundID: key, tipsKey: key }]))];
  }
  createSayCfg(): SayCfg {
    // A line with neither role nor clip gets no bubble, and makeCurrSayingList then calls straight
    // back.
    const sayCfg = Object.entries(this.lines).map(([id, { role, text, bubble = `${role}Bubble`, clip }]) =>
      role || clip
        ? {
            id,
            name: clip ?? clipOf(id),
            bubbleText: text,
            soundTime: SoundTime.OfClip,
            bubble: this.node.find(bubble),
          }
        : { id, needShowBubble: false },
    );
    return { bgSoundName: this.music, defaultBubbleNode: this.dd.captionBubble, sayCfg };
  }
}
