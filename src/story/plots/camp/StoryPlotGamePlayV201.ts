/*
 * Acts out the camp plot from the cards to the win. Once the four cards lie on their silhouettes,
 * four clues open, each with a step that blocks input, plays its animation and ends in a spoken
 * line. The farewell, the reunion and the closing line then follow one another through timers and
 * callbacks, and the base class gets its ending last. Roles change layers for a scene, and some of
 * them must be put back before their step ends.
 */
import { animate, by, type Node, type Point, set, to } from '#engine';
import { PlotID, qel, SpineUtils } from '#framework';
import type { DragItem } from '../stage/configs.ts';
import { StoryPlotActionUtils } from '../stage/StoryPlotActionUtils.ts';
import { StoryPlotGamePlayBase, showOnly } from '../stage/StoryPlotGamePlayBase.ts';

const { showRoleAnimWithOpacity: fade, playFadeOutAnim: flash } = StoryPlotActionUtils;

/** Gives the way back. */
const moveUnder = (role: Node, layer: Node, place: Point = role.position) => {
  // Parent and place are read before they are overwritten, as the way back needs the old ones.
  // Without a given place the role keeps its local numbers under the new layer. Callers that drop
  // the returned function leave the role there.
  const { parent, position } = role;
  Object.assign(role, { parent: layer, position: place });
  return () => Object.assign(role, { parent, position });
};

/** All four are put in their places, each has a say, and two of them leave for good. */
export class StoryPlotGamePlayV201 extends StoryPlotGamePlayBase {
  declare dd: Nodes<'StoryPlot201'>;

  #places: DragItem[] = [];

  initScene1(): void {
    const { dd } = this;
    const place = (name: string, icon: string, targetBoxItem: Node, role: Node): DragItem => ({
      ...this.cardFace(name, icon),
      targetBoxItem,
      showNodeArr: [role],
    });
    this.#places = [
      place('贺平', 'end_button_6', dd.sprShadowMan, dd.man),
      place('白露', 'end_button_5', dd.sprShadowLady, dd.lady),
      place('姜小满', 'end_button_4', dd.sprShadowGirl, dd.girl),
      place('顾冬生', 'end_button_3', dd.sprShadowBoy, dd.boy),
    ];
    dd.guideLabel1.active = true;
    showOnly(dd.iLayer101);
    // Card and role are matched by index alone, so the children of the layer must stand in the
    // order of the list. The drop callback uses the same index to hide the card.
    for (const [i, row] of this.#places.entries()) this.initDragItemAll(dd.iLayer101.children[i], row);
  }

  dragItemTouchCb(row: DragItem): void {
    const { dragHand, guideLabel1, iLayer101, iLayer102, tapAreas, rBox101, rBox102, rBox103, rBox104 } = this.dd;
    dragHand.active = false;
    iLayer101.children[this.#places.indexOf(row)].opacity = 0;
    this.playSoundEffect('clue');
    // The first three drops end here; the fourth opens the clues.
    if (!this.checkIsFinishedDrapItem(this.#places)) return;
    guideLabel1.active = false;
    this.autoShowRightCircle('1');
    tapAreas.active = true;
    // The position in this list is the card number that a step later reveals. Here the hero is 2
    // and the girl 3, the other way round than among the places.
    this.layOutClues(iLayer102, [
      ['贺平', 'end_button_8', rBox101, this.#partnerStep],
      ['白露', 'end_button_9', rBox102, this.#ladyStep],
      ['顾冬生', 'end_button_10', rBox103, this.#heroStep],
      ['姜小满', 'end_button_11', rBox104, this.#girlStep],
    ]);
  }

  /** Nothing invites a tap while a step is acted. */
  #beginStep(): void {
    this.showBlockInPutView();
    this.dd.tapAreas.opacity = 0;
  }
  /**
   * The clue is revealed at once, while the line and the next taps wait 0.12 seconds. The extra
   * callback runs just before the line, so that a speaking animation starts together with it.
   */
  #endStep(card: number, answer: string, asItBegins?: () => void): void {
    this.revealClue(this.dd.iLayer102, card);
    this.later(0.12, () => {
      asItBegins?.();
      this.dd.tapAreas.opacity = 255;
      this.hideBlockInPutView();
      this.autoShowRightCircle(answer);
    });
  }

  #partnerStep(): void {
    this.#beginStep();
    this.rolePlayLoopAnim(this.dd.man, 'p201_raise_fist');
    this.#endStep(0, '2');
  }

  #ladyStep(): void {
    const { lady, rLayer104 } = this.dd;
    this.#beginStep();
    fade(lady, 0.12, 0, 255, () => {
      // She stays on this layer, so the way back is not kept.
      moveUnder(lady, rLayer104, { x: -195, y: -592 });
      this.rolePlayLoopAnim(lady, 'p201_idle3');
      this.#endStep(1, '3', () => this.rolePlayOnceAnimNextLoopAnimWithCallback(lady, 'p201_say', 'p201_idle3'));
    });
  }

  #heroStep(): void {
    const { boy, man, slapBang, rLayer105 } = this.dd;
    this.#beginStep();
    fade(boy, 0.12, 0, 255, () => {
      const goBack = moveUnder(boy, rLayer105, { x: 35, y: -315 });
      // The blow lands 0.35 seconds into the hero's swing: the man's reaction, the flash and the
      // sound start together.
      this.later(0.35, () => {
        this.rolePlayLoopAnim(man, 'p201_bei-da');
        flash(slapBang, 0.15, 0.2);
        this.playSoundEffect('dalian');
      });
      this.rolePlayOnceAnimNextLoopAnimWithCallback(boy, 'da-ren', 'idle', () => {
        this.rolePlayLoopAnim(man, 'p201_idle3');
        // He returns to his own layer before the line begins, or he would speak from beside the
        // man.
        goBack();
        this.#endStep(2, '4');
      });
    });
  }

  #girlStep(): void {
    const { girl, man, rLayer106 } = this.dd;
    // Read before the move, which overwrites the position. She starts at the man's side and glides
    // to these same numbers on the other layer, so going back to her own parent changes just the
    // layer.
    const home = girl.position;
    this.#beginStep();
    const goBack = moveUnder(girl, rLayer106, { x: -153, y: -335 });
    animate(girl, to(0.3, { position: home }, 'sineOut'));
    this.playSoundEffect('snatch');
    this.later(0.2, () => SpineUtils.closeSlot(this.getRoleSpineSke(man), 'slot_bb'));
    this.rolePlayOnceAnimNextLoopAnimWithCallback(girl, 'duo-hui', 'idle', () => {
      goBack();
      this.#endStep(3, '5');
    });
  }

  /** The last answer leads to the farewell and the reunion; only they end in the win. */
  finishePlotCb(): void {
    const { boy, lady, man, trunk, kickBang, iconLayer, rLayer105 } = this.dd;
    animate(iconLayer, to(0.3, { opacity: 0 }));
    moveUnder(boy, rLayer105, { x: 24, y: -580 });
    this.later(0.2, () => {
      for (const role of [lady, man]) this.rolePlayLoopAnim(role, 'tumble');
      // They slide 500 to the left and are then switched off, which takes them out of the
      // remaining scenes.
      for (const node of [lady, man, trunk]) animate(node, by(0.35, { x: -500 }), set({ active: false }));
      flash(kickBang, 0.15, 0.2);
      this.playSoundEffect('chuairen');
    });
    this.rolePlayOnceAnimNextLoopAnimWithCallback(boy, 'ti-ren', 'idle', () => this.later(0.5, () => this.#reunite()));
  }

  #reunite(): void {
    const { boy, girl, falseSign, scene1, rLayer106 } = this.dd;
    // No place is given, so she starts walking from the local position that she has.
    moveUnder(girl, rLayer106);
    for (const role of [boy, girl]) this.rolePlayLoopAnim(role, 'walk');
    animate(scene1, by(1, { y: -70, scale: 0.08 }, 'sineOut'));
    animate(falseSign, by(0.8, { y: -420, angle: -70, opacity: -255 }, 'sineIn'));
    animate(girl, to(1, { x: 127, y: -395 }), () => this.rolePlayLoopAnim(girl, 'idle2'));
    // He needs no callback to stop walking, since the rejoicing starts after the same second and
    // replaces his animation.
    animate(boy, to(1, { x: -63, y: -400 }));
    this.later(1, () => this.#rejoice());
  }

  #rejoice(): void {
    const { boy, neighbours, cheers } = this.dd;
    // Turning the sign mirrors him and keeps his size.
    boy.scaleX *= -1;
    this.rolePlayLoopAnim(boy, 'da-xiao');
    neighbours.active = cheers.active = true;
    this.playSoundEffect('cheer');
    this.later(0.12, () => {
      // The base ending waits for the closing line and 0.6 seconds more. Arrow functions keep the
      // method's super, so it can be called from inside the callbacks.
      this.sayById('6', () => this.later(0.6, () => super.finishePlotCb()));
      this.hideBlockInPutView();
    });
  }

  showWin(): void {
    // Recorded before the transition starts, so the plot counts as finished even while the hall is
    // still loading. The finish button takes this way too, whereas going back loads the hall
    // without recording anything.
    qel.StoryPlotDataMgr.requireAddFinishedPlot(PlotID.P201);
    this.crossSceneCtrl.showCrossSceneAnim(1.2, () => this.initBackBtnCall());
  }
  btnFinishPlotCall(): void {
    this.showWin();
  }
  initBackBtnCall(): void {
    qel.LoadingMgr.loadFirstHomePrefab(() => qel.SceneMgr.loadHallScene());
  }
}
