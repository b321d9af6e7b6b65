/*
 * Lets the player spend stacks of money on disguising a rich home, then sends a man in to judge
 * it. Each drop is turned into an answer, and its item leaves the map of things not yet changed,
 * which also serves as the record of what can still be lost. Paying for the door ends the
 * spending, whatever is left. From there spoken lines and animations lead on to the verdict: he
 * flees if all is done, or else cashes in what remains.
 */
import { animate, by, copy, type Node, set, to } from '#engine';
import { SpineUtils } from '#framework';
import { bounce, dissolve, hide, puffAt, swap } from '../../base/feel/changes.ts';
import { putDown } from '../../base/feel/holding.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelVosk2_25 } from './LevelVosk2_25.ts';

/**
 * Spots 0 to 8 are their own answers, 9 to 11 all mean the room, and 12 means the door.
 */
const [roomAnswer, doorAnswer] = [9, 10];
/** A spot's index is its answer, but the room itself has several. */
const answerOf = (spot: number): number => (spot === 12 ? doorAnswer : Math.min(spot, roomAnswer));
/** Her fur coat: its collar, its body and its sleeves. */
const coatSlots = ['woman_st_02', 'coat', 'coatArmFar', 'coatForeFar', 'coatArmNear', 'coatForeNear'];
/**
 * Closed at the start and shown once the light has given way to the hole in the roof.
 */
const waterSlots = ['shui_s_01', 'shui_s_02', 'shui_s_03', 'woman_bq'];

/** What shows her wealth, and how it is disguised. */
interface Item {
  /**
   * Also marks where the money appears when the man cashes the item in.
   */
  node: Node;
  /**
   * Runs when the player pays, and for a fixed item also when the man takes its worth.
   */
  change: () => void;
  /** It can't be carried off: the man leaves it as her money would have. */
  isFixed?: boolean;
}

export class LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk416 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelVosk2_25> {
  protected _forbiddenSceneIDs = [SceneID.S1, SceneID.S2, SceneID.S3];
  /**
   * A copy of the list, since a stack that is being dragged leaves moneyLayer and would be missing
   * from its children.
   */
  readonly #stacks = [...this.level.moneyLayer.children];
  /** Those not yet changed, by their answers. */
  readonly #items = new Map(this.#listItems().entries());

  onMade(): void {
    super.onMade();
    this.level.getMSceneMgr().setChangeSceneDt(1.5);
  }

  initScene1(): void {
    const { level } = this;
    for (const slot of waterSlots) SpineUtils.closeSlot(level.ske_3730_woman, slot);
    // Dragging is bound only after both opening lines have been spoken.
    level.sayAudioOneByOne(['0', '1'], () => {
      level.moneyLayer.opacity = 255;
      bounce(level.moneyLayer);
      for (const stack of this.#stacks)
        this.touchDragArr3({
          tNode: stack,
          tBoxNode: stack.children[0],
          crashNodeArr: level.boxLayer.children,
          ignoreHideCrashNode: true,
          // The spot's place among its siblings decides the answer, so the order of boxLayer's
          // children must match answerOf.
          successCb: (_, __, spot) => this.#spend(stack, answerOf(spot.siblingIndex)),
        });
    });
  }

  /**
   * An item's position is its answer number: she is 0, the room 9 and the door 10, as the
   * constants expect.
   */
  #listItems(): Item[] {
    const { level: the } = this;
    const swapped = (node: Node, poor: Node): Item => ({ node, change: () => swap(node, poor) });
    return [
      {
        node: the.ske_3730_woman_parent,
        change: () => {
          for (const slot of coatSlots) SpineUtils.closeSlot(the.ske_3730_woman, slot);
        },
        isFixed: true,
      },
      swapped(the.sofa1, the.bed1),
      swapped(the.car, the.tyre),
      {
        node: the.fish1,
        // Behind the fish lies one more spot for the room, which is opened only while the room is
        // still unpaid.
        change: () => {
          swap(the.fish1, the.scrapiron);
          the.boxWall.active = this.#items.has(roomAnswer);
        },
      },
      { node: the.ske_3732_man_parent, change: () => swap(the.ske_3732_man, the.mouse) },
      swapped(the.food1, the.food2),
      { ...swapped(the.kitchen1, the.kitchen2), isFixed: true },
      swapped(the.tree, the.rubbish),
      {
        node: the.light,
        change: () => {
          swap(the.light, the.roofHole);
          for (const slot of waterSlots) SpineUtils.changeSlot(the.ske_3730_woman, slot, 0);
        },
      },
      { node: the.bj2, change: () => dissolve(the.bj2, the.bj3), isFixed: true },
      { node: the.ske_3733_Doors_parent, change: () => this.#openDoor() },
    ];
  }

  #spend(stack: Node, answer: number): void {
    const { level } = this;
    const item = this.#items.get(answer);
    // another finger was quicker, in the same frame
    if (!item || !this.#items.has(doorAnswer)) return this.moveToPreLayer(stack);
    // Removed before the change runs, so once the door is paid for, the check above turns every
    // later stack back.
    this.#items.delete(answer);
    puffAt(level.puff, stack.worldPosition);
    // All spots of the answer go together: for the room these are 9, 10 and 11.
    hide(stack, ...level.boxLayer.children.filter((_, spot) => answerOf(spot) === answer));
    item.change();
    this.autoShowRightCircleByS1(`${answer}`);
    if (answer === doorAnswer) return;
    // The gloom deepens by 25 per counted answer: 4 give 100, and the 10 apart from the door give
    // 250, just within the limit of 255.
    animate(level.gloom, to(0.8, { opacity: 25 * level.getItemAmountByCompletType() }));
    // The door is still in the map here, so a size of 1 means that nothing else is left to
    // disguise.
    const mood = this.#items.size > 1 ? 'idle' : 'ready';
    SpineUtils.playOnce(level.ske_3730_woman, 'pleased', () => SpineUtils.playLoop(level.ske_3730_woman, mood));
  }

  #openDoor(): void {
    const { level } = this;
    level.decide();
    for (const stack of this.#stacks) {
      level.offTouch(stack);
      // one that another finger holds would never be let go
      putDown(stack);
      // Spent stacks are inactive and stay away; one caught in mid-drag goes back to its layer.
      if (stack.active && stack.parent !== level.moneyLayer) this.moveToPreLayer(stack);
    }
    hide(level.doorSign);
    SpineUtils.changeSlot(level.ske_3733_Doors, 'mk_03', 1);
    SpineUtils.playLoop(level.ske_3730_woman, 'weep');
    level.sayById('12', () => this.#letHimIn());
  }

  #letHimIn(): void {
    const { ske_3731_man: man, ske_3731_man_parent: walker, ske_3733_Doors_parent: doors, kuang2 } = this.level;
    hide(doors);
    kuang2.active = walker.active = true;
    this.playLoopX(man, 'play_2');
    const [right, left] = [set({ scaleX: 1 }), set({ scaleX: -1 })];
    // He walks 600 to the right, turns and comes back 300, then faces right again, ending 300 from
    // where he began.
    animate(walker, by(1, { x: 600 }), left, by(0.5, { x: -300 }), right, () => this.#judge());
  }

  #judge(): void {
    const { level } = this;
    const isWon = level.getAllItemIsComplete();
    this.playLoopX(level.ske_3731_man, isWon ? 'idle_3' : 'idle_2');
    if (isWon) return level.sayById('13', () => this.#seeHimOff());
    SpineUtils.playLoop(level.ske_3730_woman, 'cross');
    level.sayById('14', () => {
      // The door has already left the map, so this covers just the things that were not disguised.
      for (const item of this.#items.values()) this.#cashIn(item);
      // One second leaves room for the money's flight of half a second.
      level.scheduleOnce(() => level.showFailView(1.5), 1);
    });
  }

  #seeHimOff(): void {
    const { level } = this;
    this.playLoopX(level.ske_3731_man, 'flee');
    animate(level.ske_3731_man_parent, set({ scaleX: -1 }), by(0.6, { x: -300 }), to(0.2, { opacity: 0 }));
    SpineUtils.playLoop(level.ske_3730_woman, 'goodbye');
    level.showWinView(1.5);
  }

  #cashIn({ node, change, isFixed }: Item): void {
    const { beiJin1, money2, ske_3731_man_parent: man } = this.level;
    const loot = beiJin1.addChild(copy(money2), beiJin1.children.length - 1);
    loot.active = true;
    // Set after the copy has its parent, because a world position is turned into a local one
    // through the parent.
    loot.worldPosition = node.worldPosition;
    animate(loot, to(0.5, { position: man.position }), () => hide(loot));
    // A fixed thing shows its poor form, as the kitchen does, while the rest, such as the car,
    // vanish.
    if (isFixed) change();
    else hide(node);
  }
}
