/*
 * Builds a ladder up a house of seven sections, of which the lower six each have a gap for two
 * pieces. After the opening line taskMain offers the things of all the floors at once, and a drop
 * on a floor runs #mend, which puts in the piece, lets her speak and climb, and after the second
 * piece moves the whole house down one section. A key below 0 ends in #fall and the fail view, the
 * second piece of the sixth floor in #arrive and the win view. Touch is locked while a piece is
 * being played out, so that the count of pieces on a floor cannot change underway.
 */
import { animate, by, type Node, type Point, Sprite, to } from '#engine';
import { bounce, hide, reveal, swap } from '../../base/feel/changes.ts';
import { Office } from '../../base/picture/Office.ts';
import { played } from '../../base/scripted/LevelPirn_animCtr.ts';
import { WriteLevel_Utils_DragonBones as figures } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { tipsByKey } from '../../mixins/tips/written.ts';
import { type Offer, StoryLevel } from '../StoryLevel.ts';
import { places, sectionHeight, stairHeight } from './places.ts';
import { hints, lines, tips } from './words.ts';

/** A thing, the piece of ladder that it becomes, and the key of its tip: below 0 it is too weak. */
type Step = [item: Node, stair: Node, key: number, held?: Offer['held']];

/** Office 10: on each of six floors two of the neighbours' things mend the ladder, and she gets home. */
export class LevelPirn3_25 extends Office('LevelPirn3_25', StoryLevel, places) {
  protected silentStep = 0.1;
  #slots: Point[] = [];
  #start!: Point;

  lines = lines;
  /**
   * Tips keep their own keys but are numbered by their place in the list: key 21 stands second and
   * gets showIdx 2.
   */
  createTips = () => ({
    ...Object.fromEntries(tips.map(([key, tips], i) => [key, { tips, showIdx: i + 1 }])),
    ...tipsByKey(hints),
  });
  /**
   * From the bottom up; onReady stacks them by this order, the third at 2 × 1034 = 2068.
   */
  get #sections(): Node[] {
    return ['', '_2', '_3', '_4', '_5', '_6', '_7'].map(end => this.memberNode(`level89_map_1${end}`)!);
  }

  onReady(): void {
    super.onReady();
    for (const [i, section] of this.#sections.entries())
      Object.assign(section, { active: true, position: { x: 0, y: sectionHeight * i } });
    this.scheduleOnce(() => this.palyBubble(0).then(() => this.taskMain()), 0.5);
  }

  /**
   * Needs the untouched scene: the two slots are read from the first floor and used for the others
   * too, and her position is where she returns to after each floor.
   */
  taskMain(): void {
    this.#slots = this.scene1.children.map(({ position }) => position);
    this.#start = this.role.position;
    figures.playLoopX(this.role, 'idle');
    for (const [neighbour, ...steps] of this.#floors)
      for (const [item, stair, key, held] of steps)
        this.offer({
          item,
          targets: [stair.parent!, ...(item === this.level89_cosmetic ? [this.nv2Click] : [])],
          layer: this.level_mainLayer,
          held,
          // The cosmetic has two targets: on the girl it frees the hair, on the ladder it is a
          // piece that is too weak.
          dropped: target => {
            bounce(neighbour);
            if (target === this.nv2Click) this.#loosenHair();
            else this.#mend(stair, key);
          },
        });
    const mgr = this.getLevelPirnMgr();
    // Open and shut windows are paired by index, so both names must be found in the same order of
    // floors.
    const open = mgr.getNodeByName('level89_windows_1', this.level_mainLayer);
    for (const [i, shut] of mgr.getNodeByName('level89_windows_2', this.level_mainLayer).entries())
      mgr.click(shut, () => swap(shut, open[i]));
  }

  // biome-ignore format: a thing on a line
  get #floors(): [neighbour: Node, ...Step[]][] {
    const { man1, nv, man2, nv2, granny, dog } = this;
    // its owner's figure shows it; its own picture is only seen in the player's hand
    const lent = (item: Node, stair: Node, key: number, give: (isHeld: boolean) => void): Step => [item, stair, key, isHeld => {
      item.getComponent(Sprite)!.enabled = isHeld;
      give(isHeld);
    }];
    // While the thing is in the player's hand its slots show the display `without`, where −1 is
    // none, and afterwards `within`. The long hair goes from 1 to 0 instead of vanishing.
    const fromSlots = (owner: Node, slots: string[], without = -1, within = 0) => (isHeld: boolean) =>
      figures.changeArrSoltDisplayIndex(owner, slots, isHeld ? without : within);
    const lift = (isHeld: boolean) =>
      isHeld ? figures.interject(man1, 'play', 1, 'idle_2') : figures.playLoopX(man1, 'idle');
    const unpeg = (isHeld: boolean) => {
      this.level89_clothes_2_ok.active = isHeld;
      this.level89_clothes_2.active = !isHeld;
    };
    return [
      [man1,
        [this.level89_mop, this.level89_stairs_4, 21],
        lent(this.barbell, this.level89_stairs_2, 1, lift)],
      [nv,
        [this.level89_water_pipe, this.level89_stairs_6, 22],
        lent(this.level89_foot, this.level89_stairs_5, 2, fromSlots(nv, ['1', '2']))],
      [man2,
        [this.level89_curtain, this.level89_stairs_9, 23],
        lent(this.brush, this.level89_stairs_8, 3, isHeld => figures.playLoopX(man2, isHeld ? 'idle_2' : 'idle'))],
      [nv2,
        [this.box_level89_clothes_drying_pole_2, this.level89_stairs_10, 24],
        lent(this.bianzi, this.level89_stairs_11, -4, fromSlots(nv2, ['bianzi'])),
        [this.level89_cosmetic, this.level89_stairs_17, -5],
        lent(this.toufa, this.level89_stairs_12, 25, fromSlots(nv2, ['toufa_2'], 0, 1))],
      [granny,
        [this.level89_air_conditioner_2, this.level89_stairs_13, 6],
        [this.level89_vine, this.level89_stairs_14, 7]],
      [dog,
        lent(this.level89_line, this.level89_stairs_15, 26, fromSlots(dog, ['shenzi'])),
        [this.level89_clothes_1, this.level89_stairs_16, 8, unpeg]],
    ];
  }

  /**
   * Makes the long hair available in place of the braid. The braid is hidden, so it can no longer
   * be put on the ladder by mistake, and no piece is used up by this step.
   */
  #loosenHair(): void {
    figures.playLoopX(this.nv2, 'idle_2');
    figures.changeSoltDisplayIndex(this.nv2, 'bianzi', -1);
    figures.changeSoltDisplayIndex(this.nv2, 'toufa_2', 1);
    hide(this.bianzi, this.wish);
    this.toufa.active = true;
  }

  async #mend(stair: Node, key: number): Promise<void> {
    const { role } = this;
    const floor = stair.parent!;
    // Counted before the swap below makes the new piece active: 0 for a floor's first piece, 1 for
    // its second.
    const placed = floor.children.filter(({ active }) => active).length;
    if (key < 0) this.decide();
    this.openNoTouch();
    this.playSoundClick();
    // The slot depends on the order of the drops and not on the thing, so the ladder fills from
    // below whichever thing comes first.
    stair.position = this.#slots[placed];
    swap(floor.parent!.child('gaps')!.children[placed], stair);
    // The bubble is raised by as much as she has climbed on this floor: 0 at the first piece, 205
    // at the second.
    this.bubbleN5.y = this.bubbleN1.y + role.y - this.#start.y;
    figures.playLoopX(role, key < 0 ? 'doubt' : 'thanks');
    // Keys are strings in the lines and numbers here. Key 1 has a line, which is waited for; key
    // 21 has none, and its tip is completed at once.
    if (lines.some(line => +line.key === key)) await this.palyBubble(key);
    else this.finishTip(key);
    figures.playLoopX(role, 'play');
    await played(role, by(0.5, { y: stairHeight }));
    // Returns with touch still locked, since the game is over.
    if (key < 0) return this.#fall(stair);
    // The floor is whole. The house sinks by a section while she goes back to her start in the
    // same 0.8 seconds, so the next floor, which was at 1034, arrives at 0 beside her.
    if (placed === 1) {
      await Promise.all([
        ...this.#sections.map(section => played(section, by(0.8, { y: -sectionHeight }))),
        played(role, to(0.8, { position: this.#start })),
      ]);
      if (floor === this.scene6) await this.#arrive();
    }
    figures.playLoopX(role, 'idle');
    this.openNoTouch(false);
  }

  /**
   * Only her fall is waited for; the broken piece needs 0.3 seconds longer and goes on turning
   * while the snowdrift appears.
   */
  async #fall(stair: Node): Promise<void> {
    figures.playLoopX(this.role, 'play_2');
    animate(stair, by(0.8, { y: -1300, angle: 70 }, 'quadIn'));
    await played(this.role, by(0.5, { y: -1300 }));
    reveal(this.snowdrift);
    this.getUIMgr().showFailView();
  }

  /**
   * Runs step by step: she fades out below, then nv3 is brought in, and only after that come the
   * fireworks and the win view.
   */
  async #arrive(): Promise<void> {
    figures.playLoopX(this.role, 'idle');
    await played(this.role, 0.2, to(0.5, { opacity: 0 }));
    await this.getLevelPirnMgr().tweenVolumeUp(this.nv3, 0.5);
    reveal(this.fireworks);
    this.getUIMgr().showWinView(1.5);
  }
}
