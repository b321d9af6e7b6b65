/*
 * Plays the scene at the window: DaYe walks in, says two lines and leaves, then the visitors come
 * one at a time. Control passes through callbacks: the end of a walk, a line or an animation
 * starts the next step. A visitor's arrival sets #visitor, the end of the line about the chosen
 * item sets #picked, and a verdict needs both. A right verdict leads back to #receiveNext, a wrong
 * one to #wreck; when the list runs out the plot is won.
 */
import { animate, by, type Node, Sprite, to } from '#engine';
import { PlotID, qel, ScenePlotConst, SpineUtils, TipsHelper } from '#framework';
import type { Done } from '../stage/configs.ts';
import { StoryPlotActionUtils } from '../stage/StoryPlotActionUtils.ts';
import { StoryPlotGamePlayBase, showOnly } from '../stage/StoryPlotGamePlayBase.ts';
import type { StoryPlot202 } from './StoryPlot202.ts';
import type { Item, Visitor } from './visitors.ts';

/** From out of sight to the window, and from there into the company. */
const way = 650;

const tell = (desc: string, yesCb: Done) => TipsHelper.showConfirmView({ desc, yesCb, btnNoVisible: false });

/** Each visitor is handed one of two items, and then let in or shut out. */
export class StoryPlotGamePlayV202 extends StoryPlotGamePlayBase {
  declare dd: Nodes<'StoryPlot202'>;
  declare level: StoryPlot202;

  /**
   * Index of the next visitor in the list. It lives only in this component, so a scene loaded
   * afresh starts with the first again.
   */
  #received = 0;
  #visitor: Visitor | null = null;
  /** From the end of its line until a button is pressed. */
  #picked: Item | null = null;

  initScene1(): void {
    const { DaYe, btnYes, btnNo, btnInfo, sprPnlBlack, EmployeesInfoPnl } = this.dd;
    this.onClick(btnYes, () => this.#judge(true));
    this.onClick(btnNo, () => this.#judge(false));
    this.onClick(btnInfo, () => this.#showCard());
    this.onClick(sprPnlBlack, () => (EmployeesInfoPnl.active = false));
    const stepAside = () => {
      this.#walk(DaYe, () => {
        DaYe.active = false;
        this.#receiveNext();
      });
    };
    this.#walkIn(DaYe, () => {
      this.rolePlayLoopAnim(DaYe, 'say');
      this.#say('1', () => this.#say('2', stepAside));
    });
  }

  #say(line: string, done: Done): void {
    // Once the plot is over the chain stops here, so a line that ends late cannot start another
    // step.
    this.sayById(line, () => this.isOver || done());
  }
  /** Shows the gate or the wreck, and plays it once. */
  #play(figure: Node, animation: string, sound: string, done: Done): void {
    figure.active = true;
    this.playSoundEffect(sound);
    this.rolePlayOnceAnimNextLoopAnimWithCallback(figure, animation, null, done);
  }
  #walk(role: Node, done: Done): void {
    this.rolePlayLoopAnim(role, 'walk');
    this.playSoundEffect('steps');
    // The move is relative: #walkIn first sets the role 650 to the right, so this brings it to its
    // own place, and a second walk takes it 650 to the left of that.
    animate(role, by(1, { x: -way }), () => {
      this.rolePlayLoopAnim(role, 'idle');
      if (!this.isOver) done();
    });
  }
  #walkIn(role: Node, done: Done): void {
    role.x += way;
    role.active = true;
    this.#walk(role, done);
  }

  /** After the last one the plot is won. */
  #receiveNext(): void {
    const { iconItem, itemHint } = this.dd;
    // Reads at 0, 1 and 2 give the three visitors; at 3 there is none, and the plot finishes.
    const visitor = this.level.createRoleInfoCfg().at(this.#received++);
    if (!visitor) return this.finishePlotCb();
    // No dossier can be opened for the last visitor while the next one is still walking.
    this.#visitor = null;
    this.#walkIn(this.dd[visitor.role], () => {
      this.#visitor = visitor;
      iconItem.active = itemHint.active = true;
      for (const [i, { label, icon }] of visitor.items.entries()) {
        this.fillCard(iconItem.children[i], this.cardFace(label, icon));
        this.onClick(iconItem.children[i], () => this.#hand(visitor, i));
      }
    });
  }

  #showCard(): void {
    if (!this.#visitor) return;
    this.dd.EmployeesInfoPnl.active = true;
    showOnly(this.dd[this.#visitor.card]);
  }

  #unmasks({ line }: Item): boolean {
    // An item unmasks when its line has a tip: with tips on 4, 6 and 8 that is the second item of
    // each visitor. Taking a tip away would thus change the verdict too.
    return line in this.ctrl.getTipsConfig()!;
  }

  #hand(visitor: Visitor, index: number): void {
    const { iconItem, itemHint, verdictHint, puff, [visitor.role]: role } = this.dd;
    const item = visitor.items[index];
    iconItem.active = itemHint.active = false;
    for (const card of iconItem.children) card.find('sprIcon')!.getComponent(Sprite)!.frame = null;
    if (this.#unmasks(item)) {
      SpineUtils.setSkin(role, 'unmasked');
      StoryPlotActionUtils.playFadeOutAnim(puff, 0.35, 0.15);
      this.playSoundEffect('unmask');
    }
    SpineUtils.changeSlot(role, 'handed', index);
    this.rolePlayLoopAnim(role, item.during);
    this.#say(item.line, () => {
      this.rolePlayLoopAnim(role, item.after);
      this.#picked = item;
      verdictHint.active = true;
    });
  }

  #judge(admits: boolean): void {
    const [visitor, item] = [this.#visitor, this.#picked];
    // A press before the line's end finds no item, and a second press after the verdict finds it
    // cleared, so both do nothing.
    if (!visitor || !item) return;
    this.#picked = null;
    this.dd.verdictHint.active = false;
    this.showBlockInPutView();
    if (admits) this.#admit(visitor);
    else this.#shutOut(visitor, this.#unmasks(item));
  }

  #admit(visitor: Visitor): void {
    const role = this.dd[visitor.role];
    const vanish = () => {
      animate(role, to(0.12, { opacity: 0 }));
      // Waits out the same 0.12 as the fade, so the wreck begins when the visitor has faded.
      this.later(0.12, () => this.#wreck(visitor));
    };
    this.#walk(role, () => this.#say('9', vanish));
  }

  /** The gate only holds against somebody who was found out. */
  #shutOut(visitor: Visitor, holds: boolean): void {
    const { ZhaMen } = this.dd;
    const goOn = () => {
      ZhaMen.active = false;
      this.hideBlockInPutView();
      this.#receiveNext();
    };
    this.#play(ZhaMen, 'play', 'gateDown', () => {
      this.dd[visitor.role].active = false;
      if (!holds) this.rolePlayLoopAnim(ZhaMen, 'play2');
      this.#say('9', () => (holds ? this.#play(ZhaMen, 'play3', 'gateUp', goOn) : this.#wreck(visitor)));
    });
  }

  #wreck({ wreck }: Visitor): void {
    this.dd.ZhaMen.active = false;
    // If finishing or going back has already taken the exit during the wreck, the failure message
    // is not shown.
    this.#play(this.dd.TuLian, wreck, 'wreck', () => this.takeExit() && this.showFail());
  }

  showFail(): void {
    tell('公司被破坏，\n请重新来。', () => qel.SceneMgr.loadStoryPlotScene(ScenePlotConst.StoryPlot202));
  }
  showWin(): void {
    qel.StoryPlotDataMgr.requireAddFinishedPlot(PlotID.P202);
    tell('这些怪人是从哪儿来的？\n去问问村长耿大爷吧。', () => this.initBackBtnCall());
  }
  btnFinishPlotCall(): void {
    this.showWin();
  }
  initBackBtnCall(): void {
    qel.LevelResultMgr.registerCloseGameAfterCallback(() => qel.LevelGameMgr.closeLevelWithGoRichAndOpenTargetView());
    qel.SceneMgr.loadHallScene();
  }
}
