/*
 * Runs eight deeds, in whatever order the player finds them, each of which sends part of a crowd
 * of women away. The tap on the shoe, the two stretched pulls and the five things to drop all end
 * in #do, which locks touch, plays the deed's hooks around its spoken line, and takes the leavers
 * from the front of #crowd. That list is shuffled once in taskMain, and whoever is last in it
 * becomes the bride. When one woman is left, #do hands over to #marry instead of unlocking touch.
 */
import { animate, by, type Node, Sprite, to } from '#engine';
import { bounce, hide, puffAt, reveal, swap } from '../../base/feel/changes.ts';
import { Office } from '../../base/picture/Office.ts';
import { played } from '../../base/scripted/LevelPirn_animCtr.ts';
import type { SayId } from '../../base/voices/sayRows.ts';
import { WriteLevel_Utils_DragonBones as figures } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { StoryLevel } from '../StoryLevel.ts';
import { brideSpot, couple, places, tiers } from './places.ts';
import { lines, tips } from './words.ts';

/**
 * One step of the story as #do plays it: beforeLine, the line, afterLine, the leaving,
 * afterLeaving.
 */
interface Deed {
  key: number;
  /** How many women leave for what he then says. */
  away: number;
  /**
   * Is not waited for; the line starts right after it.
   */
  beforeLine?(): void;
  /**
   * A promise that it returns is waited for, and holds back the women's leaving.
   */
  afterLine?(): unknown;
  /**
   * Runs when the leavers are hidden and already out of #crowd, but before it is decided whether
   * the bride is found.
   */
  afterLeaving?(): void;
}

/**
 * The woman's node holds her place and its child her size, facing and animation, so she can be
 * turned without moving her.
 */
const figureOf = (woman: Node) => woman.child('nvSke')!;
/**
 * Switches off the picture alone. The node stays active, so an unseen foot can still be touched
 * and pulled.
 */
const paint = (isSeen: boolean, ...nodes: Node[]) => {
  for (const node of nodes) node.getComponent(Sprite)!.enabled = isSeen;
};

/** Office 15: eight deeds remind the groom of eight things about his bride, until one of eighteen veiled women is left. */
export class LevelPirn3_34 extends Office('LevelPirn3_34', StoryLevel, places) {
  /** Those who are still there, in the order in which they will leave. */
  #crowd: Node[] = [];

  lines = lines;
  createTips = () => tipsAndHints(tips);
  onReady(): void {
    super.onReady();
    this.level388_foot_2.height = 10;
    this.level388_mouth_2.width = 1;
    this.#wear({ blower: 0, xie_0: 0 });
    this.scheduleOnce(() => this.taskMain(), 0.5);
  }
  /**
   * The returned promise is the base's own, so #do and #marry can wait for the end of the line.
   */
  palyBubble(key: SayId): Promise<void> {
    this.playSoundRight();
    this.getLevelPirnMgr().NoDrag = true;
    return super.palyBubble(key);
  }

  taskMain(): void {
    const mgr = this.getLevelPirnMgr();
    mgr.click(this.nanClick, () => {
      // Hidden at once, so the shoe cannot be tapped twice; #do also reads this to decide on the
      // shoe's cue.
      hide(this.nanClick);
      this.#do({
        key: 1,
        away: 4,
        beforeLine: () => this.#pose('idle_4', { xie_0: 1, hindFoot: 1, yaling: 1 }),
        afterLine: () => this.#rest(),
      });
    });
    this.#offerLeg();
    for (const [item, deed] of this.#things)
      this.offer({ item, targets: [this.nan], isCalm: true, dropped: () => this.#do(deed) });
    this.#offerBlower();
    // #do cuts the leavers out of this list, so it is made from a copy, and nvBox keeps its
    // children.
    this.#crowd = mgr.arrayRandom([...this.nvBox.children]);
  }

  // biome-ignore format: a moment on a line
  get #things(): [Node, Deed][] {
    // These five send 7 away, the shoe, the leg and the blower 4 + 2 + 4 more: 17 of 18. The sum
    // has to stay one below the size of the crowd, or #marry is not reached.
    const mgr = this.getLevelPirnMgr();
    return [
      [this.level388_weighing_scale, { key: 3, away: 1,
        beforeLine: () => this.#pose('idle_4', { yaling: 2 }),
        afterLine: () => this.#rest() }],
      [this.level388_tape, { key: 4, away: 1,
        beforeLine: () => this.#pose('idle_4', { yaling: 3 }),
        afterLine: () => {
          this.#rest();
          // The first in #crowd is the one who leaves next, as this deed sends away one; she alone
          // gets 'idle_3'.
          this.#poseCrowd('idle_2', 'idle_3');
          return mgr.sleep(1);
        },
        afterLeaving: () => this.#poseCrowd('idle') }],
      [this.level388_garlic, { key: 5, away: 1,
        beforeLine: () => this.#pose('idle_2', { blower: -1 }),
        afterLine: () => this.#pose('idle', { qi: 0, tou_1: 0 }),
        // The blower goes back into his mouth only if its own deed is still to come; that deed
        // hides the tube.
        afterLeaving: () => this.#wear({ qi: -1, tou_1: -1, blower: this.level388_mouth_2.active ? 0 : -1 }) }],
      [this.level388_dumbbel, { key: 6, away: 2,
        beforeLine: () => this.#pose('idle_4', { dou: 0 }),
        // With no afterLine he keeps the dumbbell up until the women are gone.
        afterLeaving: () => this.#pose('idle', { dou: -1 }) }],
      [this.level388_Inflator, { key: 8, away: 2,
        beforeLine: () => this.#pose('pumping'),
        afterLine: () => {
          // 'play' goes on for two seconds before he rests, and the women leave after that.
          this.#pose('play');
          return mgr.sleep(2).then(() => this.#rest());
        } }],
    ];
  }

  #offerLeg(): void {
    const { level388_foot_2: leg, level388_foot_1: foot, level388_Tofu_1: tofu } = this;
    // Either the stretched leg is seen or the figure's own foot, so the slot is emptied while the
    // leg is out.
    const stretch = (isOut: boolean) => {
      paint(isOut, leg, foot);
      this.legCue.active = !isOut;
      this.#wear({ xie_0: isOut ? -1 : 1 });
    };
    this.getLevelPirnMgr().imgDrag({
      sprNode: leg,
      touchNode: foot,
      detectionNode: foot,
      targetNode: tofu,
      isDir: 'h',
      startCb: () => stretch(true),
      failCb: () => {
        // The same resting height as in onReady, so the next pull starts from a short leg again.
        Object.assign(leg, { height: 10, angle: 0 });
        stretch(false);
      },
      successCb: () =>
        this.#do({
          key: 2,
          away: 2,
          beforeLine: () => {
            hide(leg);
            this.#pose('idle_4', { xie_0: 0 });
            puffAt(this.puff, tofu.worldPosition);
            swap(tofu, this.level388_Tofu_2);
          },
          afterLine: () => this.#rest(),
        }),
    });
  }

  #offerBlower(): void {
    const { level388_mouth_2: tube, level388_mouth_1: tip } = this;
    // While the tube is out, the figure's blower is taken away and its head slot shows another
    // display; a failed pull turns both back.
    const blow = (isOut: boolean) => {
      paint(isOut, tube, tip);
      this.blowerCue.active = !isOut;
      this.#wear(isOut ? { tou_1: 2, blower: -1 } : { tou_1: -1, blower: 0 });
    };
    this.getLevelPirnMgr().imgDrag({
      sprNode: tube,
      touchNode: this.level388_mouth_2Click,
      detectionNode: tip,
      targetNode: this.nvBoxClick,
      Facing: { x: 1, y: 0 },
      startCb: () => blow(true),
      failCb: () => {
        Object.assign(tube, { width: 1, angle: 0 });
        blow(false);
      },
      successCb: () =>
        this.#do({
          key: 7,
          away: 4,
          beforeLine: () => this.#crowd.forEach(bounce),
          // The tube stays stretched during the line and is put away after it. Its being hidden is
          // also what the garlic's deed looks at.
          afterLine: () => {
            hide(tube);
            this.#wear({ tou_1: -1 });
          },
        }),
    });
  }

  /**
   * Sets the display of each named slot; −1 empties it.
   */
  #wear(slots: Record<string, number>): void {
    for (const [slot, index] of Object.entries(slots)) figures.changeSoltDisplayIndex(this.nanSke, slot, index);
  }
  #pose(animation: string, slots = {}): void {
    figures.playLoopX(this.nanSke, animation);
    this.#wear(slots);
  }
  /**
   * Also takes away the bell slot's display, which several deeds fill with 1, 2 or 3.
   */
  #rest(): void {
    this.#pose('idle', { yaling: -1 });
  }
  #poseCrowd(animation: string, ofFirst = animation): void {
    for (const [i, woman] of this.#crowd.entries()) figures.playLoopX(figureOf(woman), i ? animation : ofFirst);
  }

  async #do({ key, away, beforeLine, afterLine, afterLeaving }: Deed): Promise<void> {
    this.openNoTouch();
    this.cues.active = false;
    beforeLine?.();
    await this.palyBubble(key);
    await afterLine?.();
    // Cut out before #comeDown, so that those who stay are arranged as if the leavers were gone
    // already, while these still walk off.
    const leaving = this.#crowd.splice(0, away);
    this.#comeDown();
    await Promise.all(leaving.map(woman => this.#sendAway(woman)));
    afterLeaving?.();
    // Touch stays locked and the cues stay hidden from here on.
    if (this.#crowd.length === 1) return this.#marry(this.#crowd[0]);
    this.shoeCue.active = this.nanClick.active;
    this.cues.active = true;
    this.openNoTouch(false);
  }

  /**
   * She goes to the side of the middle on which she stands, and at x = 0 to the left. Her figure
   * is turned that way first, and she is hidden after 700 units.
   */
  async #sendAway(woman: Node): Promise<void> {
    const [figure, way] = [figureOf(woman), woman.x > 0 ? 1 : -1];
    figure.scaleX = way * figure.scaleY;
    figures.playLoopX(figure, 'leave');
    await played(woman, by(1, { x: 700 * way }));
    hide(woman);
  }

  /** Those who are left step down as far as there is room; the fewer they are, the larger they are seen. */
  #comeDown(): void {
    // With 14 left the factor is 1 + 2/14, about 1.14; with 4 it is 1.5, and from 3 on the cap of
    // 1.6 holds.
    const grown = Math.min(1.6, 1 + 2 / this.#crowd.length);
    const taken = tiers.map((): number[] => []);
    // Nodes count y upwards, so the foremost are placed first. Each then still finds room on the
    // tier she has, and nobody has to step back. The copy keeps the order of leaving unsorted.
    for (const woman of [...this.#crowd].sort((a, b) => a.y - b.y)) {
      const figure = figureOf(woman);
      // Searches from the front tier backwards. With a gap of 120 two women must be more than 66
      // apart: one at x = 83 cannot join one at 52, but can join one at 172.
      const tier = tiers.findLastIndex(({ gap }, i) => taken[i].every(x => Math.abs(x - woman.x) > 0.55 * gap));
      const scale = tiers[tier].scale * grown;
      taken[tier].push(woman.x);
      woman.zIndex = tier;
      // The tiers count y downwards from the level's middle, hence the minus and the box's own
      // offset.
      animate(woman, to(0.8, { y: -tiers[tier].y - this.nvBox.y }, 'quadInOut'));
      animate(figure, to(0.8, { scaleX: Math.sign(figure.scaleX) * scale, scaleY: scale }, 'quadInOut'));
    }
  }

  async #marry(bride: Node): Promise<void> {
    const [mgr, figure] = [this.getLevelPirnMgr(), figureOf(bride)];
    await mgr.sleep(0.1);
    // Her step down took 0.8 seconds and #do waited a full second for the leavers, so no animation
    // moves her away from here.
    bride.position = brideSpot;
    Object.assign(figure, { scaleX: -couple.scale, scaleY: couple.scale });
    hide(this.nan, this.gifts);
    // nan2 stands in for only 0.2 seconds under the puff, before the newlywed is revealed.
    this.nan2.active = this.feast.active = true;
    puffAt(this.puff, bride.toWorld({ x: 0, y: 400 }));
    await mgr.sleep(0.2);
    hide(this.nan2);
    reveal(this.newlywed);
    figures.changeSoltDisplayIndex(figure, 'veil', 1);
    figures.playLoopX(figure, 'idle_4');
    await this.palyBubble(9);
    this.getUIMgr().showWinView(0.5);
  }
}
