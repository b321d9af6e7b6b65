/*
 * Plays one treatment, from the list of tools to the way back to the hall. A touch on the list
 * picks a row, drags a copy of it and uses the tool on release. #use then takes it off the list,
 * plays its clips on the leg and waits for the next tool or, for the heels, gives the verdict. The
 * block node is on while a tool works and while the player leaves, and #drop refuses a tool then.
 * #isLeaving breaks off the chain of clips, so no verdict falls once the player is on the way out.
 */
import { copy, type Node, Particles, type Touch, type TouchEvent } from '#engine';
import {
  BasePopup,
  isInBox,
  LabelUtils,
  LTouchUtils,
  nodeMap,
  PlayerPlaceConst,
  qel,
  SceneTransformMgr,
  ScrollView2DUtils,
  SpineUtils,
  Sprite2DUtils,
  TipsUtils,
  tbl,
  ViewInfo,
} from '#framework';
import { cure, heels, type Tool, tools } from './tools.ts';

/** The scene in which 小满's frostbitten foot is treated: four tools, each in its turn. */
export class HomeLegWashing extends BasePopup {
  declare dd: Nodes<'HomeLegWashing'>;

  /**
   * In the same order as the rows, since #pick finds a tool by its row's index. The array is
   * replaced, not changed, as it starts out as the shared tools.
   */
  #unused = tools;
  #held: { tool: Tool; ghost: Node; finger: Touch } | null = null;
  #isLeaving = false;

  onStart(): void {
    this.autoSearchNode();
    const { btnBack, btnTips, scrollview } = this.dd;
    qel.AudioCtrl.playSound('LegWashingHelp');
    // the list itself listens, so whatever lies over it keeps its own touches
    LTouchUtils.beginTouch(scrollview, event => this.#pick(event));
    LTouchUtils.touchMove(scrollview, event => this.#drag(event));
    LTouchUtils.endTouchWithCancel(scrollview, event => this.#drop(event));
    this.#fillList();
    this.#awaitTool();
    this.onClick(btnTips, () =>
      qel.PopupLemb.showView(ViewInfo.StoryTipView, tbl.TipsTable.findById('HomeTipsLegWashing')?.word),
    );
    this.onClick(btnBack, () => this.#leaveThroughHole(0));
    qel.PlayerPlaceMgr.setPlace(PlayerPlaceConst.Place.LegWashing);
  }

  #fillList(): void {
    ScrollView2DUtils.loadContent(this.dd.content, this.#unused, (row, { text, icon }) => {
      const { item, labName } = nodeMap(row);
      LabelUtils.setString(labName, text);
      Sprite2DUtils.setSpriteFrameByBundleInnerRes(item, 'AllView', `HallHouseRes/TextureLegWashing/${icon}`);
    });
  }
  #awaitTool(): void {
    this.dd.block.active = false;
    SpineUtils.playLoop(this.dd.skeLeg, 'daoju_0');
    SpineUtils.playLoop(this.dd.skeHero, 'idle');
    // The wish goes by the healing order, not the list's: with clippers and bath used, oil is
    // next.
    this.#say(cure.find(tool => this.#unused.includes(tool))?.wish);
  }
  #say(words?: string): void {
    this.dd.nodeTalk.active = !!words;
    if (words) LabelUtils.setString(this.dd.labTalk, words);
  }

  #pick({ touch: finger }: TouchEvent): void {
    const rows = this.dd.content.children;
    const index = rows.findIndex(row => isInBox(finger.current, row.worldBox));
    // A touch beside the rows gives index -1 and so no tool.
    const tool = this.#unused[index];
    if (!tool || this.#held) return;
    qel.AudioCtrl.playSound('Click');
    const ghost = this.dd.nodeTouch.addChild(copy(rows[index]));
    nodeMap(ghost).bg.active = false;
    ghost.scale = 1.3;
    ghost.worldPosition = finger.current;
    this.#held = { tool, ghost, finger };
  }
  #drag({ touch }: TouchEvent): void {
    // A second finger, or a touch that picked nothing, ends here.
    if (this.#held?.finger !== touch) return;
    this.#held.ghost.worldPosition = { x: touch.current.x + touch.delta.x, y: touch.current.y + touch.delta.y };
  }
  /** Wherever the finger is lifted, the tool is used. */
  #drop({ touch }: TouchEvent): void {
    if (this.#held?.finger !== touch) return;
    const { tool, ghost } = this.#held;
    this.#held = null;
    ghost.destroy();
    // block is on here if the player began to leave with the tool in hand.
    if (this.dd.block.active) return;
    // Bath before the clippers is turned down and stays in the list; the heels have no needs and
    // pass.
    if (tool.needs.some(other => this.#unused.includes(other))) TipsUtils.showTips('不对不对,罚你跪键盘');
    else this.#use(tool);
  }

  #use(tool: Tool): void {
    const { block, skeHero, skeLeg, skeRole } = this.dd;
    qel.AudioCtrl.playSound('Click');
    if (tool.sound) qel.AudioCtrl.playSound(tool.sound);
    block.active = true;
    this.#say();
    this.#unused = this.#unused.filter(other => other !== tool);
    this.#fillList();
    SpineUtils.playLoop(skeHero, 'work');
    this.#play(tool.moves, () => {
      // The heels are off the list by now, so an empty list means the other three were used; put
      // on first, they leave 3 tools and fail.
      if (tool === heels) return this.#unused.length ? this.#fail() : this.#succeed();
      for (const [slot, index] of Object.entries(tool.leaves)) SpineUtils.changeSoltDisplayIndex(skeLeg, slot, index);
      this.dd.ptDone.getComponent(Particles)!.restart();
      if (tool.needs.length) SpineUtils.playLoop(skeRole, 'eased');
      this.#awaitTool();
    });
  }
  /**
   * Works through the clips by calling itself: oil plays daoju_3, then daoju_4, then done runs.
   * Leaving in between drops the rest and done with it.
   */
  #play([move, ...rest]: string[], done: () => void): void {
    if (this.#isLeaving) return;
    if (move) SpineUtils.playOnce(this.dd.skeLeg, move, () => this.#play(rest, done));
    else done();
  }

  #succeed(): void {
    const { nodeCured, skeHero, skeLeg, skeRole } = this.dd;
    skeLeg.active = false;
    nodeCured.active = true;
    skeRole.position = { x: 10, y: -336 };
    SpineUtils.changeSkinAndPlayLoop(skeRole, 'shod', 'idle2');
    SpineUtils.playLoop(skeHero, 'cheer');
    qel.AudioCtrl.playSound('LegWashingBeautiful');
    this.scheduleOnce(() => {
      qel.Home3Mgr.requireFinishLegWashing();
      this.#leaveThroughHole(1);
    }, 2.5);
  }
  #fail(): void {
    SpineUtils.playLoop(this.dd.skeRole, 'angry');
    SpineUtils.playLoop(this.dd.skeHero, 'sorry');
    this.#play(['daoju_7'], () => {
      qel.AudioCtrl.playSound('LegWashingPain');
      TipsUtils.showTips('处理失败，请重新来过');
      this.dd.block.active = false;
      this.scheduleOnce(() => this.#leave(() => qel.SceneMgr.loadHallScene()), 2);
    });
  }

  #leaveThroughHole(delay: number): void {
    const toHall = () => qel.LoadingMgr.loadResourceToHall(() => qel.SceneMgr.loadHallScene(), false);
    this.#leave(() => SceneTransformMgr.getInstance().loadBlackHoleTransform(toHall, undefined, delay));
  }
  /** The first way out is the only one; nothing happens after it. */
  #leave(go: () => void): void {
    if (this.#isLeaving) return;
    this.#isLeaving = this.dd.block.active = true;
    // Stops the timers of #succeed and #fail, which would otherwise still fire during the way out.
    this.unscheduleAll();
    go();
  }
}
