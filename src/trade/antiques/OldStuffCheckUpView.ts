/*
 * Holds the antique and moves from the brushing panel to the result panel. The phase goes from
 * process to result to left, or straight to left, and late answers are checked against it. The
 * appraisal arrives as an event and the antique loads after that, so brushing may begin before it
 * is there; the number of cleaned layers is kept here to let it catch up.
 */
import { animate, forever, type Node, Particles, set, settings, stopAnimations, to } from '#engine';
import { BasePopup, type GBigNum, qel, ViewInfo, WEvent } from '#framework';
import { type OldStuff, OldStuffSelectUtils } from './OldStuff.ts';
import { type Appraisal, steps } from './OldStuffCheckUpMgr.ts';
import { addPanel, type Prefab } from './panels.ts';

const fade = 0.5;

/** The bought antique on the appraisers' table: it is brushed and bid for, then sold or kept. */
export class OldStuffCheckUpView extends BasePopup {
  static settings = settings({ ProcessUIPrefab: 'prefab', ResultUIPrefab: 'prefab' });
  declare dd: Nodes<'OldStuffCheckUpView'>;

  ProcessUIPrefab: Prefab = null;
  ResultUIPrefab: Prefab = null;
  /** A video may answer when the stage that asked for it is over. */
  phase: 'process' | 'result' | 'left' = 'process';
  #info!: Appraisal;
  #process!: Node;
  #stuff?: OldStuff;
  #cleaned = 0;

  onStart(): void {
    this.autoSearchNode();
    const { dd } = this;
    // Both listeners are set before the process panel is added, as that panel asks for the
    // appraisal when it starts.
    this.eventOn(WEvent.OldStuffCheckUpInfo, this.#setOnTable);
    this.eventOn(WEvent.OldStuffPreResult, this.showResult);
    this.#process = addPanel(dd.pnlMain, this.ProcessUIPrefab, this);
    animate(dd.sprDesc, forever(to(1, { scale: 1.2 }), to(1, { scale: 1 })));
    qel.AudioCtrl.preloadAudio('OldStuffClean');
    this.onClick(dd.btnClose, () => {
      // Closing gives the antique up before the shop is shown again.
      qel.OldStuffMgr.requireGiveUpSelectOldStuff();
      this.backToShop();
    });
  }
  backToShop(): void {
    // Set first, so a video that answers later neither sells nor opens a result.
    this.phase = 'left';
    this.closeSelf();
    qel.PopupLemb.showView(ViewInfo.OldStuffView);
  }

  #setOnTable(info: Appraisal): void {
    this.#info = info;
    OldStuffSelectUtils.loadOldStuffById(
      info.id,
      (node, stuff) => {
        this.#stuff = stuff;
        // Has to come before the node is added, since OldStuff applies the value at its start.
        stuff.setReal(info.isReal);
        this.dd.nodeCenter.addChild(node);
        // If two layers were brushed while it loaded, layers 1 and 2 are hidden right away.
        this.#cleanUpTo(this.#cleaned);
      },
      this,
    );
  }
  #cleanUpTo(step: number): void {
    this.#cleaned = step;
    // Starts from layer 1 each time, which covers skipped steps; hiding a layer twice changes
    // nothing.
    for (let layer = 1; layer <= step; layer++) this.#stuff?.hideByStep(layer);
    this.dd.skeCa.active = false;
  }

  brush(step: number, done: () => void): void {
    const { skeCa, nodeCenter, burst } = this.dd;
    skeCa.active = true;
    // Until the antique has loaded, the brush works at the centre of the table.
    skeCa.worldPosition = burst.worldPosition = this.#stuff?.getStepWPos(step) ?? nodeCenter.worldPosition;
    qel.AudioCtrl.playSound('OldStuffClean');
    // Bound to the view, so that showResult can stop it; then neither the cleaning nor done
    // happens.
    animate(this, 1, () => {
      this.#cleanUpTo(step);
      burst.getComponent(Particles)!.restart();
      animate(nodeCenter, set({ scale: 1.07 }), to(0.3, { scale: 1 }, 'backOut'));
      done();
    });
  }

  /** With a price it was settled early. */
  showResult(price: GBigNum | null, turn: number): void {
    // An early sale and the last step may both ask for the result; the first one counts.
    if (this.phase !== 'process') return;
    this.phase = 'result';
    const { dd } = this;
    const { isReal } = this.#info;
    // Drops a brushing under way, whose end would start another talk behind the result.
    stopAnimations(this);
    // An early sale leaves layers on, so all four go before the verdict is shown.
    this.#cleanUpTo(steps);
    // The panel stays for the length of the fade, and a tap on it must not start another step.
    this.#process.isTouchable = false;
    animate(this.#process, to(fade, { opacity: 0 }), () => this.#process.destroy());
    const result = addPanel(dd.pnlMain, this.ResultUIPrefab, this, price, turn, this.#info);
    animate(result, to(fade, { opacity: 255 }));
    (isReal ? dd.sprLightReal : dd.sprLightFake).active = true;
    dd.sprDesc.active = false;
    qel.AudioCtrl.playSound(isReal ? 'OldStuffReal' : 'OldStuffFake');
  }
}
