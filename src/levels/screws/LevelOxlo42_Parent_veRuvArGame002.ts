/*
 * Runs one screw board from loading to victory. Loading turns the prefab's nodes into planks,
 * holes, boxes and screws and hands them to VeRuvArGame, which keeps the relations, while touchMgr
 * decides what taps do. Colours are dealt next, and taps open once the box prefab is there and the
 * level is ready. From then on, landed screws send full boxes away, new boxes come from the colour
 * queue, and planks fall against the wall. Each of these endings leads to `checkWin`.
 */
import { type AssetTypes, copy, Layout, type Node, type Point } from '#engine';
import type { Collider } from '#engine/physics';
import { Adapt2DUtils } from '#framework';
import { LevelOxlo_LevelTopicSceneBase } from '../base/boards/LevelOxlo_LevelTopicSceneBase.ts';
import { LevelOxlo42_TimeMgr } from '../base/clocks/LevelOxlo42_TimeMgr.ts';
import { LOEventName } from '../entry/LevelOutside_Const.ts';
import { MiniGameConst } from '../entry/MiniGameConst.ts';
import { Subscriptions } from '../mixins/Subscriptions.ts';
import { type ItemBox, LevelOxlo422_LSXC_ItemBox } from './boxes/LevelOxlo422_LSXC_ItemBox.ts';
import { LevelOxlo422_LSXC_ColorAimBlock } from './colours/LevelOxlo422_LSXC_ColorAimBlock.ts';
import { LevelOxlo422_LSXC_colorCtrl } from './colours/LevelOxlo422_LSXC_colorCtrl.ts';
import {
  colorable,
  fadeTo,
  LevelOxlo422_LSXC_ColorRenderBlock,
  LevelOxlo422_LSXC_ColorRenderItemBox,
  LevelOxlo422_LSXC_ColorRenderNail,
} from './colours/renders.ts';
import { LevelOxlo42_LSXC_veRuvArGame } from './LevelOxlo42_LSXC_veRuvArGame.ts';
import { LevelOxlo42_Parent_audioMrg } from './LevelOxlo42_Parent_audioMrg.ts';
import { LevelOxlo422_LSXC_TouchMgr } from './LevelOxlo422_LSXC_TouchMgr.ts';
import { layerWindow, spareRow } from './measures.ts';
import { type Block, LevelOxlo42_Parent_BlockComp } from './pieces/Block.ts';
import { type Hole, LevelOxlo42_Parent_HoleComp } from './pieces/Hole.ts';
import { LevelOxlo42_Parent_NailComp, type Nail } from './pieces/Nail.ts';
import type { NailAimConfig } from './pieces/NailLiftAim.ts';
import type { ScrewLevel } from './pieces/Piece.ts';

/** A screw board: it makes pieces of its nodes, brings boxes and holes, and is won when planks and boxes are gone. */
export class LevelOxlo42_Parent_veRuvArGame002 extends Subscriptions(LevelOxlo_LevelTopicSceneBase) {
  declare KK: Nodes<'LevelOxlo42_Parent_veRuvArGame002'>;
  declare level: ScrewLevel;
  readonly nailAimConfig: NailAimConfig = { moveLiftTime: 0.3, moveLiftTime_up: 0.15, moveToByHoleTime: 0.2 };
  readonly VeRuvArGame = new LevelOxlo42_LSXC_veRuvArGame(this);
  /**
   * Must come after `VeRuvArGame`, which its constructor reads from the board.
   */
  readonly touchMgr = new LevelOxlo422_LSXC_TouchMgr(this);
  declare colorCtrl: LevelOxlo422_LSXC_colorCtrl;
  declare audioMgr: LevelOxlo42_Parent_audioMrg;
  declare LSXC_4086_boxAim: AssetTypes['prefab'];
  lastRevemoItemBox: ItemBox | null = null;
  isWon = false;
  #timeMgr?: LevelOxlo42_TimeMgr;

  /** The places whose boxes are locked at first. */
  initLoBoxList(): number[] {
    return [2, 3];
  }
  getLayerConfig(): typeof layerWindow {
    return layerWindow;
  }
  getTimeMgr(): LevelOxlo42_TimeMgr | undefined {
    return this.#timeMgr;
  }
  getColliderWorldPoints(collider: Collider): Point[] {
    return collider.worldOutlines[0];
  }
  createNail(node: Node): Nail {
    return new LevelOxlo42_Parent_NailComp(this, node);
  }

  /**
   * The order matters: planks must exist before `initRelation` puts screws into their holes, and
   * the screws before `initBlockIgnoreCollision` gives them their plank's layer. The start is
   * scheduled for later, when all of this is done.
   */
  onLoadNext(): void {
    const { level, VeRuvArGame: game, KK } = this;
    Adapt2DUtils.adaptSpecialNodeUseMaxScaleToFullToScreen(KK.bench);
    this.colorCtrl = new LevelOxlo422_LSXC_colorCtrl(level);
    level.VeRuvArGame = game;
    level.openPhysics();
    this.initBlock();
    for (const node of KK.top_holeLayer.children) game.topHoleMgr.addHole(new LevelOxlo42_Parent_HoleComp(level, node));
    this.initItemBox();
    KK.wall.on('contact-begin', (_, __, { node }: Collider) => this.#fell(node));
    this.#timeMgr = new LevelOxlo42_TimeMgr(this, level.timeLabelNode);
    this.#timeMgr.forbiddenTimeMgr();
    this.initAudio();
    game.initRelation();
    game.initBlockIgnoreCollision();
    level.autoSetChildrenNodeNameImg(this.node);
    this.handleNailLiftAim();
    this.initAdBtnEvent();
    // the board's own sky covers it
    level.level_background!.active = false;
    this.scheduleOnce(() => this.startGame());
  }
  initBlock(): void {
    for (const layer of this.KK.BlockLayer.children)
      for (const node of layer.children) {
        const block = new LevelOxlo42_Parent_BlockComp(this.level, node);
        // The layer's name is its index, which later picks the colour in `layerColorList`.
        block.setGrounpId(layer.name);
        this.VeRuvArGame.blockMgr.addBlock(block);
      }
  }
  initItemBox(): void {
    for (const [place, node] of this.KK.boxLayer.children.entries()) {
      const box = new LevelOxlo422_LSXC_ItemBox(this, node);
      box.KK.lock.active = this.initLoBoxList().includes(place);
      // An open box stands in its place from the start and needs no slide. Screws are sent only to
      // boxes that have finished arriving.
      if (!box.isLock()) box.aim.markoveToViewFinish();
      this.VeRuvArGame.itemBoxMgr.addItemBox(box);
    }
  }
  /** What an earlier board has left goes: its colours, and screws that were in the air. */
  handleNailLiftAim(): void {
    const { level } = this;
    for (const node of level.find_nodes('nailLiftAim', level.layer)) if (node !== level.nailLiftAim) node.destroy();
    // Goes through a copy, as destroying a component may change the list.
    for (const component of [...level.nailLiftAim.components]) component.destroy();
    level.nailLiftAimColorComp = colorable(this, level.nailLiftAim, LevelOxlo422_LSXC_ColorRenderNail);
  }
  initAudio(): void {
    this.audioMgr = new LevelOxlo42_Parent_audioMrg(this, ['7552_click', '7553_push', '7554_fly']);
  }
  initAdBtnEvent(): void {
    const { topHoleMgr, blocks } = this.VeRuvArGame;
    // Questions are answered through the callback that comes with the event. Here `true` means
    // that the row is full now, so no further hole can be added.
    this.eventOn(LOEventName.LevelAddHole, answer => answer(this.pushTopHole()));
    this.eventOn(LOEventName.LevelRemoveBlock, this.openRemoveBlock);
    this.eventOn(LOEventName.LevelClearTopHole, this.moveAllTopHoleToHide);
    this.eventOn(LOEventName.LevelCanAddHole, answer => answer(!this.#isRowFull));
    this.eventOn(LOEventName.LevelCanRemoveBlock, answer => answer(blocks.length > 0));
    this.eventOn(LOEventName.LevelCanClearTopHole, answer => answer(topHoleMgr.nails.length > 0));
  }

  startGame(): void {
    this.#timeMgr!.startTimer();
    this.initColorInfo();
    this.updateShowLayer();
    this.level.getBundleMgr().loadExRePrefab('Prefab/LevelOxlo422/LSXC_Prefab/LSXC_4086_boxAim', prefab =>
      this.level.pushOnReadyFn(() => {
        // The board may be gone by the time the prefab and the level are ready.
        if (!this.isValid) return;
        this.LSXC_4086_boxAim = prefab;
        this.beginPlay();
      }),
    );
  }
  /** Taps begin when the boxes have their colours. */
  protected beginPlay(): void {
    // Locked boxes take no colour from the queue. Unlocking one replaces it with a new box, which
    // gets its colour then.
    for (const box of this.VeRuvArGame.boxes) if (!box.isLock()) this.createItemBoxColor(box);
    this.touchMgr.initTouch();
    this.touchMgr.openTouch();
  }
  protected deal(): void {
    this.colorCtrl.initData();
  }
  initColorInfo(): void {
    const { nails, blocks } = this.VeRuvArGame;
    // The counts are set before `deal`, so that dealing can use them.
    const colors = Object.assign(this.colorCtrl, { allNailCount: nails.length, allLayerCount: blocks.length });
    // Colours can only be handed out below once the deal has filled the lists.
    this.deal();
    for (const { node, groupId } of blocks)
      colorable(this, node, LevelOxlo422_LSXC_ColorRenderBlock).setColor(colors.layerColorList[Number(groupId)]);
    // the deal begins at the top, the list of screws at the bottom
    for (const [i, color] of colors.nailList.toReversed().entries())
      colorable(this, nails[i].node, LevelOxlo422_LSXC_ColorRenderNail).setColor(color);
  }

  /** Of the layers that still have screws, the topmost are lit and the next are shadows. */
  updateShowLayer(): void {
    const { topLayerCount, middleCount } = this.getLayerConfig();
    const { blocks } = this.VeRuvArGame;
    // A Set keeps the order of insertion and planks are listed from the bottom, so the reversed
    // list starts at the top. Say layers 0 to 3 have screws, with two lit and one shadowed: 3 and
    // 2 are lit, 1 is a shadow and 0 is left as it is.
    const held = new Set(blocks.filter(block => block.nailMgr.getNailList().length).map(({ node }) => node.parent!));
    for (const [depth, layer] of [...held]
      .reverse()
      .slice(0, topLayerCount + middleCount)
      .entries()) {
      const show = LevelOxlo422_LSXC_ColorAimBlock[depth < topLayerCount ? 'showPlank' : 'hidePlank'];
      for (const block of blocks) if (block.node.parent === layer) show(block);
      layer.active = true;
    }
  }

  createItemBoxColor(box: ItemBox): void {
    // On an empty queue the box simply gets no colour.
    const color = this.colorCtrl.boxList.shift();
    if (color !== undefined) colorable(this, box.node, LevelOxlo422_LSXC_ColorRenderItemBox).setColor(color);
  }
  /** The next of the queue takes the box's place in the list at once; what is answered slides it in. */
  #replace(box: ItemBox, arrived: () => void): () => void {
    const { itemBoxMgr } = this.VeRuvArGame;
    // The index is kept so that the new box takes over the same place in the list.
    const index = itemBoxMgr.removeItemBox(box)!;
    // With the queue empty nothing follows, and the caller gets `arrived` itself to run in place
    // of the slide.
    if (!this.colorCtrl.boxList.length) return arrived;
    const next = new LevelOxlo422_LSXC_ItemBox(this, this.#copy(this.KK.itemBoxPrefab, 'itemBox', this.KK.boxLayer));
    // Read while the old box still stands here; both callers start its leaving only after this
    // method has returned.
    const { position } = box.node;
    this.createItemBoxColor(next);
    itemBoxMgr.inserItemBox(next, index);
    return () => next.aim.moveTo(position, arrived);
  }
  removeItemBox(box: ItemBox, replaced: () => void): void {
    const { worldPosition } = box.node;
    // Remembered because `checkWin` holds back while this box is still moving; the second callback
    // below asks again.
    this.lastRevemoItemBox = box;
    // `#replace` runs right now, and only the slide waits half a second. Meanwhile the new box is
    // listed but can't take screws yet.
    this.scheduleOnce(
      this.#replace(box, () => replaced()),
      0.5,
    );
    box.aim.removeSelfAim(
      () => this.#tellProgress(worldPosition),
      () => this.checkWin(),
    );
  }
  unLockBox(box: ItemBox, done: () => void): void {
    // A box that has already been replaced is ignored, so unlocking it twice doesn't use up a
    // second colour. `done` isn't called in that case.
    if (this.VeRuvArGame.boxes.includes(box)) box.aim.lockAim(this.#replace(box, done));
  }
  handleLevelUnLockBoxRevive(done: () => void): void {
    const locked = this.VeRuvArGame.boxes.find(box => box.isLock());
    // Opens the first locked box. Without one, `done` still runs, so the revive can go on.
    if (locked) this.unLockBox(locked, done);
    else done();
  }

  get #isRowFull(): boolean {
    return this.VeRuvArGame.topHoleMgr.getHoleList().length >= spareRow.atMost;
  }
  /** Answers whether the row is full afterwards. */
  pushTopHole(): boolean {
    if (this.#isRowFull) return true;
    const { top_holeLayer } = this.KK;
    const { topHoleMgr } = this.VeRuvArGame;
    topHoleMgr.addHole(this.#makeHole(top_holeLayer));
    // Gives the new hole its place in the row before the caller gets its answer.
    top_holeLayer.getComponent(Layout)!.updateLayout();
    return this.#isRowFull;
  }
  pushHideHole(): Hole {
    // There is no limit here: each hidden screw gets a hole of its own.
    const hole = this.#makeHole(this.KK.hide_holeLayer);
    this.VeRuvArGame.topHideHoleMgr.addHole(hole);
    return hole;
  }
  #makeHole(parent: Node): Hole {
    return new LevelOxlo42_Parent_HoleComp(this.level, this.#copy(this.KK.holePrefab, 'hole', parent));
  }
  #copy(template: Node, name: string, parent: Node): Node {
    return parent.addChild(Object.assign(copy(template), { name, active: true }));
  }
  /** A screw that is still on its way into the row stays there. */
  moveAllTopHoleToHide(): void {
    for (const hole of this.VeRuvArGame.topHoleMgr.getHoleList()) {
      const nail = hole.getNail();
      if (!nail || nail.isUnderWay) continue;
      // Empties the row's hole first; otherwise the screw would belong to two holes, and the row
      // would still count as full.
      hole.deleteNail();
      // Without a box the screw stays listed and movable, so it can be sent on when a box of its
      // colour arrives.
      this.touchMgr.moveNailToHole(nail, undefined, this.pushHideHole());
    }
  }
  handleLevelClearTopHoleBoxRevive(): void {
    this.moveAllTopHoleToHide();
  }

  openRemoveBlock(): void {
    this.touchMgr.openTouchRemoveBlock();
    this.emit(LOEventName.LevelForceHideTopBar);
  }
  /** Its screws fly out of sight; the last three of a colour stay where they are. */
  removeBlock(block: Block, done?: () => void): void {
    const { VeRuvArGame: game, touchMgr } = this;
    this.emit(MiniGameConst.Event.SlotBrokenGlassFinish);
    block.KK.holeLayer.active = false;
    for (const picture of block.pictures) fadeTo(picture, picture.color, 0);
    // Taken off the list before its screws go, so that it no longer covers other screws and
    // winning doesn't wait for it.
    game.blockMgr.removeBlock(block);
    // Goes through a copy, because both branches take the screw off the plank's own list.
    for (const nail of [...block.nailMgr.getNailList()])
      if (game.nails.filter(({ color }) => color === nail.color).length <= 3) this.#leaveBehind(nail);
      else touchMgr.moveNailToHole(nail, undefined, this.pushHideHole());
    // by then it has faded, and its screws have flown
    this.scheduleOnce(() => {
      block.node.destroy();
      this.#tellProgress();
      this.updateShowLayer();
      // The broken plank may have been the last thing in the way of winning.
      this.checkWin();
      done?.();
    }, 0.35);
  }
  #leaveBehind(nail: Nail): void {
    // Hangs on the layer and not on the plank, so hole and screw outlive the plank when it is
    // destroyed.
    const hole = this.#makeHole(nail.block.node.parent!);
    hole.node.children[0].active = false;
    // Placed by the screw while that still sits on its plank; only then is the screw freed and
    // moved over.
    hole.setPosByNail(nail);
    this.VeRuvArGame.removeNail(nail);
    this.touchMgr.setNailPosFn(nail, hole);
  }

  #tellProgress(box?: Point): void {
    this.emit(LOEventName.LevelFinishNailRemove, this.VeRuvArGame.nails.length, this.colorCtrl.allNailCount, box);
  }
  #fell(node: Node): void {
    const block = node.data.ScriptInstance;
    // Other things that touch the wall are ignored.
    if (!(block instanceof LevelOxlo42_Parent_BlockComp)) return;
    // The plank stays listed, so this mark is what `checkWin` goes by.
    block.isDestory = true;
    node.active = false;
    this.checkWin();
  }
  checkWin(): void {
    const { boxes, blocks } = this.VeRuvArGame;
    // Does nothing after a win, while the last box is still leaving, or when another scene is
    // current.
    if (this.isWon || this.lastRevemoItemBox?.isMoveing() || this.sceneMgr.getCurScene() !== this) return;
    // Boxes that are still locked don't stand in the way of a win, but an open one does, even if
    // it is empty.
    if (boxes.every(box => box.isLock()) && blocks.every(block => block.isDestory)) this.nextScene();
  }
  nextScene(): void {
    // Set before the event goes out, so that a `checkWin` called from a listener can't win a
    // second time.
    this.isWon = true;
    this.emit(LOEventName.SubLevelGameWin);
    this.destroyBeforeFn();
    this.level.showRightSpriteAtCenter();
    super.nextScene(0.8);
  }
  destroyBeforeFn(): void {
    // Sent before the board's own subscriptions are dropped in the next step.
    this.emit(LOEventName.LevelRequirePause);
    this.destroyEvent();
    super.destroyBeforeFn();
  }
}
