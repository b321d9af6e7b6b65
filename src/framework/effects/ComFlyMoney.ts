import { animate, copy, type Node, NodePool, type Point, parallel, settings, stopAnimations, to } from '#engine';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { BaseComponent } from '../ui/BaseComponent.ts';
import { Random2DUtils } from '../values/Random2DUtils.ts';
import { RandomUtils } from '../values/RandomUtils.ts';

export interface FlyOptions {
  startCallback?: () => void;
  moneyNode?: Node;
  /** In the world. */
  wEndPos?: Point;
  parent?: Node;
  totalMoneyNum?: number;
  radius?: number;
  /** Itself excluded. */
  maxRadius?: number;
  /** For all but one of several bursts at a time; holds for this one only. */
  isSilent?: boolean;
}

/** Money that bursts from a point and flies to where it is counted. */
export class ComFlyMoney extends BaseComponent {
  static settings = settings('endPosIsNode', 'endPos', { sprMoney: 'node', parentNode: 'node', endNode: 'node' });
  /** What is copied for each piece. */
  sprMoney: Node | null = null;
  /** The layer in which they fly. */
  parentNode: Node | null = null;
  endPosIsNode = true;
  endNode: Node | null = null;
  /** In the layer. */
  endPos: Point = { x: 0, y: 0 };

  #pool = new NodePool();
  #startCallback: (() => void) | null = null;
  #count = 10;
  #radius = 180;
  #maxRadius = 181;

  onDestroy(): void {
    this.#pool.clear();
  }

  hasSprMoney(): boolean {
    return !!this.sprMoney;
  }
  hasParentNode(): boolean {
    return !!this.parentNode;
  }
  hasMustNode(): boolean {
    return this.hasSprMoney() && this.hasParentNode();
  }
  getMoneyNode(): Node {
    return this.#pool.get() ?? copy(this.sprMoney!);
  }
  putMoneyNode(money: Node): void {
    money.active = false;
    if (this.isValid) this.#pool.put(money);
    else money.destroy();
  }

  /** From a point of the world, or from the middle of the layer. All options but the end hold for later bursts too. */
  playFlyMoneyAnim(
    worldStart?: Point | null,
    options: FlyOptions = { totalMoneyNum: 10, radius: 180, maxRadius: 181 },
  ): void {
    this.#startCallback = options.startCallback ?? this.#startCallback;
    this.sprMoney = options.moneyNode ?? this.sprMoney;
    this.parentNode = options.parent ?? this.parentNode;
    this.#count = options.totalMoneyNum ?? this.#count;
    this.#radius = options.radius ?? this.#radius;
    this.#maxRadius = options.maxRadius ?? this.#maxRadius;
    const layer = this.parentNode;
    if (!layer?.isValid || !this.sprMoney?.isValid) return Log.error('ComFlyMoney sprMoney == null ');

    const start = worldStart ? layer.toLocal(worldStart) : { x: 0, y: 0 };
    const goal = options.wEndPos ?? (this.endPosIsNode ? this.endNode?.worldPosition : null);
    const end = goal ? layer.toLocal(goal) : this.endPos;
    if (!options.isSilent) qel.AudioCtrl.playSound('FlyMoney');
    this.#startCallback?.();
    for (let i = 0; i < this.#count; i++) {
      const angle = (2 * Math.PI * i) / this.#count + Random2DUtils.randInt(-5, 5);
      this.#fly(
        layer,
        start,
        { x: start.x + Math.cos(angle) * this.#reach(), y: start.y + Math.sin(angle) * this.#reach() },
        end,
      );
    }
  }
  #reach(): number {
    return RandomUtils.randInt(this.#radius, this.#maxRadius);
  }

  #fly(layer: Node, start: Point, burst: Point, end: Point): void {
    const money = layer.addChild(this.getMoneyNode());
    const { scale } = this.sprMoney!;
    money.position = start;
    money.scale = scale * 0.3;
    money.angle = 0;
    money.active = true;
    const [out, turn] = [RandomUtils.randFloat(0.2, 0.27), RandomUtils.randFloat(-50, 50)];
    animate(
      money,
      parallel(to(out, { position: burst, scale }, 'cubicOut'), to(out, { angle: turn }, 'sineOut')),
      RandomUtils.randFloat(0, 0.1),
      parallel(to(0.3, { position: end }, 'quadIn'), to(0.3, { scale: scale * 0.6, angle: 0 }, 'sineIn')),
      () => this.#hop(),
      0.04,
      () => this.putMoneyNode(money),
    );
  }
  /** The end node jumps at each piece that arrives. */
  #hop(): void {
    const { endNode } = this;
    if (!endNode?.isValid) return;
    stopAnimations(endNode, ComFlyMoney);
    endNode.scale = 1.3;
    animate(endNode, to(0.25, { scale: 1 }, 'sineOut')).tag = ComFlyMoney;
  }
}
