/*
 * Runs lines, role animations and touches around one current saying. sayById looks the line up in
 * StoryPlotCtrl, which hands it back to makeCurrSayingList; that cuts the line before, starts the
 * sound and schedules the bubble. The sound's end or a cut leads to #end, which clears the saying
 * and then calls back. Once isOver is set, no new line starts and steps waiting in later are
 * dropped.
 */
import { clock, type Node } from '#engine';
import { clickSound, LabelUtils, Log, LTouchUtils, qel, SComponent, SpineUtils } from '#framework';
import type { CardFace, Done, DragItem, SayEntry, TouchItem } from './configs.ts';
import { StoryPlotActionUtils } from './StoryPlotActionUtils.ts';
import { StoryPlotBubbleCtrl } from './StoryPlotBubbleCtrl.ts';
import { StoryPlotCtrl } from './StoryPlotCtrl.ts';
import type { StoryPlotLevelBase } from './StoryPlotLevelBase.ts';
import type { StoryPlotSoundCtrl } from './StoryPlotSoundCtrl.ts';

interface Saying {
  info: SayEntry;
  callback?: Done;
  time: number;
}

/** What a game play acts with: sounds, lines, roles, cards, and things to tap and to drag. */
export class StoryPlotActing extends SComponent<StoryPlotLevelBase> {
  declare dd: Nodes<'StoryPlotLevelBase'>;

  /** The run has taken its one exit: nobody begins a line any more, and nothing that waited goes on. */
  isOver = false;
  soundCtrl!: StoryPlotSoundCtrl;
  /**
   * Null between lines. A line said twice gets a new object each time, so late callbacks can tell
   * by identity whether their saying is still the current one.
   */
  #saying: Saying | null = null;

  /** Unless the run is over by then. */
  later(seconds: number, fn: Done): void {
    this.scheduleOnce(() => this.isOver || fn(), seconds);
  }

  showBlockInPutView(): void {
    this.dd.itemBlockNode.active = true;
  }
  /**
   * After the run is over the block stays up, whoever asks to lower it.
   */
  hideBlockInPutView(): void {
    this.dd.itemBlockNode.active = this.isOver;
  }
  showSayBlockView(): void {
    this.dd.sayBlockNode.active = true;
  }
  hideSayBlockView(): void {
    this.dd.sayBlockNode.active = false;
  }

  // Sounds.

  playBgMusic(name: string, delay = 0): void {
    this.soundCtrl.playBgMusic(name, delay);
  }
  stopBgMusic(): void {
    this.soundCtrl.stopBgMusic();
  }
  playSound(line: SayEntry, done: Done): void {
    this.soundCtrl.playSound(line, done);
  }
  stopPreAudioID(): void {
    this.soundCtrl.stopPreAudioID();
  }
  playSoundEffect(name: string): void {
    this.soundCtrl.playSoundEffect(name);
  }
  getAuidoDurationWithName(name?: string | null): number {
    return this.soundCtrl.getAuidoDurationWithName(name);
  }

  // Lines: one at a time, and each runs its callback once, whether it ends, is cut or is replaced.

  sayById(id: string, done?: Done): void {
    StoryPlotCtrl.getInstance().sayById(id, done);
  }
  /**
   * Says the first id and passes the rest on in its callback: ['a', 'b'] says a, then b, and the
   * empty list that is left runs done.
   */
  sayBySayList([id, ...rest]: string[], done?: Done): void {
    if (id === undefined) done?.();
    else this.sayById(id, () => this.sayBySayList(rest, done));
  }
  makeCurrSayingList(info: SayEntry, callback?: Done): void {
    // Such an entry never becomes the current saying, so it doesn't cut the line that is running
    // either.
    if (!info.needShowBubble) return callback?.();
    // the callback of a line that is cut may begin another
    while (this.#saying) this.makeShowBubbleTextFinished();
    // Asked after the cuts, because a callback run by them may have taken the exit.
    if (this.isOver) return;
    const saying = (this.#saying = { info, callback, time: clock.now() });
    // The identity check keeps a sound that ends late from ending the line that has replaced its
    // own.
    this.playSound(info, () => this.#saying === saying && this.#end(saying));
    this.showBubble(info);
  }
  showBubble(line: SayEntry): void {
    const { bubble, bubbleText, delay } = line;
    // The sound has started by now, so a line without text is still heard and ends in the usual
    // way.
    if (!bubbleText) return Log.warn(`StoryPlotActing ${line.id} has no bubble text`);
    // The line is compared again after its delay, so one that was cut meanwhile does not open its
    // bubble over the next.
    if (bubble)
      this.scheduleOnce(() => this.#saying?.info === line && StoryPlotBubbleCtrl.showBubbleText(line, bubble), delay);
  }
  makeShowBubbleTextFinished(): void {
    if (!this.#saying) return;
    StoryPlotBubbleCtrl.cutBubbleText(this.#saying.info);
    this.stopPreAudioID();
    this.#end(this.#saying);
  }
  #end({ info, callback }: Saying): void {
    if (!info.isBreak) this.hideSayBlockView();
    // Cleared before the callback, which may begin another line; clearing afterwards would wipe
    // out that new one.
    this.removeCurrSayingList();
    callback?.();
  }
  getCurrSayingList(): Saying | null {
    return this.#saying;
  }
  removeCurrSayingList(): void {
    this.#saying = null;
  }
  /**
   * True as well when nobody is speaking.
   */
  isCanBreakWithCurrSayingSound(): boolean {
    return this.#saying?.info.isBreak ?? true;
  }

  // Roles.

  getRoleSpineSke(role: Node): Node {
    // The child named ske, else the first child, else the role itself, so a bare skeleton node can
    // also be passed as a role.
    return role.find('ske') ?? role.children[0] ?? role;
  }
  rolePlayLoopAnim(role: Node, loop: string): void {
    SpineUtils.playLoop(this.getRoleSpineSke(role), loop);
  }
  rolePlayOnceAnimNextLoopAnimWithCallback(role: Node, once: string, loop?: string | null, done?: Done): void {
    SpineUtils.playOnce(this.getRoleSpineSke(role), once, () => {
      if (loop) this.rolePlayLoopAnim(role, loop);
      // After the exit the role still falls into its loop, but the step that waited for it does
      // not go on.
      if (!this.isOver) done?.();
    });
  }

  // Cards.

  getSafeValueNodeByParent(parent: Node | null, index: number, otherwise: Node | null = null): Node | null {
    return parent?.children[index] ?? otherwise;
  }
  showOrHideIconLayerItem(shows: boolean, layer: Node, index: number, names?: string[]): void {
    const card = this.getSafeValueNodeByParent(layer, index);
    if (card) this.showOrHideIconItemData(shows, card, names);
  }
  showOrHideIconItemData(shows: boolean, card: Node, names = ['sprIcon', 'labName']): void {
    for (const node of [card, ...names.map(name => card.find(name))]) if (node) node.active = shows;
  }
  fillCard(card: Node, { itemName, itemIcon, bundleName }: CardFace): void {
    if (itemName) LabelUtils.setString(card.find('labName')!, itemName);
    qel.IconMgr.loadStoryPlotIcon(card.find('sprIcon'), bundleName, itemIcon);
  }

  // Things to tap; each works once.

  initTouchItemAll(row: TouchItem): void {
    if (row.iconItem) this.fillCard(row.iconItem, row);
    this.touchClickItemWithSay(row.touchBoxItem, row.successCb);
  }
  touchClickItemWithSay(area: Node | null, done: Done): void {
    this.touchClickItem(area, () => {
      if (this.isCanBreakWithCurrSayingSound()) this.makeShowBubbleTextFinished();
      // The cut above runs the old line's callback at once, and the delay of 0 puts this step
      // behind it. If that callback ended the run, later drops the step. A line with isBreak false
      // is not cut here, yet the step follows.
      this.later(0, done);
    });
  }
  /** Cuts no line. */
  touchClickItem(area: Node | null, done: Done): void {
    if (!area) return Log.error('>>>> 240 没有设置点击节点');
    area.on('touch-end', () => {
      // The listener stays on the node, and this check is what makes a tap count once: with two
      // fingers lifted together, the second finds the area switched off. Activating the area again
      // makes it work again.
      if (!area.active) return;
      area.active = false;
      clickSound();
      done();
    });
  }

  // Things to drag.

  /** After each drop that hits. */
  dragItemTouchCb?(row: DragItem): void;

  getDragItemParent(): Node {
    return this.node.find('ItemTouchLayer') ?? this.node;
  }
  initDragItemAll(card: Node, row: DragItem): void {
    const { targetBoxItem, showNodeArr = [], hideNodeArr = [] } = row;
    this.fillCard(card, row);
    // Without a target the card is filled but cannot be dragged, and checkIsFinishedDrapItem
    // counts it as done.
    if (!targetBoxItem) return;
    LTouchUtils.touchDragItem(card.find('sprIcon')!, targetBoxItem, this.getDragItemParent(), icon => {
      for (const node of showNodeArr) StoryPlotActionUtils.putDownRoleAnimWithScale(node, 0.04, 0.98);
      for (const node of [icon, targetBoxItem, ...hideNodeArr]) node.active = false;
      this.dragItemTouchCb?.(row);
    });
  }
  checkIsFinishedDrapItem(rows: DragItem[]): boolean {
    // A target is switched off by the drop that hits it, so inactive means solved. An empty list
    // is finished.
    return rows.every(row => !row.targetBoxItem?.active);
  }
}
