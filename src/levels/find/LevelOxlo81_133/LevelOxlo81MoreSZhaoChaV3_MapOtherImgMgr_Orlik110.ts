/*
 * Runs a level in two scenes: a paper dragged from the nurse to the man opens the second, where
 * two stories are played side by side by dragging money and things onto spots. `initData` makes
 * the helpers for a scene, and from then on a hit runs the step kept under the spot's name; many
 * steps end by offering the next thing to drag. `#turnPage` fades one side on to its next chapter
 * and renews `curLeft` and `curRight`, which the steps share. The right side waits for `#regret`
 * to open a spot in it. The level is won when the second scene is full.
 */
import { animate, by, copy, type Node, set, to } from '#engine';
import { Log, nodeMap } from '#framework';
import { bounce, hide, puffAt, reveal, swap } from '../../base/feel/changes.ts';
import { everywhere, nodeAt } from '../../base/picture/places.ts';
import { Level_CCC_EventOperationBase_showRightCircle as Reporter } from '../operations/companions.ts';
import { LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2 as Manager } from '../operations/LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2.ts';
import { LevelOxlo81MoreSZhaoChaV3_eventBindV2 as Binder } from '../operations/LevelOxlo81MoreSZhaoChaV3_eventBindV2.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelOxlo81_133 } from './LevelOxlo81_133.ts';

/** Names repeat among the chapters, so they are looked up in those that are on show. */
type Named = Nodes<'any'>;

/** His life runs on the left and hers on the right, at the same time, each through three chapters. */
export class LevelOxlo81MoreSZhaoChaV3_MapOtherImgMgr_Orlik110 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelOxlo81_133> {
  protected _forbiddenSceneIDs = [SceneID.S1, SceneID.S2, SceneID.S3];
  _oxlo_win = false;
  /**
   * Both maps are replaced whenever a page turns. Code that runs after a turn must read them
   * again, as `unpack` does, or it would work on the nodes of the hidden chapter.
   */
  curLeft!: Named;
  curRight!: Named;
  #scene!: Named;
  #manager!: Manager;
  #binder!: Binder;
  #reporter!: Reporter;
  /**
   * The sides count their chapters apart, from 0 to 2, so one life can be ahead of the other.
   */
  readonly #chapter = { left: 0, right: 0 };

  /**
   * Both scenes call this first: the node map, the manager and the binder belong to the scene that
   * is current now, and `#lookUpChapters` reads that map.
   */
  initData(): void {
    const { level } = this;
    const root = level.getMSceneMgr().getCurScene()!;
    this.#scene = nodeMap(root);
    this.#manager = new Manager(level, this);
    this.#binder = new Binder(level, this, this.#manager);
    this.#binder.setRootNode(root);
    // The name of the spot picks the step; `?.` lets a spot without one pass with just the puff at
    // the finger.
    this.#manager.successCbBefore = ({ touch }, _, { crashNode: { name } }) => {
      puffAt(level.puff, touch.current);
      this.#steps[name]?.();
    };
  }

  initScene1(): void {
    this.initData();
    const { level110_paper1Touch, level110_paper1, manBox, '3525_people_ske': nurse } = this.#scene;
    this.level.sayById('1', () =>
      this.#binder.bindDrag_hideSkeSlot2(level110_paper1Touch, nurse, level110_paper1, [manBox], [[['zhengming', -1]]]),
    );
  }

  initScene2(): void {
    this.initData();
    this.#lookUpChapters();
    const { curLeft: left, curRight: right } = this;
    const broom = right.level110_broom;
    this.level.sayById('3', () => {
      const books = [left.level110_book_1, left.level110_book_2];
      // The boy's first money shows the two books. His step then offers a second one, and taking
      // that hides them again.
      this.#offer(left.moveToMoneyPos, left.endPos_money, left['3524_boy_skeBox'], books);
      // A row reads: the thing dragged, the spots that take it, the nodes a hit shows and the
      // nodes it hides. The broom goes together with the standing girl, as `3521_woman_ske2` takes
      // her place.
      this.#binder.bindDrag_drag([
        [broom, [right['3521_woman_skeBox2']], [right['3521_woman_ske2']], [right['3521_woman_ske'], broom]],
      ]);
      // Asked for after the broom has been bound, since the operation is looked up by that node.
      // The last purchase in `#spoilHim` scores through it.
      this.#reporter = this.#manager.getEventOperationByNodeClass(broom, Reporter)!;
      bounce(broom);
    });
  }

  /**
   * Filling the second scene is what ends the level. Its answers include the five spots of the
   * home chapter, so `curRight` is that chapter by now and `#family` finds its four figures.
   */
  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene !== SceneID.S2) return;
    this._oxlo_win = true;
    hide(this.curRight.tray);
    for (const one of this.#family) this.playLoopX(one, 'cheer');
    this.level.scheduleOnce(() => this.level.showWinView(1.5), 0.5);
  }

  /** By the spot that was hit. They come before its nodes are switched and its answer scores. */
  get #steps(): Record<string, () => void> {
    // The getter is read anew at each hit, so `left` and `right` are the chapters on show at that
    // moment. In the first scene they are still undefined, and `manBox` doesn't read them.
    const { level, curLeft: left, curRight: right } = this;
    return {
      manBox: () => {
        // it is handed over once
        hide(level.level110_paper1Touch);
        this.playLoopX(level['3525_people_ske'], 'clap');
        this.playLoopX(this.#scene['3523_people_ske'], 'read');
        level.sayById('2', () => level.getMSceneMgr().changeNextScene(1));
        this.autoShowRightCircleByS1('0');
      },
      '3524_boy_skeBox': () => {
        const { '3524_boy_ske': boy, level110_book_1, level110_book_2, level110_desk_2 } = left;
        this.playLoopX(boy, 'think');
        level.sayById('4', () => {
          const gone = [boy, level110_book_1, level110_book_2, level110_desk_2];
          this.#offer(left.moveToMoneyPos, left.endPos_money2, left['3524_boy_skeBox2'], [left['3524_boy_ske2']], gone);
          this.#fatherOut();
        });
      },
      '3524_boy_skeBox2': () => level.sayById('5', () => this.#turnPage('left', () => this.#spoilHim())),
      '3521_woman_skeBox2': () => level.sayById('6', () => this.#sweep()),
      '3521_woman_skeBox3': () => {
        const { '3521_woman_ske3': she, '3521_woman_ske4': next } = right;
        reveal(right.hens);
        // She goes to market as `3521_woman_ske3`, and her earnings are offered when she is back;
        // taking them swaps her for `3521_woman_ske4`, who makes the next trip.
        level.sayById('7', () =>
          this.#goToMarket(she, 'eggsAway', () => this.#payHer(right['3521_woman_skeBox4'], [next], [she])),
        );
      },
      '3521_woman_skeBox4': () => {
        const boast = () => level.sayById('9', () => this.#payHer(right['3521_woman_skeBox5']));
        reveal(right.steamers);
        level.sayById('8', () => this.#goToMarket(right['3521_woman_ske4'], 'bunsAway', boast));
      },
      '3521_woman_skeBox5': () => {
        this.playLoopX(right['3521_woman_ske4'], 'save');
        level.sayById('10', () => this.#turnPage('right', () => this.#awaitLetter()));
      },
      '3521_woman_skeBox_right_1': () => {
        const { '3523_people_skeMove': coming, '3523_people_ske': father } = right;
        const arrive = () => {
          swap(coming, father);
          level.sayById('19', () => this.#comeHome());
        };
        hide(right.wish);
        level.sayById('18', () => animate(coming, by(1, { x: -450 }), arrive));
      },
      level110_background_811: () => this.#admire(),
      '3521_woman_ske11': () => this.#admire(right['3521_woman_ske2']),
      level110_desk_511: () => this.#admire(right.level110_desk_52),
      level110_chair_411: () => this.#admire(right.level110_chair_42),
      level110_cabinet_11: () => this.#admire(right.level110_cabinet_2),
    };
  }

  #spoilHim(): void {
    const { level, curLeft: left } = this;
    const { '3524_boy_ske': he, '3524_boy_skeBox_left_1': spot } = left;
    const wear = (...slots: string[]) => level.scheduleOnce(() => this.changeSoltArr(he, slots, 0));
    // The four stacks share this list, and the order of the hits picks the entry, whichever stack
    // is used: first the desk, then the clothes, then the car, and the fourth ends the chapter.
    const purchases = [
      () => {
        swap(left.level110_desk_3, left.level110_desk);
        this.playLoopX(he, 'pleased');
        level.sayById('12');
      },
      () => {
        wear('ren_2', 'ren_3');
        level.sayById('13');
      },
      () => {
        wear('yaoshi', 'biao');
        reveal(left.car);
        level.sayById('14');
      },
      () => {
        level.sayById('15', () => this.#turnPage('left', () => this.#regret()));
        // Four stacks make one answer. It is scored here, by the name ending in `_4` that stands
        // in the level's list of spots.
        this.#reporter.showRightCircleByNodeName('3524_boy_skeBox_left_1_4');
      },
    ].map(buy => (_: unknown, stack: Node) => {
      stack.destroy();
      bounce(he);
      buy();
    });
    level.sayById('11', () => {
      // The stacks set out at the same moment, and each can be dragged once it has landed. The
      // father leaves when the one with index 3 arrives.
      for (const [i, stack] of left.moneyBox.children.entries())
        this.#deliver(left.moveToMoneyPos, stack, () => {
          this.#binder.bindDrag_tq2(stack, [spot], { [spot.name]: purchases });
          if (i === 3) this.#fatherOut();
        });
    });
  }

  /** The end of his story lets hers go on, whichever chapter that has reached. */
  #regret(): void {
    this.level.sayAudioOneByOne(['16', '17'], () => {
      // Taken from `right_1` and not from `curRight`, because she may still be in chapter 0.
      // Switched on now, the spot for her letter is ready when she gets there.
      const hers = nodeMap(this.#scene.right_1);
      hers['3521_woman_skeBox_right_1'].active = true;
      hide(hers.hourglass);
      this.playLoopX(hers['3521_woman_ske'], 'hope');
      this.playLoopX(this.curLeft['3524_boy_ske'], 'ready');
      this.#fatherOut();
    });
  }

  #sweep(): void {
    const { '3521_woman_ske2': she, '3521_woman_ske3': next, '3521_woman_skeBox3': spot, litter } = this.curRight;
    // they are her children, and would move along with her
    const legs = she.children.map(({ worldPosition }) => to(0.5, { position: she.parent!.toLocal(worldPosition) }));
    // The litter fades for as long as she walks: three points make three legs of 0.5 seconds, so
    // 1.5 in all.
    animate(litter, to(0.5 * legs.length, { opacity: 0 }));
    animate(she, ...legs, () => this.#payHer(spot, [next], [she]));
  }

  #goToMarket(she: Node, laden: string, back: () => void): void {
    // Kept so that she can be turned for the way out and set back exactly for the way home. The
    // moves of 250 and -250 cancel out, so she ends where she stood.
    const { scaleX } = she;
    this.playLoopX(she, laden);
    animate(
      she,
      set({ scaleX: -scaleX }),
      by(1, { x: 250 }),
      set({ scaleX }),
      () => this.playLoopX(she, 'idle_5'),
      by(1, { x: -250 }),
      () => this.playLoopX(she, 'proud'),
      back,
    );
  }

  #awaitLetter(): void {
    const { level110_paper: paper, level110_desk_4, level110_desk_4_2, ...the } = this.curRight;
    this.#binder.bindDrag_drag([
      [paper, [the['3521_woman_skeBox_right_1']], [level110_desk_4_2], [the['3521_woman_ske'], level110_desk_4, paper]],
    ]);
  }

  #comeHome(): void {
    // the last chapter has room for both lives
    Object.assign(this.#scene.rightBlack, nodeAt(everywhere));
    const unpack = () => {
      const { moveToMoneyPos, moneyBox_right2, boxLayer } = this.curRight;
      // The stacks set out 0.3 seconds apart, at 0, 0.3, 0.6 and so on, and any of them may go to
      // any box of `boxLayer`.
      for (const [i, stack] of moneyBox_right2.children.entries()) {
        this.level.scheduleOnce(() => this.#deliver(moveToMoneyPos, stack), 0.3 * i);
        this.#binder.bindDrag_tq(stack, boxLayer.children);
      }
    };
    this.#turnPage('right', () => this.level.sayById('20', unpack));
  }

  /**
   * These four stand together in the last right chapter, so this may be read only after that page
   * has been turned to.
   */
  get #family(): Node[] {
    const { '3523_people_ske': father, '3524_boy_ske': son, granny, '3521_woman_ske2': daughter } = this.curRight;
    return [father, son, granny, daughter];
  }
  /**
   * What is new bounces along with the family. The background passes no node, so then just the
   * four of them bounce.
   */
  #admire(...fresh: Node[]): void {
    for (const node of [...fresh, ...this.#family]) bounce(node);
  }

  /**
   * Flies a copy of the money in 0.3 seconds and hands it to `landed`, which owns it from then on:
   * `#deliver` destroys it, `#offer` keeps it to be dragged.
   */
  #fly(from: Node, end: Node, landed: (money: Node) => void): void {
    const scene = this.level.getMSceneMgr().getCurScene()!;
    const money = Object.assign(scene.addChild(copy(this.level.cloneMoney)), { active: true });
    money.worldPosition = from.worldPosition;
    animate(money, to(0.3, { position: scene.toLocal(end.worldPosition) }), () => landed(money));
  }
  #deliver(from: Node, stack: Node, landed?: () => void): void {
    this.#fly(from, stack, money => {
      money.destroy();
      stack.active = true;
      landed?.();
    });
  }
  /** A stack that only this spot takes. */
  #offer(from: Node, end: Node, spot: Node, shown: Node[] = [], hidden: Node[] = []): void {
    this.#fly(from, end, money => {
      // Named after its spot, for example `3524_boy_skeBox_money`. It is also put among the hidden
      // nodes below, so it goes when the spot takes it.
      money.name = `${spot.name}_money`;
      this.#binder.bindDrag_drag([[money, [spot], shown, [...hidden, money]]]);
    });
  }
  #payHer(spot: Node, shown?: Node[], hidden?: Node[]): void {
    this.#offer(this.curRight.moveToMoneyPos2, this.curRight.endPos_money2, spot, shown, hidden);
  }
  #fatherOut(): void {
    // Taken from the chapter on show at the call, as each left chapter has a father of its own who
    // leaves once. He is turned before he walks off to the left.
    const father = this.curLeft['3523_people_ske'];
    father.scaleX *= -1;
    this.playLoopX(father, 'hurry');
    // the widest screen would still show his back
    animate(father, by(0.3, { x: -250 }), () => hide(father));
  }

  #page(side: 'left' | 'right', index = this.#chapter[side]): Node | undefined {
    return this.#scene[`${side}_${index as 0 | 1 | 2}`];
  }
  #lookUpChapters(): void {
    this.curLeft = nodeMap(this.#page('left')!);
    this.curRight = nodeMap(this.#page('right')!);
  }
  #turnPage(side: 'left' | 'right', then: () => void): void {
    // The old page is read before `++` runs: a left side at 0 gives `left_0` and `left_1`, and the
    // counter stands at 1 when `#lookUpChapters` reads it.
    const [old, next] = [this.#page(side), this.#page(side, ++this.#chapter[side])];
    if (!old || !next) return Log.log('gotoNextSceneAim return ==>', side);
    this.#lookUpChapters();
    hide(old);
    // over whichever chapter comes to the top
    const cover = Object.assign(this.#scene[`${side}Black`], { active: true, opacity: 0, zIndex: 1 });
    const show = () => {
      next.active = true;
      // Adding it again puts it last among its siblings, so the home chapter, which takes up both
      // halves, covers the left side too.
      if (side === 'right') next.parent!.addChild(next);
    };
    // The next chapter is switched on while the cover is black, after one second; `then` runs when
    // the cover has cleared and is hidden.
    animate(cover, to(1, { opacity: 255 }), show, to(0.3, { opacity: 0 }), () => {
      hide(cover);
      then();
    });
  }
}
