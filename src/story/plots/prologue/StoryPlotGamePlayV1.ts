/*
 * Plays the prologue as a chain of taps. The first layer has three clue areas whose answers each
 * end in #checkPocket, which opens the fourth area once answers 1, 2 and 3 are in. That area
 * brings out the diary; after answer 4 the lady and the man walk off, and the rival's entrance
 * lays out the second layer with two more taps. Steps hand over through callbacks and delays, so a
 * callback that does not run stops the chain there.
 */
import { animate, by, type Node, type Point, parallel, sequence, set, to } from '#engine';
import { GuideConst, PlotID, qel, SpineUtils, ViewInfo } from '#framework';
import type { Done } from '../stage/configs.ts';
import { StoryPlotActionUtils } from '../stage/StoryPlotActionUtils.ts';
import { StoryPlotGamePlayBase, whenGameIsReady } from '../stage/StoryPlotGamePlayBase.ts';
import { epilogue, type LineId, lines } from './lines.ts';

/**
 * Takes node, seconds, opacity at the start, opacity at the end, and a callback. It switches the
 * node on and stops its running animations; fading to 0 leaves the node active.
 */
const { showRoleAnimWithOpacity: fade } = StoryPlotActionUtils;
const { G1, G2, G4, G5, G31, G2001 } = GuideConst.ID;
const report = (step: number) => qel.GuideCtrl.requireReportGuide(step);

/** After so many seconds a step each tells that the newcomer has stayed, in the prologue or after it. */
const stays = [1, 2, 3, 4, 5, 10, 30, 60];

/** The prologue's steps: the lady, the girl and the hero, the diary, the rival, the vow. */
export class StoryPlotGamePlayV1 extends StoryPlotGamePlayBase {
  declare dd: Nodes<'StoryPlot1'>;

  /**
   * Back opens the office view, see initBackBtnCall, and does not mark the plot as finished.
   */
  isBackAnExit = false;

  initScene1(): void {
    const { iLayer102, rBox101, rBox102, rBox103, rBox104, btnView } = this.dd;
    report(G1);
    this.guideCtrl.showGuideStep('click_guide_5');
    // The position of a row is the index that its step gives to revealClue: 0 lady, 1 hero, 2
    // girl, 3 pocket. Moving a row means changing that number in the step. The steps are passed
    // unbound and need this game play as their `this`.
    this.layOutClues(iLayer102, [
      ['白露', 'start_one_button_3', rBox101, this.#ladyStep],
      ['顾冬生', 'start_one_button_5', rBox103, this.#heroStep],
      ['姜小满', 'start_one_button_9', rBox102, this.#girlStep],
      ['逐出营地', 'start_one_button_10', rBox104, this.#pocketStep],
    ]);
    btnView.letsTouchesThrough = true;
    btnView.on('touch-start', () => report(G2));
    qel.RecorderLemb.reportScene({ sceneId: 7001 });
    // Stay number i gets the id G2001 + i, so 1 second reports G2001 and 60 seconds G2001 + 7. The
    // timers are TimeLemb's and not this component's, because they have to go on after the scene
    // is left.
    for (const [i, seconds] of stays.entries())
      qel.TimeLemb.delayCallback(() => qel.GuideCtrl.dotGuideByGuideId(G2001 + i), seconds);
  }

  /** The speaker acts while the line lasts, and then goes over to `after`. */
  #act(id: LineId, after: string, done?: Done): Done {
    const role = this.dd[lines[id].role];
    this.rolePlayLoopAnim(role, 'say');
    // The acting has begun by now; what is returned is the line's end, which must be passed as its
    // callback or the role goes on talking.
    return () => {
      this.rolePlayLoopAnim(role, after);
      done?.();
    };
  }
  #answer(id: LineId, after: string, done?: Done): void {
    this.autoShowRightCircle(id, this.#act(id, after, done));
  }

  /** Somebody comes down from the gate for a deed, and is back when it is done. */
  #comeDown(role: Node, position: Point, deed: string, onThere: Done, onBack: Done): void {
    const { parent, position: home } = role;
    this.showBlockInPutView();
    Object.assign(role, { parent: this.dd.rLayerTop198, position });
    // The deed starts together with this fade, so onThere runs 0.12 seconds into the deed, and the
    // callers' delays count from there.
    fade(role, 0.12, 0, 255, onThere);
    this.rolePlayOnceAnimNextLoopAnimWithCallback(role, deed, 'idle2', () =>
      fade(role, 0.12, 255, 0, () => {
        // The role goes back to its old parent and place while its opacity is 0, so the jump is
        // not seen.
        Object.assign(role, { parent, position: home });
        fade(role, 0.04, 200, 255, onBack);
      }),
    );
  }

  #ladyStep(): void {
    const { lady, girl, boy, water, splash, iLayer102, rBox102, rBox103 } = this.dd;
    this.guideCtrl.requireClickFinishedGuide('click_guide_5');
    const drench = () => {
      splash.active = true;
      this.rolePlayOnceAnimNextLoopAnimWithCallback(girl, 'girl_hited', 'ku2');
      this.playSoundEffect('1882_dao');
    };
    const throwWater = () => {
      // Height and sideways motion are tweened apart to make a curve: 0.1 up and 0.14 down add up
      // to the 0.24 seconds that x takes.
      const arc = sequence(by(0.1, { y: 80 }, 'sineOut'), to(0.14, { y: girl.y + 330 }, 'sineIn'));
      const flight = parallel(arc, to(0.24, { x: girl.x - 90, angle: -45, scale: 1.1 }));
      water.active = true;
      animate(water, 0.12, set({ opacity: 255 }), flight, to(0.15, { opacity: 0, scale: 1.4 }));
      this.rolePlayOnceAnimNextLoopAnimWithCallback(boy, 'duck', 'idle');
      // 0.12 seconds of waiting and 0.24 of flight make 0.36, the moment the water arrives.
      this.later(0.36, drench);
    };
    this.#comeDown(lady, { x: -175, y: 50 }, 'po-shui', throwWater, () => {
      this.revealClue(iLayer102, 0);
      this.later(0.2, () => {
        this.#answer('1', 'idle2', () => this.#checkPocket());
        // The girl and the hero may now be tapped in either order, which is why #checkPocket is
        // called after each of them.
        rBox102.active = rBox103.active = true;
        this.hideBlockInPutView();
      });
    });
  }

  #girlStep(): void {
    report(G4);
    this.revealClue(this.dd.iLayer102, 2);
    this.later(0.12, () => this.#answer('2', 'idle2', () => this.#checkPocket()));
  }

  #heroStep(): void {
    const { man, girl, boy, bang, rLayer102, iLayer102, girlBubble } = this.dd;
    report(G5);
    const tumble = () => {
      const arc = sequence(by(0.1, { y: 50 }, 'sineOut'), to(0.18, { y: -198 }, 'sineIn'));
      animate(boy, parallel(to(0.28, { x: 281 }), arc));
      this.rolePlayOnceAnimNextLoopAnimWithCallback(boy, 'shengqi', 'shengqi2');
      StoryPlotActionUtils.playFadeOutAnim(bang, 0.15, 0.2);
      this.playSoundEffect('chuairen');
      // Comes 0.08 seconds before the boy lands, as his fall takes 0.1 + 0.18 = 0.28 seconds.
      this.later(0.2, stepBetween);
    };
    const stepBetween = () => {
      girlBubble.x = -232;
      girl.position = { x: 55, y: -237 };
      fade(girl, 0.12, 200, 255, () => this.rolePlayLoopAnim(girl, 'idle2'));
    };
    const kick = () => {
      // The new parent is set before the tumble, whose goals x 281 and y -198 are counted within
      // rLayer102.
      boy.parent = rLayer102;
      this.later(0.42, tumble);
    };
    this.#comeDown(man, { x: -150, y: -23 }, 'ti-ren', kick, () => {
      this.revealClue(iLayer102, 1);
      this.later(0.2, () => {
        this.#answer('3', 'idle2', () => this.#checkPocket());
        this.hideBlockInPutView();
      });
    });
  }

  /**
   * Does nothing until the last of the three answers is in, whichever that is. It relies on an
   * answer being recorded before its line ends; with 1 and 3 found it returns, with 2 added it
   * goes on.
   */
  #checkPocket(): void {
    if (!['1', '2', '3'].every(key => this.ctrl.isExistAnswerInCollect(key))) return;
    this.rolePlayLoopAnim(this.dd.man, 'idle');
    this.dd.rBox104.active = true;
    this.guideCtrl.showGuideStep('click_guide_6');
  }

  #pocketStep(): void {
    const { man, girl, boy, paperPnl, iLayer102 } = this.dd;
    this.revealClue(iLayer102, 3);
    SpineUtils.closeSlot(this.getRoleSpineSke(man), 'diary');
    paperPnl.active = true;
    this.guideCtrl.requireClickFinishedGuide('click_guide_6');
    const mock = () => {
      this.rolePlayLoopAnim(girl, 'shy');
      this.rolePlayLoopAnim(boy, 'amazed');
      this.rolePlayLoopAnim(man, 'idle2');
      this.#answer('4', 'walk', () => this.#leave());
    };
    // The diary gets its listener half a second after it appears, so an earlier tap does not put
    // it away. touchClickItem switches the panel off itself.
    this.later(0.5, () => this.touchClickItem(paperPnl, mock));
  }

  #leave(): void {
    const { lady, man, girl, boy, iLayer102 } = this.dd;
    iLayer102.active = false;
    this.rolePlayLoopAnim(girl, 'cold');
    this.rolePlayLoopAnim(boy, 'idle');
    for (const role of [lady, man]) {
      this.getRoleSpineSke(role).scaleX *= -1;
      this.rolePlayLoopAnim(role, 'walk');
      // Opacity falls by 255 within the same second as the walk, and the delay of 1 second below
      // brings the rival in when that is over.
      animate(role, by(1, { x: -220, y: 70, scale: -0.2, opacity: -255 }), set({ active: false }));
    }
    this.later(1, () => this.#enterRival());
  }

  #enterRival(): void {
    const { enemy, iLayer202, rBox201, rBox202 } = this.dd;
    enemy.active = true;
    animate(enemy, to(0.8, { x: -210, y: -4, opacity: 255 }), () => {
      this.rolePlayLoopAnim(enemy, 'idle');
      this.guideCtrl.showGuideStep('click_guide_7');
      rBox201.active = true;
      this.layOutClues(iLayer202, [
        ['熊奎', 'start_one_button_11', rBox201, this.#rivalStep],
        ['顾冬生', 'start_one_button_8', rBox202, this.#lastStep],
      ]);
      report(G31);
    });
  }

  #rivalStep(): void {
    this.guideCtrl.requireClickFinishedGuide('click_guide_7');
    this.revealClue(this.dd.iLayer202, 0);
    this.#answer('5', 'idle');
    // The hero's area opens while the rival is still speaking; until then the second layer offers
    // a single tap.
    this.dd.rBox202.active = true;
  }

  #lastStep(): void {
    const { enemy, girl, iLayer202 } = this.dd;
    this.showBlockInPutView();
    this.revealClue(iLayer202, 1);
    this.rolePlayLoopAnim(enemy, 'idle2');
    this.rolePlayLoopAnim(girl, 'hopeful');
    // The inner #act is wrapped in a function because it starts the enemy's talking at once;
    // called directly it would have him talk during the boy's line.
    this.#answer('6', 'shengqi2', () => this.sayById('manSay', this.#act('manSay', 'idle')));
  }

  showWin(): void {
    const { LoadingMgr, StoryPlotDataMgr } = qel;
    StoryPlotDataMgr.requireAddFinishedPlot(PlotID.P1);
    whenGameIsReady(() => LoadingMgr.loadResourceToHall(() => {}, false));
    // scheduleOnce and not later: this has to run even when isOver is set.
    this.scheduleOnce(() => {
      LoadingMgr.loadFirstHomePrefab(() => {});
      const curtain = this.crossSceneCtrl;
      curtain.showCrossSceneAnim(0.5, () => curtain.showLabBlackText(epilogue, true, 4, () => this.gotoHall()));
    }, 5);
  }
  btnFinishPlotCall(): void {
    qel.StoryPlotDataMgr.requireAddFinishedPlot(PlotID.P1);
    this.crossSceneCtrl.showCrossSceneAnim(1.2, () => this.gotoHall());
  }
  initBackBtnCall(): void {
    whenGameIsReady(() => qel.PopupLemb.showView(ViewInfo.OfficeView));
  }
}
