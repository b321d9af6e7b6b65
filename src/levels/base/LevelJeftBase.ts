import { assets, Node, type Point, Sprite } from '#engine';
import { ArrayUtils, ComUtils, Log, NodeUtils, nodeMap, PhysicalSwitch } from '#framework';
import { LOEventName } from '../entry/LevelOutside_Const.ts';
import { Tilts } from '../mixins/gestures/Tilts.ts';
import { highestZ } from '../mixins/nodes/highestZ.ts';
import { type PictureEntry, PictureSetters } from '../mixins/nodes/PictureSetters.ts';
import { Subscriptions } from '../mixins/Subscriptions.ts';
import { LevelVosk1DynamicTips } from '../mixins/tips/LevelVosk1DynamicTips.ts';
import { WriteLevel_L_P_TIP } from '../mixins/tips/WriteLevel_L_P_TIP.ts';
import { WriteLevel, WriteLevel_1 } from '../mixins/WriteLevel.ts';
import { Level } from './Level.ts';

export const centre: Readonly<Point> = { x: 0, y: 0 };

const Playable = WriteLevel_1(WriteLevel(Tilts(PictureSetters(Subscriptions(Level)))));

/**
 * What all puzzle levels share. At load the nodes under "level_mainLayer" become members and all pictures of the level
 * are asked for; when those have come it is ready.
 */
export class LevelJeftBase extends LevelVosk1DynamicTips(WriteLevel_L_P_TIP(Playable)) {
  declare level_mainLayer: Node;
  level_background: Node | null = null;
  /** What is shown when the level is ready. */
  imageList: PictureEntry[] = [];
  /** From the beginning of `onReady`. */
  onReady_state = false;
  /** Seconds from the winning move to the panel. */
  _winDt = 0;
  #waiting: (() => void)[] = [];
  #isFinished = false;
  #hasResult = false;
  #blockNode: Node | null = null;

  /** For families: here they add to `imageList`, subscribe, hear that all pictures have answered, and begin. */
  showEditorImage(): void {}
  addEventListener(): void {}
  onTextureReady(): void {}
  init_onReady(): void {}

  onLoad(): void {
    this.initGame();
    this.setDynamicTipsTopBarType();
  }
  initGame(): void {
    this._initData_();
    this._initNode_();
    this.initCommonLevelAbout();
    this.initEditorImage();
    this.showEditorImage();
    this.addEventListener();
    this.initGameJ_LevelVosk1DynamicTips();
  }
  _initData_(): void {
    this.#isFinished = false;
  }
  _initNode_(): void {
    this.level_mainLayer = NodeUtils.seekC(this.node, 'level_mainLayer')!;
    this.bindNodes();
  }
  /** Of two nodes with one name the later wins. None takes the place of a member that is something else. */
  bindNodes(): void {
    for (const [name, node] of Object.entries(nodeMap<string>(this.level_mainLayer))) {
      const member: unknown = Reflect.get(this, name) ?? node;
      if (name === 'node' || !(member instanceof Node)) Log.error(`LevelJeftBase a node can't be called "${name}"`);
      else if (name) Reflect.set(this, name, node);
    }
  }
  initCommonLevelAbout(): void {
    if (!this.resUtils[this.className]) return Log.error('LevelJeftBase resUtils has no row for', this.className);
    const urls = Object.values(this.resUtils[this.className]);
    let coming = urls.length;
    for (const url of urls) this.setNetWorkFrameTexture(url, () => !--coming && this.isValid && this.onTextureReady());
  }
  initEditorImage(): void {
    this.imageList = [];
  }
  initDefaultBg(): void {
    this.level_background = NodeUtils.seekC(this.node, 'level_background');
    this.setNetWorkTexture2D(this.resUtils.commentImage.mainbg, this.level_background);
  }
  /** The physical world runs as long as the level lives. */
  initPhysicalWorld(): void {
    ComUtils.touch(this.node, PhysicalSwitch);
  }

  onReady(): void {
    this.callOnReadyCb();
    this.displayImage(this.className, this.imageList);
    this.init_onReady();
    this.emitNext();
  }
  /** At once if the level is ready. */
  pushOnReadyFn(fn: () => void): void {
    if (this.onReady_state) fn();
    else this.#waiting.push(fn);
  }
  protected callOnReadyCb(): void {
    this.onReady_state = true;
    for (const fn of this.#waiting.splice(0)) fn();
  }

  setGameFinish(isFinished: boolean): void {
    Log.log('LevelJeftBase setGameFinish ', isFinished);
    this.#isFinished = isFinished;
  }
  isGameFinish(): boolean {
    return this.#isFinished;
  }
  /**
   * For the deciding move, won or lost: true only the first time. From then on the clock stands and the way back waits,
   * however long the picture lasts that leads to the result.
   */
  decide(): boolean {
    if (this.isGameFinish()) return false;
    this.setGameFinish(true);
    this.emit(LOEventName.TopBarShowBlockInput);
    return true;
  }
  /** Tells the result after so many seconds, with hands off until then. The first of a play is its only one. */
  protected conclude(delay: number, tell = () => {}): boolean {
    if (this.#hasResult) return false;
    this.#hasResult = true;
    this.decide();
    this.showBlockNode();
    this.scheduleOnce(tell, delay);
    this.hideBlockNode(delay);
    return true;
  }
  /** As a level does that plays outside the host. */
  showWinView(delay?: number | null): void {
    this.conclude(delay ?? this._winDt, () => this.winOverEvent(0));
  }
  showFailView(delay = 3.5): void {
    this.conclude(delay, () => this.emit(LOEventName.LevelGameFail));
  }
  /** In place of the blocker before. */
  showBlockNode(): void {
    this.close_BlockInput();
    this.add_BlockInput(this.level_mainLayer).zIndex = highestZ;
  }
  hideBlockNode(delay = 0): void {
    this.scheduleOnce(() => this.close_BlockInput(), delay);
  }

  get resUtils_allKey(): string[] {
    return Object.keys(this.resUtils[this.className] ?? {});
  }
  getResUrlByName(key: string): string | undefined {
    return this.resUtils[this.className]?.[key];
  }
  addEditorImageConfig(entry: PictureEntry): void {
    this.imageList.push(entry);
  }
  addEditorImageConfigArr(entries: readonly PictureEntry[]): void {
    this.imageList.push(...entries);
  }
  autoAddResUtilsNameToImageList(excluded: readonly (string | number)[] = []): void {
    for (const key of this.resUtils_allKey.filter(key => !ArrayUtils.isInside(excluded, key)))
      if (this.memberNode(key)) this.imageList.push(key);
      else Log.warn('LevelJeftBase autoAddResUtilsNameToImageList 找不到key对应的节点 = ', key);
  }
  /** For every node of that name. */
  setRepeatImage(key: string): void {
    this.setAllSameNameImage(this.className, key, this.level_mainLayer);
    ArrayUtils.removeVal(this.imageList, key);
  }
  setRepeatImageFixSizeAndScale(key: string, keepsSize = false, keepsScale = false): void {
    this.level_mainLayer.walk(node => {
      if (node.name !== key) return;
      if (keepsSize) NodeUtils.setNodeSizeAndSizeChangeProhibited(node, node.width, node.height);
      if (keepsScale) NodeUtils.setNodeScaleFixed(node, node.scale);
    });
    this.setRepeatImage(key);
  }
  setSpriteFrameByResUtilsName(node: Node | null, key: string): void {
    if (!node || !key) Log.error(`LevelJeftBase setSpriteFrameByResUtilsName ${node ? 'name' : 'node'} == null`);
    else this.displayNetWorkSpriteImageWithUrl(this.getResUrlByName(key) ?? '', node);
  }

  showErrorSpriteAtCenter(position = centre): void {
    this.showErrorSprite(position);
  }
  showRightSpriteAtCenter(position = centre): void {
    this.showRightSprite(position);
  }
  /** A tick that stays. */
  showRightSpriteByWPosFullTime(world = centre): void {
    assets.load('resources/levels/rightSprite', 'frame', (_, frame) => {
      if (!frame) return Log.error('LevelJeftBase prefab == null');
      if (!this.isValid) return;
      this.level_mainLayer.addChild(new Node('rightSprite')).addComponent(Sprite, { frame }).node.worldPosition = world;
    });
  }
  showLoseAndReplace(delay = 1): void {
    this.loseOver(delay);
    Log.warn('LevelJeftBase 失败重玩');
    this.scheduleOnce(() => this.replayLevel(), delay);
  }
  showWinAndRight(delay = 1, position = centre): void {
    this.winOverEvent(delay, position);
  }

  setBlockNodeAuto(node: Node): void {
    this.#blockNode = node;
    node.active = false;
  }
  showBlockNodeAuto(isShown: boolean): void {
    if (this.#blockNode) this.#blockNode.active = isShown;
  }

  playEffect(name: string): void {
    this.audioManager.Instance.playEffectWX(name);
  }
  playSoundRight(): void {
    this.playEffect('soundRight');
  }
  playSoundCoolDown(): void {
    this.playEffect('soundCoolDown');
  }
  playSoundClick(): void {
    this.playEffect('click');
  }
}
