/*
 * Keeps the running plot's data and answers questions about it. initLevelData takes the configs
 * from the level and has to run first; after that, lines are found by id and answers by scene and
 * key. To say a line, the entry goes to the game play's makeCurrSayingList. Found answers are kept
 * as joined keys in one set, from which the counts of found and remaining ones are worked out anew
 * at each call.
 */
import { Log, qel, Singleton, StdBool } from '#framework';
import type { Answer, AnswerCfg, Done, SayEntry, TipsCfg } from './configs.ts';
import { SceneID, SoundTime } from './StoryPlotConst.ts';
import type { StoryPlotGamePlayBase } from './StoryPlotGamePlayBase.ts';
import type { StoryPlotLevelBase } from './StoryPlotLevelBase.ts';
import { StoryPlotUtils } from './StoryPlotUtils.ts';

/**
 * Seconds for a line whose soundTime is SoundTime.Usual.
 */
const usualSeconds = 2.2;

/** The running plot's tips, lines and answers, and which answers were found. Nothing of it is saved. */
export class StoryPlotCtrl extends Singleton {
  #level: StoryPlotLevelBase | null = null;
  #gamePlay: StoryPlotGamePlayBase | null = null;
  #tips: TipsCfg | null = null;
  #music: string | null = null;
  #lines: SayEntry[] | null = null;
  #answers: AnswerCfg | null = null;
  #found = new Set<string>();
  #scene: number = SceneID.S1;

  /**
   * Clip lengths are read here, once, so the game play must already have its soundCtrl and the
   * clips in it.
   */
  initLevelData(level: StoryPlotLevelBase, gamePlay: StoryPlotGamePlayBase): void {
    const { bgSoundName, defaultBubbleNode, sayCfg } = level.createSayCfg();
    const secondsOf = ({ soundTime, name }: Partial<SayEntry>): number => {
      if (soundTime === SoundTime.OfClip) return gamePlay.getAuidoDurationWithName(name);
      return soundTime === SoundTime.Usual ? usualSeconds : 0;
    };
    this.#level = level;
    this.#gamePlay = gamePlay;
    this.#tips = level.createTipsCfg();
    this.#music = bgSoundName || null;
    // Later parts win: a line may overrule the defaults, but its own soundTime and bubble are
    // replaced by the computed ones. A soundTime of -1 becomes 2.2, and 5 becomes 0.
    this.#lines = sayCfg.map(line => ({
      ...{ id: null, name: null, needShowBubble: true, delay: 0, isBreak: true },
      ...line,
      soundTime: secondsOf(line),
      bubble: line.bubbleNode ?? line.bubble ?? defaultBubbleNode,
    }));
    this.#answers = level.createAnswerCfg();
    this.#found.clear();
  }

  isOpenStroyPlotToOfficeView(): boolean {
    return qel.RemoteMgr.getValueBy3Key('CommonConfig', 'StroyPlotToOffice', 'isOpen') === StdBool.True;
  }

  getTipsConfig(): TipsCfg | null {
    return this.#tips;
  }
  getAllTipsText(): string {
    return StoryPlotUtils.getAllRightTipsText(this.#tips);
  }
  getTipsTextWithAnswer(): string {
    // The level's own list for all scenes goes first; the answers of initLevelData serve when it
    // gives none.
    const answers = this.#level?.getTotalSceneAnswerCfg() ?? this.#answers;
    return this.#level?.isTipsWithCurtainText()
      ? StoryPlotUtils.getAllTipsTextWithAnswerAndCurtain(this.#tips, answers)
      : StoryPlotUtils.getAllTipsTextWithAnswer(this.#tips, answers);
  }

  getBgAudioName(): string | null {
    return this.#music;
  }
  getSayConfig(): SayEntry[] | null {
    return this.#lines;
  }
  getSayDataById(id: string): SayEntry | null {
    return StoryPlotUtils.getDataWithArrayByKey(this.#lines, 'id', id);
  }
  getSoundDuration(line?: SayEntry | null): number {
    return line?.soundTime ?? 0;
  }
  /**
   * An unknown id says nothing and does not run done.
   */
  sayById(id: string, done?: Done): void {
    const line = this.getSayDataById(id);
    if (line) this.#gamePlay!.makeCurrSayingList(line, done);
  }
  sayByAnswerkey(scene: number, key: string, done?: Done): void {
    const id = this.getAnswerSoundIDWithKey(scene, key);
    if (id) this.sayById(id, done);
    else Log.error(`StoryPlotCtrl >>>>>>>> 没有找到答案 ${key} 里的音效ID ${id}`);
  }

  getAnswerConfig(): AnswerCfg | null {
    return this.#answers;
  }
  getAnswerListWithKey(scene: number, key: string): Answer | null {
    if (!this.#answers) Log.error('StoryPlotCtrl >>>>>>>> 没有找到答案数据');
    return this.#answers?.[scene]?.[key] ?? null;
  }
  getAnswerSoundIDWithKey(scene: number, key: string): string | null {
    return this.getAnswerListWithKey(scene, key)?.soundID ?? null;
  }
  /**
   * Scene 0 and key 3 give 0_aKey_3, so equal keys in different scenes stay apart.
   */
  getKeyBySceneID(scene: number, key: string): string {
    return `${scene}_aKey_${key}`;
  }
  isFinishedAnswer(scene: number, key: string): boolean {
    return this.#found.has(this.getKeyBySceneID(scene, key));
  }
  isExistAnswerInCollect(key: string): boolean {
    return this.isFinishedAnswer(this.#scene, key);
  }
  requireFinishedAnswer(scene: number, key: string, done?: Done, onSceneFull?: Done): void {
    if (!this.#answers) return;
    // Recorded before done runs, so done already sees the answer as found. A key that comes twice
    // is counted once, but its callbacks run again.
    this.#found.add(this.getKeyBySceneID(scene, key));
    done?.();
    if (this.checkFinishedOneSceneAllAnswer(scene)) onSceneFull?.();
  }

  getFinishedOneSceneAnswerNum(scene: number): number {
    // The empty key gives the scene's prefix. Its separator keeps scene 1 from counting the
    // answers of scene 11, as 11_aKey_ does not begin with 1_aKey_.
    return [...this.#found].filter(key => key.startsWith(this.getKeyBySceneID(scene, ''))).length;
  }
  /** -1 of a scene that the plot doesn't list; that is never full. */
  getOneSceneAllAnswerNum(scene: number): number {
    const answers = this.#answers?.[scene];
    return answers ? Object.keys(answers).length : -1;
  }
  getOneSceneLeaveAnswerNum(scene: number): number {
    return Math.max(0, this.getOneSceneAllAnswerNum(scene) - this.getFinishedOneSceneAnswerNum(scene));
  }
  checkFinishedOneSceneAllAnswer(scene: number): boolean {
    // An unlisted scene also has 0 left, since max(0, -1 - 0) is 0, so the first test is what
    // keeps it from passing as full. A listed scene without answers is full from the start.
    return this.getOneSceneAllAnswerNum(scene) >= 0 && !this.getOneSceneLeaveAnswerNum(scene);
  }
  /**
   * True while the last answer is still to be found: with six answers, after the fifth.
   */
  isOneSceneLastAnswer(scene: number): boolean {
    return this.getOneSceneLeaveAnswerNum(scene) === 1;
  }

  setCurrSceneID(scene: number): void {
    this.#scene = scene;
  }
  getCurrSceneID(): number {
    return this.#scene;
  }
}
