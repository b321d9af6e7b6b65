import { animate, type Point, stopAnimations, to } from '#engine';
import { Array2DUtils, BaseComponent } from '#framework';
import { ThrowCircleColorList } from '../ThrowCircleConst.ts';
import { ThrowCircleStatic } from '../ThrowCircleStatic.ts';
import { TCVOutline } from './TCVOutline.ts';

const topSpeed = 2000;
const deceleration = 1500;
/** Of a ring in a pile. */
const thickness = 13;
/** The share of its time that a ring is in the air; it slides the rest. */
const airborne = 0.8;
/** How large it looks at the back wall. */
const farScale = 0.6;

/** A ring. Its node goes straight over the ground and decides the hit; its picture flies an arc above that. */
export class TCVCircle extends BaseComponent {
  declare dd: Nodes<'TCVCircle'>;

  #direction: Point = { x: 0, y: 1 };
  #startY = 0;
  #wallY = 0;
  #firstSpeed = 0;
  /** 0 while it lies. */
  #speed = 0;

  fload(): void {
    this.autoSearchNode();
    this.dd.sprCircle1.color = this.dd.sprCircle2.color = Array2DUtils.randomVal(ThrowCircleColorList)!;
    this.eventOn('ThrowCircleTouchStart', () => this.#hold(-12, 1.08));
    this.eventOn('ThrowCircleTimeTooShort', () => this.#hold(0, 1));
  }
  getColor(): number {
    return this.dd.sprCircle1.color;
  }

  /** Drops it on a pile of so many, before a wall at that height. */
  layOn(pile: number, wallY: number): void {
    const { nodeHoop, sprShadow } = this.dd;
    this.#startY = this.node.y;
    this.#wallY = wallY;
    sprShadow.active = !pile;
    nodeHoop.y = 60 + 3 * pile * thickness;
    animate(nodeHoop, to(0.3, { y: pile * thickness }, 'bounceOut'));
  }
  #hold(y: number, scale: number): void {
    stopAnimations(this.dd.nodeLook);
    animate(this.dd.nodeLook, to(0.2, { y, scale }, 'backOut'));
  }

  fly(angle = 90, power = 10): void {
    const turn = (angle * Math.PI) / 180;
    const percent = 25 + ((power - 10) * 71) / 90;
    this.#direction = { x: Math.cos(turn), y: Math.sin(turn) };
    this.#speed = this.#firstSpeed = (topSpeed * percent) / 100;
    for (const node of [this.dd.nodeLook, this.dd.nodeHoop]) stopAnimations(node);
    this.dd.sprShadow.active = true;
    this.emit('ThrowCircleCircleFly', this);
  }

  update(dt: number): void {
    if (!this.#speed) return;
    this.node.x += this.#direction.x * this.#speed * dt;
    this.node.y += this.#direction.y * this.#speed * dt;
    this.#speed -= deceleration * dt;
    if (this.#speed <= 1) this.#speed = 0;
    this.#pose();
    if (this.#speed) return;
    // there is no ground to lie on: it drops behind the booth
    if (this.#far > 1) animate(this.dd.nodeLook, to(0.25, { y: -40, opacity: 0 }, 'quadIn'));
    this.emit('ThrowCircleCircleStop', this.#landing(), this);
  }

  /** 0 at the start, 1 at the back wall. */
  get #far(): number {
    return (this.node.y - this.#startY) / (this.#wallY - this.#startY);
  }
  #pose(): void {
    const { nodeLook, nodeHoop, sprShadow } = this.dd;
    nodeLook.y = 0;
    nodeLook.scale = farScale ** this.#far;
    const flown = Math.min(1, (1 - this.#speed / this.#firstSpeed) / airborne);
    const arc = 4 * flown * (1 - flown);
    nodeHoop.y = arc * this.#firstSpeed * 0.15;
    nodeHoop.angle = arc * 12 * Math.sin(flown * 9);
    sprShadow.opacity = this.#far > 1 ? 0 : 255 - 190 * arc;
  }

  /** The nearest box of those that it touches. */
  #landing(): TCVOutline[] {
    const { x, y } = this.node.worldPosition;
    const distance = ({ node: { worldPosition: at } }: TCVOutline) => Math.hypot(at.x - x, at.y - y);
    const touched = ThrowCircleStatic.TCVItemMgr?.getColliderItemList(this.getComponent(TCVOutline)!) ?? [];
    return touched.sort((a, b) => distance(a) - distance(b)).slice(0, 1);
  }
}
