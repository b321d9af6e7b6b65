import { animate, type Node, type Point, Sprite, stopAnimations, to } from '#engine';
import { LabelUtils, Log } from '#framework';
import { LevelNeftDragonBonesWrapper } from '../../base/scripted/LevelNeftDragonBonesWrapper.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { LevelOxlo42_SaysystemWrapper } from '../../base/voices/LevelOxlo42_SaysystemWrapper.ts';
import type { SayId } from '../../base/voices/sayRows.ts';
import type { PictureEntry } from '../../mixins/nodes/PictureSetters.ts';
import type { AnswerRecord, Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import type { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent as SceneScript } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import { LevelQEL30MoreSZhaoChaV3_ParentFS } from '../scenes/LevelQEL30MoreSZhaoChaV3_ParentFS.ts';

const pointsOf = (record?: AnswerRecord): number => record?.satisfaction || 10;

/** Most office levels: things are dragged onto spots, and somebody has a line for each. A level only adds its records. */
export class LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag extends LevelQEL30MoreSZhaoChaV3_ParentFS {
  declare tempLayer: Node;
  /** A scene that has these shows how pleased its people are: "30/140", and the filled `bar2`. */
  declare ProgressBar?: Node;
  declare satisfaction?: Node;
  declare bar2?: Node;

  readonly DBW = LevelNeftDragonBonesWrapper;
  saySystemWrapper!: LevelOxlo42_SaysystemWrapper;
  JorlSayCfg?: SayConfig;
  isShowRightTips = false;
  isShowBottomFrameStyle = false;
  total = 0;
  #points = 0;

  /** For levels: what can be found or done, by key. */
  answers?: AnswerRecord[] | Answers[0];
  createSayCfg = (): SayConfig => ({ bgSoundName: '', sayCfg: [] });
  createMapOtherImg = (): SceneScript | undefined => undefined;
  /** Pictures for nodes of another name. */
  addEditorImage = (): PictureEntry[] => [];
  /** With empty scenes after the first, that one is never the last, and its script decides the end. */
  createDaAnCfg(): Answers {
    return this.answers ? [Object.fromEntries(Object.entries(this.answers)), {}, {}, {}] : [];
  }

  /** Lines that last as long as their clips, in the default bubble or their own. */
  protected voiced<Line extends object>(
    lines: readonly Line[],
    bubbleOf?: (line: Line, i: number) => Node | undefined,
  ) {
    return lines.map((line, i) => ({ ...line, soundTime: -2, bubble: bubbleOf?.(line, i) }));
  }

  showEditorImage(): void {
    super.showEditorImage();
    this.addEditorImageConfigArr(this.addEditorImage());
  }
  initDataMember(): void {
    super.initDataMember();
    this._daAnCfg = this.createDaAnCfg();
    this.setSceneCount(this._daAnCfg.length);
  }
  initMgr(): void {
    super.initMgr();
    this.JorlSayCfg = this.createSayCfg();
    this.saySystemWrapper = new LevelOxlo42_SaysystemWrapper(this, this.JorlSayCfg);
    this._sayParent = this.saySystemWrapper.getSayParent();
    this.initMapOtherImg();
  }
  initMapOtherImg(): void {
    this.setMapOtherImg(this.createMapOtherImg());
    this.getMapOtherImg()?.setDragParentTemp(this.tempLayer);
  }
  initFinishCb(): void {
    super.initFinishCb();
    this.getMapMgr().recoverMapScaleAndPos();
    this.initProgress();
  }

  protected showAnswer(scene: number, key: string): void {
    if (this.isShowRightTips) this.getDaAnMgr().getDaAnScri(scene, key)!.showTipCircleRight();
    if (this.isShowBottomFrameStyle) this.getDaAnMgr().showBottomFrameStyle(scene, key);
    this.showSayFun(scene, key);
    this.onItemDisabled([key], true, scene);
    this.updateProgress(key);
    this.countAnswer(scene, key);
  }
  /** `over` comes after the answer's line, and at once when it has none. */
  showSayFun(scene: number, key: string, over?: () => void): void {
    const answer = this.getDaAnMgr().getDaAnScri(scene, key)!;
    if (answer.hadSoundID()) this.sayById_3(answer.getSoundID()!, over);
    else over?.();
  }
  setShowRightTips(isShown: boolean): void {
    this.isShowRightTips = isShown;
  }
  setShowBottomFrameStyle(isShown: boolean): void {
    this.isShowBottomFrameStyle = isShown;
  }

  initProgress(scene = 0): void {
    if (!this.ProgressBar) return;
    this.total = this.#records(scene).reduce((sum, record) => sum + pointsOf(record), 0);
    this.#points = 0;
    Log.log('LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag total', this.total);
    if (this.satisfaction) LabelUtils.setString(this.satisfaction, `0/${this.total}`);
  }
  updateProgress(key: string, scene = 0): void {
    if (!this.ProgressBar || !this.satisfaction) return;
    this.#points += pointsOf(this.getOneDaAnCfg(scene, key));
    LabelUtils.setString(this.satisfaction, `${this.#points}/${this.total}`);
    const bar = this.bar2!.getComponent(Sprite)!;
    stopAnimations(bar);
    animate(bar, to(1, { fillRange: this.#points / this.total }));
  }

  #records(scene: number): AnswerRecord[] {
    return Object.values(this._daAnCfg[scene] ?? {});
  }
  /** They can no longer be done. With the last answer the level is won, whatever its script still shows. */
  onItemDisabled(keys: readonly string[], isComplete = false, scene = 0): void {
    for (const key of keys) Object.assign(this.getOneDaAnCfg(scene, key) ?? {}, { isComplete, disabled: true });
    if (this.isAllComplete()) this.decide();
  }
  getItemIsComplete(keys: readonly string[], scene = 0): boolean {
    return keys.length > 0 && keys.every(key => this.getOneDaAnCfg(scene, key)?.isComplete);
  }
  getItemIsDisabled(keys: readonly string[], scene = 0): boolean {
    return keys.length > 0 && keys.every(key => this.getOneDaAnCfg(scene, key)?.disabled);
  }
  getAllItemIsComplete(scene = 0): boolean {
    return this.#records(scene).every(record => record.isComplete);
  }
  isAllComplete(): boolean {
    return this.getAllItemIsComplete();
  }
  getAllItemAmount(scene = 0): number {
    return this.#records(scene).length;
  }
  getItemAmountByCompletType(scene = 0, isComplete = true): number {
    return this.#records(scene).filter(record => !!record.isComplete === isComplete).length;
  }
  /** From 0 to 1. */
  get shareDone(): number {
    return this.getItemAmountByCompletType() / this.getAllItemAmount();
  }
  /** With each answer the one light gives way a little to the other. */
  shiftLight(first: Node, last: Node): void {
    animate(first, to(0.8, { opacity: 255 * (1 - this.shareDone) }));
    animate(last, to(0.8, { opacity: 255 * this.shareDone }));
  }
  /** Lost, when nothing is left to do and yet not all was done. */
  checkFail(force = false, onFail = () => this.showFailView(1)): void {
    if ((force || this.#records(0).every(record => record.disabled)) && !this.isAllComplete()) onFail();
  }

  getSaySystemWrapper(): LevelOxlo42_SaysystemWrapper {
    return this.saySystemWrapper;
  }
  /** Without such a line `over` never comes. */
  sayById(id: SayId, over?: () => void): void {
    this.saySystemWrapper.sayById(id, over);
  }
  /** Answers the line's seconds. */
  sayById_2(id: SayId): number | undefined {
    this.sayById(id);
    return this.getSayTime(id);
  }
  /** `over` always comes. */
  sayById_3(id: SayId, over?: () => void): void {
    this.saySystemWrapper.sayById2(id, over && (() => over()));
  }
  sayAudioOneByOne([first, ...rest]: readonly SayId[], over?: () => void): void {
    if (first === undefined) over?.();
    else this.sayById_3(first, () => this.sayAudioOneByOne(rest, over));
  }
  getSayTime(id: SayId): number | undefined {
    return this.saySystemWrapper ? this.saySystemWrapper.getSafeSoundTimeById(id) : 0;
  }
  stopRepeatAudio(): void {
    this.saySystemWrapper.stopRepeatAudio();
  }

  getDragParentTemp(): Node {
    return this.tempLayer;
  }
  /** Where `node` has to stand to lie on `place`. */
  changeToPos(place: Node, node: Node, apply = true): Point {
    const position = this.getChangeParentStartPos(node.parent!, place);
    if (apply) node.position = position;
    return position;
  }
  getChangeParentStartPos(parent: Node, node: Node): Point {
    return this.convertToNodeAR(node, parent);
  }
}
