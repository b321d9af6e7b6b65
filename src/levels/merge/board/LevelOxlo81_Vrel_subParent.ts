import { make, type Node, stopAnimations } from '#engine';
import { LevelOxlo_mixins_ResetLevelMethod } from '../../base/boards/LevelOxlo_mixins_ResetLevelMethod.ts';
import { LevelOxloBaseWrapper } from '../../base/LevelOxloBaseWrapper.ts';
import { ParticleSystemPool } from '../../base/tools/ParticleSystemPool.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import { LOAdConst, LOEventName, LOLevelConst } from '../../entry/LevelOutside_Const.ts';
import { stride } from '../ComposeNumberSingleton.ts';
import { LevelOxlo81_Vrel_GuideInit } from '../guide/LevelOxlo81_Vrel_GuideInit.ts';
import { LevelOxlo81_Vrel_TipsInit } from '../guide/LevelOxlo81_Vrel_TipsInit.ts';
import { LevelOxlo81_Vrel_SuperFaPaiMgr } from '../panels/LevelOxlo81_Vrel_SuperFaPaiMgr.ts';
import { LVOxlo81_96_curLv_jinduItem } from '../panels/LVOxlo81_96_curLv_jinduItem.ts';
import { LVOxlo81_96_superFaPaiBtn } from '../panels/LVOxlo81_96_superFaPaiBtn.ts';
import { type BoardRecord, slotsOf } from '../rules/record.ts';
import { emptyBoard, firstBoard, type Slot } from '../rules/slots.ts';
import type { LevelOxlo81_Vrel_GridItem } from '../slots/LevelOxlo81_Vrel_GridItem.ts';
import type { LevelOxlo81_103 } from '../stages/LevelOxlo81_103.ts';
import { LevelOxlo81_Vrel_WaiWeiEvent } from '../stages/LevelOxlo81_Vrel_WaiWeiEvent.ts';
import { GameEvent } from './events.ts';
import { gridPlistPath, mergeGameImage, prefabs } from './files.ts';
import { LevelOxlo81_Vrel_Game } from './LevelOxlo81_Vrel_Game.ts';
import { LevelOxlo81_Vrel_TouchMgr } from './LevelOxlo81_Vrel_TouchMgr.ts';

/** The buttons, and what the tutorial and the tips lie in. */
export type Controls = Record<'mergeBtn' | 'faPaiBtn' | 'newPlayer' | 'sdl_game_hand' | 'nodeMiddle', Node>;

/** How a board begins: as the player left it, with the cards of the tutorial, or empty and with a free deal. */
type Beginning = 'restored' | 'first' | 'dealt';

const Base = LevelOxlo_mixins_ResetLevelMethod(WithNodes('LevelOxlo81_Vrel_subParent', LevelOxloBaseWrapper));

/** One stage of the number-merge game, with buttons and targets of its own. */
export class LevelOxlo81_Vrel_subParent extends Base {
  static resUtils = mergeGameImage;

  /** These are there once it is built. */
  declare game: LevelOxlo81_Vrel_Game;
  declare tipsInitMgr: LevelOxlo81_Vrel_TipsInit;
  declare superFaPaiData: LevelOxlo81_Vrel_SuperFaPaiMgr;
  /** What the tutorial shows as the stage's goal. */
  declare goalNode: Node;
  lvTargetList = [5, 6, 7, 9, 10];
  #isStarted = false;
  /** Its files and its pictures. */
  #coming = 2;

  get container(): LevelOxlo81_103 {
    return this.MainLevel as LevelOxlo81_103;
  }
  get controls(): Controls {
    return this;
  }
  get isPlaying(): boolean {
    return this.#isStarted && !this.gameOver;
  }
  /** The number that ends the stage. */
  get manjiLvNum(): number {
    return this.lvTargetList.at(-1)!;
  }
  /** The first stage deals no hidden cards. */
  get randomSendDarkCard(): number {
    return this.manjiLvNum === 10 ? 0 : 0.6;
  }

  initGame(): void {
    super.initGame();
    for (const path of Object.values(prefabs)) this.getBundleMgr().loadExRePrefab(path);
    this.getBundleMgr().loadExReSpriteAtlas(gridPlistPath);
  }
  LevelOxloBaseWrapper_allLoadFinishCb(): void {
    if (!--this.#coming) this.loadFinish();
  }
  init_onReady(): void {
    this.emit(LOEventName.SetTopBarBottomType, LOLevelConst.TopBarBottomType.Empty);
    if (!--this.#coming) this.loadFinish();
  }
  /** One of the board's prefabs, with the pictures that its nodes are called after. */
  instantiate(path: string, parent: Node): Node {
    const node = parent.addChild(make(this.getAssetsCacheMgr().getAsset(path)!.data));
    this.autoSetChildrenNodeNameImg(node);
    return node;
  }

  loadFinish(): void {
    const [slots, beginning] = this.#initMoveItemData();
    const game = (this.game = new LevelOxlo81_Vrel_Game(this, slots));
    this.tipsInitMgr = new LevelOxlo81_Vrel_TipsInit(this);
    this.superFaPaiData = new LevelOxlo81_Vrel_SuperFaPaiMgr(this);
    new LevelOxlo81_Vrel_WaiWeiEvent(this);
    this.initGameEle();
    game.touchMgr = this.createTouchMgr();
    game.touchMgr.initTouch();

    const bursts = new ParticleSystemPool(this.synthesis);
    this.eventOn(GameEvent.RemoveOldFastListNodeAnimationAllFinish, slot =>
      bursts.show(this.signLayer, this.moveItemLayer.toWorld(game.gridOf(slot).getPosByIndex(1))),
    );
    this.eventOn(GameEvent.PlayGridUpgradleAnimAllFinish, this.#checkWin);
    this.container.sceneMgr.pushTweenShowFinish(() => this.#startPlay(beginning));
  }
  #initMoveItemData(): [Slot[], Beginning] {
    const { lvTargetList: next, levelDataMgr } = this.container;
    const record = next ? null : levelDataMgr.dunskGuanData;
    this.lvTargetList = next ?? this.getStartTargets(record);
    if (record?.gridStateList.length && `${record.lvTargetList}` === `${this.lvTargetList}`)
      return [slotsOf(record), 'restored'];
    if (!next && this.manjiLvNum === 10) return [firstBoard(), 'first'];
    levelDataMgr.setCurLevelID(this.lvTargetList[0]);
    return [emptyBoard(this.lvTargetList[0]), 'dealt'];
  }
  /** Of the first board of a visit. A stored board with other targets is that of a stage which is over. */
  protected getStartTargets(record: BoardRecord | null): number[] {
    return record?.gridStateList.length ? record.lvTargetList : this.lvTargetList;
  }
  protected createTouchMgr(): LevelOxlo81_Vrel_TouchMgr {
    return new LevelOxlo81_Vrel_TouchMgr(this, this.game);
  }
  /** What lies around the slots. */
  protected initGameEle(): void {
    const goal = this.instantiate(prefabs.goal, this.lvStateNodeLayer);
    const card = goal.getComponentInChildren(LVOxlo81_96_curLv_jinduItem)!;
    card.setLv(this, this.manjiLvNum);
    this.goalNode = card.node;
    this.instantiate(prefabs.superFaPai, this.ownButtons).getComponent(LVOxlo81_96_superFaPaiBtn)!.initialize(this);
  }

  #startPlay(beginning: Beginning): void {
    this.#isStarted = true;
    this.container.lvTargetList = null;
    if (beginning === 'dealt') this.game.touchMgr.faPaiFn(this.lvTargetList[0], 1);
    if (beginning === 'first') this.startGuide();
    this.emit(GameEvent.StartGuideAfter);
    this.game.touchMgr.updateFaPaiCanClickState();
    if (beginning !== 'restored') return;
    // it may have been left in the middle of a merge
    this.checkUnlockNewGrid();
    this.#checkWin();
  }
  protected startGuide(): void {
    new LevelOxlo81_Vrel_GuideInit(this).start();
  }

  checkUnlockNewGrid(): void {
    this.game.checkUnlockNewGrid();
  }
  askForSlot({ lock }: LevelOxlo81_Vrel_GridItem): void {
    const adLoc = LOAdConst.LocType.GameKestraCardslot;
    this.showVideoToGetSomething({ type: 'userCallback', adLoc, userCallback: () => lock.open() });
  }

  #checkWin(): void {
    if (this.isPlaying && this.game.curMaxLv === this.manjiLvNum) this.requirePlayNextLevel();
  }
  requirePlayNextLevel(): void {
    this.playTargets(this.lvTargetList.map(target => target + stride));
    this.showRightSprite({ x: 0, y: 0 });
  }
  /** A fresh board slides in. */
  protected playTargets(targets: number[]): void {
    this.container.lvTargetList = targets;
    this.emit(GameEvent.FinishLvTargetList, this.lvTargetList, targets);
    this.replayLevel();
  }
  /** It is about to slide out: it takes no more orders, and its buttons say so. */
  retire(): void {
    this.gameOver = true;
    // the rest of a merge would be told to the next board
    stopAnimations(this.node);
    this.game.touchMgr.updateFaPaiCanClickState();
    this.destroyEvent();
  }
}
