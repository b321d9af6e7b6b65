/*
 * Offers ten things one after another, each to be given to one of two princes, and plays a scene
 * for right and wrong choices alike. After the prologue taskMain queues the things, #advance
 * brings up the next, and a drop calls #give, which plays the step's act, the figures' reaction
 * and the line before it advances again. A step is the thing's number, negative if the side was
 * wrong, and the same number is the key of its line. Mistakes do not stop play, but after any of
 * them the level is lost before the tenth thing appears; without one, the tenth decides.
 */
import { animate, by, type Node, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { LabelUtils } from '#framework';
import { hide, puffAt, reveal, swap } from '../../base/feel/changes.ts';
import { Office } from '../../base/picture/Office.ts';
import { played } from '../../base/scripted/LevelPirn_animCtr.ts';
import type { SayId } from '../../base/voices/sayRows.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { PirnanimMgr } from '../LevelPirnAnimationMgr.ts';
import { StoryLevel } from '../StoryLevel.ts';
import { cradled, places } from './places.ts';
import { hint, later, lines, tips } from './words.ts';

/** What the false prince's moves and his hand are called, by his idle loop: in all his robes, and without. */
const manners = {
  idle2: { toss: 'reng2', reach: 'shenshou2', laugh: 'xiao2', preen: 'deyi2', hand: 'dj-2' },
  idle: { toss: 'reng1', reach: 'shenshou', laugh: 'xiao', preen: 'deyi', hand: 'dj-1' },
};
/** The next thing waits until these lines are over. */
const heardOut = ['8', '10', '-5', '-7', '-9'];

/** Office 22: ten things go to the false prince on the left or the true one on the right, and the truth comes out. */
export class LevelPirn3_44 extends Office('LevelPirn3_44', StoryLevel, places) {
  /**
   * Both the name of his idle loop and the key into manners; step 5 done right changes it to
   * 'idle' for the rest of the level.
   */
  taiziFangpi: keyof typeof manners = 'idle2';
  gameOver = false;
  /** The keys whose tip was completed or hinted. */
  readonly _tipList: SayId[] = [];
  /**
   * Things not yet offered. The one on offer has already left the queue, so a length of 1 while
   * the ninth is given means that the tenth is still to come.
   */
  #queue: Node[] = [];

  lines = lines;
  createTips = () => ({ ...tipsAndHints(tips), '-111': { tips: hint } });

  palyBubble(key: SayId): Promise<void> {
    this.playSoundRight();
    const over = super.palyBubble(key);
    // Each mistake also records the hint that they share, after its own key: '-4', then '-111'.
    if (`${key}`.includes('-')) this.setFinishList('-111');
    return over;
  }
  finishTip(key: SayId): void {
    if (this.dynamicTipsData![key]) this._tipList.push(key);
    super.finishTip(key);
  }
  /** All of them, or whether a key is among them. */
  getTipList(key: SayId = 999999): SayId[] | boolean {
    // Keys are compared as strings, so one that was pushed as a number would not be found.
    return key === 999999 ? this._tipList : this._tipList.includes(`${key}`);
  }

  onReady(): void {
    super.onReady();
    this.setimgList({ level414_thing_8: ['level414_thing_8_1', 'hoard'], level414_thing_9: ['parrot'] });
    this.scheduleOnce(() => this.#prologue(), 0.5);
  }

  async #prologue(): Promise<void> {
    await this.palyBubble('0');
    // Each baby passes x = 0 on its way to the other's place, one arc raised by 130 and the other
    // lowered by 40, so that they do not meet in the middle.
    const carry = (baby: Node, { x, y }: typeof cradled.trueBaby, arc: number) =>
      animate(baby, to(0.45, { x: 0, y: y + arc }, 'quadOut'), to(0.45, { x, y }, 'quadIn'));
    carry(this.trueBaby, cradled.falseBaby, 130);
    carry(this.falseBaby, cradled.trueBaby, -40);
    await PirnanimMgr.playOnce(this.huanghou, 'huan');
    // The maps change inside the transition, and taskMain waits for its end, so nothing is offered
    // before the second map is there.
    await this.getLevelPirnMgr().transitionAnim(this.transition, 0.8, 0.65, () => {
      this.level414_map_1.active = false;
      this.level414_map_2.active = this.transitionLabel.active = true;
      LabelUtils.setStringOneByOne(this.transitionLabel, later);
    });
    this.taskMain();
  }

  taskMain(): void {
    this.#queue = [...this.items.children];
    for (const [i, item] of this.#queue.entries())
      this.offer({
        item,
        targets: [this.left, this.right],
        // Even indices belong on the left. The third thing has index 2: on the left it gives 3, on
        // the right −3.
        dropped: target => this.#give(target === (i % 2 ? this.right : this.left) ? i + 1 : -i - 1),
      });
    this.#advance();
  }

  #advance(): void {
    // Only the tenth is left and a mistake is on the list, so the outcome is settled.
    if (this.#queue.length === 1 && this.getTaskList(false).length) return void this.#lose();
    const thing = this.#queue.shift();
    // Reached when the tenth was given to the right side, since a wrong tenth goes to #lose from
    // #give.
    if (!thing) return void this.#win();
    // taken on its way up, it would fly back to where it was caught
    thing.data._isDrag = false;
    thing.active = true;
    // The thing can be dragged once it has come to rest at −300.
    animate(thing, to(0.18, { y: -300 }), () => (thing.data._isDrag = true));
  }

  /** By the thing's number, which is below 0 on the wrong side. */
  async #give(step: number): Promise<void> {
    // once anything went wrong, the tenth thing is never offered
    if (this.#queue.length < 2 && (step < 0 || this.getTaskList(false).length)) this.decide();
    // #lose plays the line '-10' itself, so the rest of this method would play it twice.
    if (step === -10) return this.#lose();
    // Steps without an act, such as 10 or −1, go straight on.
    await this.#acts[step]?.();
    this.#react(step);
    const line = this.palyBubble(`${step}`);
    // For other steps the next thing comes up while the line is still being spoken.
    if (heardOut.includes(`${step}`)) await line;
    this.#advance();
  }

  /** What happens before a step's line. */
  get #acts(): Record<number, (() => unknown) | undefined> {
    const { taizi, pingmin, pingmin2, guancai, bubbleN3, level414_thing_8_1: gold } = this;
    // Shows the prop in the scene and puts its counterpart into the slot of the true prince's
    // figure.
    const provide = (prop: Node, held: string) => {
      reveal(prop);
      PirnanimMgr.changeSlot(pingmin, 'nr-1', held);
    };
    return {
      1: () => this.#slideIn(this.level414_chair),
      2: () => provide(this.level414_food, 'nr-2'),
      3: () => reveal(this.level414_painting_1),
      4: () => provide(this.level414_stone_mill, 'nr-3'),
      5: async () => {
        this.scheduleOnce(() => puffAt(this.puff, taizi.toWorld({ x: 0, y: 130 })), 0.6);
        await PirnanimMgr.create(taizi).playOnce('fangpi').playLoop('idle').start();
        // Set when the chain has been waited for, so #react already picks the moves without robes
        // for this same step.
        this.taiziFangpi = 'idle';
      },
      6: () => reveal(this.level414_pennant),
      7: () => this.#slideIn(this.feizi),
      8: () => {
        reveal(gold);
        this.scheduleOnce(() => hide(gold), 0.4);
        this.scheduleOnce(() => reveal(this.hoard), 1.6);
        // Is not waited for: the gold, the hoard and the line go on beside this move.
        PirnanimMgr.create(taizi).playOnce(this.#manner.reach).playLoop(this.taiziFangpi).start();
      },
      9: () => this.#toss('dj-3').then(() => reveal(this.parrot)),
      '-2': () => this.#toss('dj-6'),
      '-4': () => this.#toss('dj-5'),
      '-5': () => {
        swap(pingmin, pingmin2);
        bubbleN3.position = { x: 137.25, y: -409.527 };
      },
      '-6': () => this.#toss('dj-4'),
      '-7': () => {
        // Either of the two may be the one on view, depending on whether step 5 went wrong before.
        hide(pingmin, pingmin2);
        guancai.active = true;
        PirnanimMgr.playOnce(guancai, 'gai');
        bubbleN3.position = { x: 132.641, y: -86.87 };
      },
      '-8': () => this.#toss('dj-1'),
    };
  }

  /** Only after the step's act, so that no move is cut short whose end is waited for. */
  #react(step: number): void {
    const [taizi, pingmin] = [this.taizi, this.pingmin].map(node => node.getComponent(TrackSkeleton)!);
    // The true prince rests in 'idle2' once step 2 was done right. That step has to be named as
    // well, because its line, which comes after this, has not yet been played.
    const resting = this.FinishList(2) || step === 2 ? 'idle2' : 'idle';
    if ([1, 3, 5, 7].includes(step)) taizi.interject(this.#manner.preen, this.taiziFangpi);
    if ([2, 4, 6, 10].includes(step)) pingmin.interject('cheer', resting);
    if ([8, -1, -3, -9].includes(step)) pingmin.interject('alarm', resting);
  }

  get #manner() {
    return manners[this.taiziFangpi];
  }
  /**
   * Starts 600 to the left of its place and ends exactly on it, so the node has to stand at its
   * final x beforehand.
   */
  #slideIn(node: Node): Promise<void> {
    Object.assign(node, { x: node.x - 600, active: true });
    return played(node, by(0.2, { x: 600 }));
  }
  /** A chain that begins with something in the false prince's hand. */
  #holding(attachment: string) {
    // The hand is looked up when this runs, so it fits the robes he wears at that moment.
    const take = () => PirnanimMgr.changeSlot(this.taizi, this.#manner.hand, attachment);
    return PirnanimMgr.create(this.taizi).call(() => this.scheduleOnce(take, 0.01));
  }
  /**
   * He is mirrored for the length of the throw and turned back after it; callers that wait for
   * this see him facing as before.
   */
  async #toss(attachment: string): Promise<void> {
    this.taiziClick.scaleX = -1;
    await this.#holding(attachment).playOnce(this.#manner.toss).playLoop(this.taiziFangpi).start();
    this.taiziClick.scaleX = 1;
  }

  /**
   * Reached by a wrong tenth thing or, after an earlier mistake, in place of offering it. The fail
   * view waits for the last line.
   */
  async #lose(): Promise<void> {
    this.gameOver = true;
    this.#holding('dj-2').playLoop(this.#manner.laugh).start();
    PirnanimMgr.playLoop(this.pingmin, 'alarm');
    await this.palyBubble('-10');
    this.getUIMgr().showFailView(1);
  }

  async #win(): Promise<void> {
    const { level414_map_3: hall, pingminClick } = this;
    hall.active = true;
    hide(this.feizi, this.level414_chair, this.level414_food, this.level414_painting_1);
    hide(this.level414_pennant, this.level414_stone_mill, this.hoard, this.parrot);
    // The hall and the true prince move together; the figures are exchanged for the final group
    // only when both have arrived.
    await Promise.all([played(hall, to(0.5, { x: 0 })), played(pingminClick, to(0.5, { x: -195 }))]);
    hide(this.taiziClick, pingminClick, this.offering);
    reveal(this['3739_dajia']);
    this.getUIMgr().showWinView(2);
  }
}
