/*
 * Lets stacks of money be dragged onto spots in a room and plays what each payment sets off. The
 * manager's callback finds the step by the name of the spot, and a tick later #checkMoney sees
 * whether any stack is left. Some steps open further spots or bring more money, so flags record
 * what is still under way. The level is lost when the stacks run out before it is won and no new
 * ones are coming.
 */
import { animate, type Node, set, to } from '#engine';
import { bounce, hide, puffAt, reveal } from '../../base/feel/changes.ts';
import { nodeAt } from '../../base/picture/places.ts';
import { LevelOxlo_moneyActionWrapperUtils as flights } from '../operations/LevelOxlo_moneyActionWrapperUtils.ts';
import { LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2 as Manager } from '../operations/LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2.ts';
import { LevelOxlo81MoreSZhaoChaV3_eventBindV2 as Binder } from '../operations/LevelOxlo81MoreSZhaoChaV3_eventBindV2.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelOxlo81_123 } from './LevelOxlo81_123.ts';
import { places } from './places.ts';

/**
 * Takes the target's `position`, not its world position, so mover and target have to share a
 * coordinate space.
 */
const dashTo = ({ position }: Node) => to(0.3, { position });

export class LevelOxlo81MoreSZhaoChaV3_MapOtherImgMgr_Yusk369 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelOxlo81_123> {
  protected _forbiddenSceneIDs = [SceneID.S1, SceneID.S2, SceneID.S3];
  /**
   * Set as soon as the scene is complete, ahead of the delayed win view, so that spending the last
   * stack on the last answer doesn't count as a loss.
   */
  _oxlo_win = false;
  _oxlo_fail = false;
  /**
   * True from the hit on the mouse until its last stack has landed. Without it, paying the mouse
   * with the last stack would lose the level.
   */
  #isMoneyComing = false;
  /**
   * Turns true only when the creditor's act at the door has ended, not when the dog is paid.
   */
  #isDogDone = false;
  /** Kept apart from their boxes: one that is in the hand lies in neither, and is still hers. */
  readonly #stacks = [...this.level.moneyBox.children, ...this.level.moneyBox2.children];

  initScene1(): void {
    const { level } = this;
    const manager = new Manager(level, this);
    const binder = new Binder(level, this, manager);
    binder.setRootNode(level.getMSceneMgr().getCurScene()!);
    manager.successCbBefore = ({ touch }, _, { crashNode: { name } }) => {
      puffAt(level.puff, touch.current);
      this.#steps[name]?.();
      // Put off because at this point the answer hasn't scored yet; checking at once could take a
      // winning payment for a loss.
      level.scheduleOnce(() => this.#checkMoney(name));
    };
    const spots = [...level.boxLayer.children, ...level.boxLayer_2.children];
    // The second layer's spots are bound here too, though they are hidden on the next line until
    // the mouse's money lands.
    for (const stack of this.#stacks) binder.bindDrag_tq(stack, spots);
    hide(...level.boxLayer_2.children);
    binder.bindDrag_tq(level.nan_move, [level.nan_box]);
    level.sayById('start');
    this.changeSoltArr(level.nan2_1, ['men', 'level369_chit_1'], 0);
  }

  /** With each answer the dusk lifts a little, and she is glad of it. */
  oneDaAnClickCb(): void {
    const { level } = this;
    level.shiftLight(level.duskLight, level.dayLight);
    const she = level.nv_2.active ? level.nv_2 : level.nv_1;
    if (level.isAllComplete()) this.playLoopX(she, 'happy');
    else this.interject(she, 'thanks', 3);
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene !== SceneID.S1) return;
    this._oxlo_win = true;
    this.level.scheduleOnce(() => this.level.showWinView(1.5), 0.5);
  }

  /** By the spot that was hit. They come before its pictures are swapped and its answer scores. */
  get #steps(): Record<string, () => void> {
    const { level: the } = this;
    return {
      mouse_11: () => this.#sendMouse(),
      dog_11: () => this.#sendDog(),
      // The first payment to him only opens nan22_11 and takes away the means of moving him; a
      // second one, on that spot, makes him walk out.
      nan_11: () => {
        the.nan22_11.active = true;
        hide(the.nan_move, the.nan_b1);
        the.sayById('man1');
        the.finishErrorItem('-1');
      },
      nan22_11: () => this.#walkOut(),
      nan_box: () => {
        hide(the.nan_11);
        this.#freeSofa();
        // This and the end of #openDoor cover both orders. If he is moved while the door act still
        // plays, this gives false, and #openDoor then finds nan_11 hidden and opens the spot.
        the.nan_311.active = this.#isDogDone;
      },
      nv_11: () => {
        this.changeSolt(the.nv1_1, 'ren', -1);
        the.level369_door_2.active = this.#isDogDone;
        bounce(the.nv_2);
      },
      nan_311: () => {
        hide(the.level369_door_1, the.level369_door_2);
        this.playLoopX(the.nv1_1, 'play');
        this.playLoopX(the.nan2_1, 'idle_4');
        bounce(the.nan_32);
      },
      level369_chit_11: () => {
        this.changeSolt(the.nan2_1, 'level369_chit_1', -1);
        bounce(the.level369_chit_2);
      },
      level369_staircase_11: () => bounce(the.level369_staircase_2),
      level369_red_paint_11: () => bounce(the.level369_red_paint_2),
      level369_sofa_11: () => bounce(the.level369_sofa_2),
      level369_window_11: () => bounce(the.level369_window_2),
    };
  }

  /**
   * The mouse runs into the hole, turns and changes its animation while invisible, then comes out,
   * and the new stacks fly from it to the tray.
   */
  #sendMouse(): void {
    const { mouseSke: mouse, backHoleEndPos, outHoleEndPos, moneyBox2, money33, boxLayer_2 } = this.level;
    this.#isMoneyComing = true;
    const stacks = flights.getEndPosNodeList(moneyBox2, 'money');
    // Called for each stack as it arrives; the second layer's spots open only with the last one.
    const land = (i: number, last: number) => {
      reveal(stacks[i]);
      if (i < last) return;
      for (const spot of boxLayer_2.children) spot.active = true;
      this.#isMoneyComing = false;
    };
    this.playLoopX(mouse, 'idle');
    mouse.scaleX = 1;
    animate(
      mouse,
      dashTo(backHoleEndPos),
      set({ opacity: 0, scaleX: -1 }),
      () => this.playLoopX(mouse, 'idle_2'),
      to(0.3, { opacity: 255 }),
      dashTo(outHoleEndPos),
      () => {
        // the mouse stands in the picture, the tray at the foot of the screen
        money33.worldPosition = mouse.toWorld({ x: 0, y: 70 });
        flights.moveToAim(stacks, money33, 0.3, land);
      },
    );
  }

  #sendDog(): void {
    const { nv1_1, dog_2, dog_2_endPos, level369_door_1 } = this.level;
    this.changeSoltArr(nv1_1, ['gou', 'dou'], -1);
    this.playLoopX(dog_2, 'run');
    reveal(this.level.dogBed);
    const bark = () => {
      this.playLoopX(nv1_1, 'idle');
      this.playOnceX(dog_2, 'play');
      reveal(level369_door_1);
    };
    animate(dog_2, dashTo(dog_2_endPos), bark, 0.3, () => this.#openDoor());
  }

  #openDoor(): void {
    const { level } = this;
    const { nan2_1: creditor } = level;
    this.changeSolt(creditor, 'men', -1);
    // Open before the act begins, so he can already be moved while the creditor is still playing.
    level.nan_box.active = true;
    this.playOnceX(creditor, 'play', () => {
      this.playLoopX(creditor, 'idle_3');
      // a debt that is paid stays paid
      level.scheduleOnce(() => level.level369_chit_11.active && this.changeSolt(creditor, 'level369_chit_1', 0));
      hide(level.dog_2);
      reveal(level.dogAtHome);
      this.#isDogDone = true;
      level.nan_311.active = !level.nan_11.active;
    });
  }

  /** Where he sat, money now pays for it too. */
  #freeSofa(): void {
    // Gives the spot the place of the whole sofa picture. Both ways of getting him off it end
    // here.
    Object.assign(this.level.level369_sofa_11, nodeAt(places.level369_sofa_1));
  }

  #walkOut(): void {
    const { level } = this;
    const { nan2_2: he } = level;
    hide(level.nan_2, level.bubbleGirl2);
    this.#freeSofa();
    // Runs after his line and his act, long after #checkMoney has had its tick, so the flag tells
    // by now whether that was the last stack.
    const leave = () => {
      hide(he);
      if (this._oxlo_fail) level.showFailView(1.5);
    };
    animate(he, dashTo(level.nan2_2_endPos), () => level.sayById_3('man2', () => this.playOnceX(he, 'play', leave)));
    level.finishErrorItem('-1');
  }

  /**
   * A stack in the hand is still active and so counts as money left. After a hit on nan22_11 only
   * the flag is set here, and #walkOut shows the fail view when he is gone.
   */
  #checkMoney(hit: string): void {
    if (this._oxlo_win || this.#isMoneyComing || this.#stacks.some(stack => stack.active)) return;
    this._oxlo_fail = true;
    this.level.decide();
    // he is seen out first
    if (hit !== 'nan22_11') this.level.showFailView(2.5);
  }
}
