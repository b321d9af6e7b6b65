/*
 * Shows an antique with its dirt, outline, numbers and mark of real or fake. The setters only
 * store their values and onStart applies them, so they must be called before the start. The
 * methods that show, hide or locate nodes at once need fload to have run.
 */
import type { Node, Point } from '#engine';
import { BaseComponent, Loader2DUtils, Log } from '#framework';

/**
 * The literal types let names such as lab1 be checked against the known nodes.
 */
const layers = [1, 2, 3, 4] as const;

/** An antique under its four layers of dirt. What is set counts from its start on. */
export class OldStuff extends BaseComponent {
  declare dd: Nodes<'OldStuff'>;

  #scale = 1;
  #hasOutline = false;
  #standsOnNode = false;
  #hasNumbers = false;
  #isReal = false;

  fload(): void {
    this.autoSearchNode();
  }
  onStart(): void {
    const { dd } = this;
    this.node.scale = this.#scale;
    this.showOutLineNow(this.#hasOutline);
    // Moves the content against the bottom marker: a marker at y -40 puts it at y 40.
    if (this.#standsOnNode) dd.nodeContent.position = { x: 0, y: -dd.nodeBottom.y };
    for (const layer of layers) dd[`lab${layer}`].active = this.#hasNumbers;
    dd.sprReal.active = this.#isReal;
    dd.sprFake.active = !this.#isReal;
  }

  setScale(scale: number): void {
    this.#scale = scale;
  }
  showOutLine(isShown: boolean): void {
    this.#hasOutline = isShown;
  }
  setCententIsBottom(standsOnNode: boolean): void {
    this.#standsOnNode = standsOnNode;
  }
  setDisplayNumber(isShown: boolean): void {
    this.#hasNumbers = isShown;
  }
  setReal(isReal: boolean): void {
    this.#isReal = isReal;
  }

  showOutLineNow(isShown: boolean): void {
    // The flag is stored too, or onStart would undo a call made before it.
    this.dd.sprOutLine.active = this.#hasOutline = isShown;
  }
  hideByStep(step: number): void {
    // Step 1 is layers[0]; 0 and 5 find no layer and are logged.
    const layer = layers[step - 1];
    if (layer) this.dd[`spr${layer}`].active = this.dd[`lab${layer}`].active = false;
    else Log.error('OldStuff  步骤不在范围内,step = ', step);
  }
  getStepWPos(step: number): Point {
    // There is no range check here, so the step must be 1 to 4.
    return this.dd[`lab${layers[step - 1]}`].worldPosition;
  }
}

export const OldStuffSelectUtils = {
  // The prefab must have OldStuff on its root node, which the callback takes for granted.
  loadOldStuffById: (id: number, loaded: (node: Node, stuff: OldStuff) => void, owner: BaseComponent): void =>
    Loader2DUtils.loadPrefabSucCallbackNode(
      'AllView',
      `OldStuffRes/Stuff/OldStuff${id}`,
      node => loaded(node, node.getComponent(OldStuff)!),
      owner,
    ),
};
