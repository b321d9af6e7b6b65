/*
 * Puts a board together from its prefab and runs it until it is won. onLoadNext turns the nodes of
 * the layers into screws, planks and holes held by VeRuvArGame, starts the clock, shows the pieces
 * and then lets touch open. From there a plank that meets KK.wall goes through #fell to checkWin,
 * and the last one leads to nextScene, which shuts the board down and changes the scene a second
 * later. Planks stay static while the pieces appear, and is_refreshCurScene decides whether that
 * happens at once or in turns.
 */
import { make, type Node } from '#engine';
import type { Body } from '#engine/physics';
import { Log } from '#framework';
import type { LevelOxlo_LevelTopicSceneMgr } from '../../base/boards/LevelOxlo_LevelTopicSceneMgr.ts';
import { LevelOxlo42_TimeMgr } from '../../base/clocks/LevelOxlo42_TimeMgr.ts';
import { LevelCCC_BundleMgrWrapper } from '../../base/loading/LevelCCC_BundleMgrWrapper.ts';
import { LOEventName, LOLevelConst } from '../../entry/LevelOutside_Const.ts';
import { LevelOxlo42_Parent_audioMrg } from '../LevelOxlo42_Parent_audioMrg.ts';
import { LevelOxlo42_Parent_BlockComp } from '../pieces/Block.ts';
import { LevelOxlo42_Parent_HoleComp } from '../pieces/Hole.ts';
import type { Nail } from '../pieces/Nail.ts';
import type { NailAimConfig } from '../pieces/NailLiftAim.ts';
import { BoardHelps } from './BoardHelps.ts';
import { LevelOxlo42_Parent_TouchMgr } from './LevelOxlo42_Parent_TouchMgr.ts';
import { LevelOxlo42_Parent_veRuvArGame } from './LevelOxlo42_Parent_veRuvArGame.ts';
import { LevelOxlo42_VeRuvArEventListener } from './LevelOxlo42_VeRuvArEventListener.ts';
import { LVOxlo42_veRuvAr_NailNumberMgr, NumberedNail } from './LVOxlo42_veRuvAr_NailNumberMgr.ts';
import { LVOxlo42_veRuvAr_switchNailNumber } from './LVOxlo42_veRuvAr_switchNailNumber.ts';

export type OlderBoard = LevelOxlo42_Parent_veRuvArGame001;

/**
 * A board without colours or boxes: screws move from hole to hole, and it is won when all planks have fallen onto its
 * "wall". Its prefab has "holeLayer", "BlockLayer" and "nailLayer".
 */
export class LevelOxlo42_Parent_veRuvArGame001 extends BoardHelps {
  /**
   * The helpers get this board while its later fields are still unset, since fields are filled
   * from top to bottom, so their constructors can't count on anything declared below them.
   */
  readonly VeRuvArGame: LevelOxlo42_Parent_veRuvArGame = new LevelOxlo42_Parent_veRuvArGame(this);
  readonly touchMgr: LevelOxlo42_Parent_TouchMgr = new LevelOxlo42_Parent_TouchMgr(this);
  readonly switchNailNumberMgr: LVOxlo42_veRuvAr_NailNumberMgr = new LVOxlo42_veRuvAr_NailNumberMgr(this);
  readonly levelOxlo42_VeRuvArEventListener = new LevelOxlo42_VeRuvArEventListener();
  readonly nailAimConfig: NailAimConfig = {};
  readonly audioMp3NameList = ['6880_BQ', '6881_ZT', '6883_WIN'];
  declare audioMgr: LevelOxlo42_Parent_audioMrg;
  declare LevelOxlo42_TimeMgr: LevelOxlo42_TimeMgr;
  switchNailNumberComp: LVOxlo42_veRuvAr_switchNailNumber | null = null;
  /** A copy that begins anew stands there at once. */
  is_refreshCurScene = false;
  #isWon = false;

  getTouchMgr = () => this.touchMgr;
  getTimeMgr = () => this.LevelOxlo42_TimeMgr;
  createNail(node: Node): Nail {
    return new NumberedNail(this, node);
  }
  setAllBlockRigidBodyType(type: Body['type']): void {
    for (const block of this.VeRuvArGame.blocks) block.getRigidBody()!.type = type;
  }

  sceneShow(chain: LevelOxlo_LevelTopicSceneMgr): void {
    // True when no scene came before this one and it isn't the board that the level started with.
    // #reveal reads the flag, so this has to run before onLoadNext.
    this.is_refreshCurScene = !chain.getPreScene() && this.level.getSceneMgr().startSceneComp !== this;
  }

  onLoadNext(): void {
    const { level, KK } = this;
    Object.assign(level, { VeRuvArGame: this.VeRuvArGame });
    this.VeRuvArGame.initialize();
    this.#makePieces();
    // The planks stand still until begin in #reveal makes them dynamic; otherwise they could start
    // falling while the board is still being shown.
    this.setAllBlockRigidBodyType('static');
    if (KK.wall) level.addScriptV2({ node: KK.wall, onBeginContact: (_, __, { node }) => this.#fell(node) });
    this.LevelOxlo42_TimeMgr = new LevelOxlo42_TimeMgr(this, level.timeLabelNode);
    this.LevelOxlo42_TimeMgr.initMain();
    this.LevelOxlo42_TimeMgr.startTimer();
    this.#reveal();
    this.levelOxlo42_VeRuvArEventListener.initMain(level, this);
    this.#loadExtras();
    this.emit(LOEventName.SetCliclPlateType, LOLevelConst.ClickPlateSkeType.SortNut);
    this.initHighlightLayer();
    // also screws that an earlier board has left in the air
    for (const node of level.find_nodes('nailLiftAim', level.node)) node.x = 9999;
    this.emit(LOEventName.SubLevelID, this.sceneIndex);
    level.autoSetChildrenNodeNameImg(this.node);
  }
  #makePieces(): void {
    const { level, KK, VeRuvArGame: game } = this;
    for (const node of KK.nailLayer.children) game.nailMgr.addNail(this.createNail(node));
    this.switchNailNumberMgr.initialize();
    KK.BlockLayer.walk(node => {
      if (!node.name.includes('block')) return;
      const block = new LevelOxlo42_Parent_BlockComp(level, node);
      // The layer's name becomes the plank's group, and covers in Block compares groups as
      // numbers, so these names must be numeric: a plank in layer "2" can cover a screw whose
      // plank is in "1", but not the other way round.
      block.setGrounpId(node.parent!.name);
      game.blockMgr.addBlock(block);
    });
    game.initBlockIgnoreCollision();
    for (const node of KK.holeLayer.children) {
      node.setSize(60, 60);
      game.holeMgr.addHole(new LevelOxlo42_Parent_HoleComp(level, node));
    }
  }

  #reveal(): void {
    const { nailLayer, BlockLayer } = this.KK;
    const begin = () => {
      this.scheduleOnce(() => this.setAllBlockRigidBodyType('dynamic'), 0.3);
      this.touchMgr.initTouch();
      this.touchMgr.openTouch();
    };
    this.touchMgr.offTouch();
    // Hides the pieces when they are to appear in turns, and shows them when the board begins
    // anew, where the branch below finishes without waiting for any turn.
    for (const node of [...nailLayer.children, ...BlockLayer.children]) node.active = this.is_refreshCurScene;
    nailLayer.active = BlockLayer.active = true;
    if (this.is_refreshCurScene) {
      this.VeRuvArGame.initRelation();
      this.initLock();
      return begin();
    }
    this.inTurns(0.1, [BlockLayer.children.map(node => () => (node.active = true))], () => {
      this.VeRuvArGame.initRelation_delay(begin);
      this.initLock();
    });
  }
  /** The steps of each row follow each other by so many seconds; the rows run side by side. */
  inTurns(seconds: number, rows: (() => void)[][], done: () => void): void {
    // Counts the steps of all rows together, so that done runs once, after the last of them. With
    // rows of 3 and 2 steps and 0.1 seconds, they run at 0, 0.1, 0.2 and at 0, 0.1, and done
    // follows the step at 0.2. Without steps no timer would call done, so it runs at once.
    let left = rows.flat().length;
    if (!left) done();
    for (const row of rows)
      for (const [i, step] of row.entries())
        this.scheduleOnce(() => {
          step();
          if (!--left) done();
        }, i * seconds);
  }

  /** They lie in the bundle of the boards, so that a game without these boards comes without them. */
  #loadExtras(): void {
    const { bundleMgr, bundleName } = this.level.getSubLevelPrefabMgr();
    const bundle = new LevelCCC_BundleMgrWrapper(bundleMgr, bundleName);
    this.audioMgr = new LevelOxlo42_Parent_audioMrg(this, this.audioMp3NameList, bundle);
    bundle.loadExRePrefab('Prefab/LevelOxlo42/veRuvAr/LVOxlo42_veRuvAr_switchNailNumber', prefab => {
      // The prefab arrives later, when this board may already be gone and must not get new
      // children.
      if (!this.isValid) return;
      const node = this.node.addChild(make(prefab.data));
      this.switchNailNumberComp = node.getComponent(LVOxlo42_veRuvAr_switchNailNumber);
      Log.pLog('loadExRePrefab switchNailNumberPath 加载成功');
      this.callInitSwitchNailNumberComp();
      this.level.autoSetChildrenNodeNameImg(node);
    });
  }
  callInitSwitchNailNumberComp(): void {
    const { switchNailNumberComp } = this;
    // This may run before the prefab is there: nothing is set up then, and the level gets null.
    switchNailNumberComp?.initialize(this, this.switchNailNumberMgr);
    Object.assign(this.level, { switchNailNumberComp });
  }
  /** A frame later, when the screw stands in its place. */
  showNailNumberNode(nail: Nail): void {
    const label = this.switchNailNumberMgr.getNailNumNodeByNail(nail);
    if (!label) return;
    this.scheduleOnce(() => {
      this.switchNailNumberMgr.updatePosByNail(label, nail);
      label.active = !!this.switchNailNumberComp?.isShow();
    });
  }

  #fell(node: Node): void {
    const block = node.data.ScriptInstance;
    // The wall reports whatever touches it, so nodes that aren't planks are dropped here, as are
    // contacts that come when the board or the plank is no longer valid.
    if (!this.isValid || !node.isValid || !(block instanceof LevelOxlo42_Parent_BlockComp)) return;
    // The plank is marked and hidden, not destroyed, because checkWin counts it only while its
    // node is valid.
    block.isDestory = true;
    node.active = false;
    this.checkWin();
  }
  checkWin(): void {
    // A contact on a board that isn't the current scene must not win the level.
    if (this.level.getSceneMgr().getCurScene()?.sceneIndex !== this.sceneIndex) return;
    if (this.VeRuvArGame.blocks.every(block => block.isDestory && block.node.isValid)) this.nextScene();
  }
  /** Once: a second call would pass over the next board. */
  nextScene(): void {
    if (this.#isWon) return;
    // Set before anything is emitted, so that a listener which leads back here is turned away.
    this.#isWon = true;
    this.emit(LOEventName.SubLevelGameWin);
    // Touch ends now, a second before the scene changes, so that no tap moves a screw on a board
    // that is already won.
    this.destroyBeforeFn();
    this.level.showRightSpriteAtCenter();
    this.scheduleOnce(() => super.nextScene(), 1);
  }
  destroyBeforeFn(): void {
    this.touchMgr.offTouch();
    this.emit(LOEventName.LevelRequirePause);
    this.destroyEvent();
    super.destroyBeforeFn();
  }
}
