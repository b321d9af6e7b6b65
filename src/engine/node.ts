import { type Container, Matrix } from 'pixi.js';
import type { Component } from './component.ts';
import { View } from './display/view.ts';
import { Events } from './events.ts';
import { type Box, boxAround, type Point, union } from './geometry.ts';
import { activate, deactivate, disable, life, load, refreshEnabled } from './life.ts';

/** How a picture meets what lies under it: "multiply" darkens that, "add" and "screen" brighten it. */
export type Blend = 'inherit' | 'normal' | 'multiply' | 'add' | 'screen';

declare global {
  /** Whoever keeps something on nodes adds its own names here. */
  interface NodeData {}
}

/** The component that draws a node's own picture; it hears of the node's changes first. */
export interface Painter {
  /** The node's size may be out of date until `fitNode`. */
  isStale: boolean;
  fitNode(): void;
  /** At the end of the frame. */
  settle(): void;
  nodeChanged(what: 'size' | 'anchor' | 'color'): void;
}

/**
 * One thing in the scene: a place, a box, components and children. Places are relative to the parent's anchor point,
 * y points up, angles are degrees counter-clockwise. Children are kept in drawing order: by z-order, then as they came.
 */
export class Node {
  /** What the renderer draws; its names and its order stay behind this class. */
  readonly view = new View();
  name: string;
  isValid = true;
  /** Active, like all its ancestors, in the running scene. */
  activeInHierarchy = false;
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  /** False: neither it nor anything inside takes touches; they go to what lies under it. */
  isTouchable = true;
  /** What lies under it hears of its touches too. */
  letsTouchesThrough = false;
  /** What scripts keep on it. */
  readonly data: NodeData = {};
  painter: Painter | null = null;

  #parent: Node | null = null;
  #active = true;
  #opacity = 255;
  #color = 0xffffff;
  #width = 0;
  #height = 0;
  #anchorX = 0.5;
  #anchorY = 0.5;
  #zIndex = 0;
  #content: Container | null = null;
  #events: Events | null = null;

  constructor(name = '') {
    this.name = name;
  }

  get x(): number {
    return this.view.x;
  }
  set x(x: number) {
    this.view.x = x;
  }
  get y(): number {
    return 0 - this.view.y;
  }
  set y(y: number) {
    this.view.y = 0 - y;
  }
  get position(): Point {
    return { x: this.x, y: this.y };
  }
  set position({ x, y }: Point) {
    this.view.position.set(x, 0 - y);
  }
  get angle(): number {
    return 0 - this.view.angle;
  }
  set angle(degrees: number) {
    this.view.angle = 0 - degrees;
  }
  get scaleX(): number {
    return this.view.scale.x;
  }
  set scaleX(scale: number) {
    this.view.scale.x = scale;
    this.#events?.emit('scale-changed');
  }
  get scaleY(): number {
    return this.view.scale.y;
  }
  set scaleY(scale: number) {
    this.view.scale.y = scale;
    this.#events?.emit('scale-changed');
  }
  /** Both at once; reads the horizontal one. */
  get scale(): number {
    return this.scaleX;
  }
  set scale(scale: number) {
    this.view.scale.set(scale);
    this.#events?.emit('scale-changed');
  }

  /** 0 to 255; what lies inside fades with it. */
  get opacity(): number {
    return this.#opacity;
  }
  set opacity(opacity: number) {
    this.#opacity = Math.min(255, Math.max(0, opacity));
    this.view.fade(this.#opacity / 255);
  }
  /** Half transparent it is one picture, not parts through which one sees the next. That takes a texture while it lasts. */
  get fadesWhole(): boolean {
    return this.view.fadesWhole;
  }
  set fadesWhole(on: boolean) {
    this.view.fadesWhole = on;
  }
  /** 0xRRGGBB, multiplied into the node's own picture; children keep theirs. */
  get color(): number {
    return this.#color;
  }
  set color(color: number) {
    this.#color = color;
    this.painter?.nodeChanged('color');
    this.#events?.emit('color-changed');
  }
  /** Holds for what lies inside too. Each change of it in the drawing order costs a draw call. */
  get blend(): Blend {
    return this.view.blendMode as Blend;
  }
  set blend(blend: Blend) {
    this.view.blendMode = blend;
  }

  get width(): number {
    if (this.painter?.isStale) this.painter.fitNode();
    return this.#width;
  }
  set width(width: number) {
    this.setSize(width, this.height);
  }
  get height(): number {
    if (this.painter?.isStale) this.painter.fitNode();
    return this.#height;
  }
  set height(height: number) {
    this.setSize(this.width, height);
  }
  setSize(width: number, height: number): void {
    if (width === this.#width && height === this.#height) return;
    this.#width = width;
    this.#height = height;
    this.painter?.nodeChanged('size');
    this.#events?.emit('size-changed');
  }
  get anchorX(): number {
    return this.#anchorX;
  }
  get anchorY(): number {
    return this.#anchorY;
  }
  setAnchor(x: number, y = x): void {
    this.#anchorX = x;
    this.#anchorY = y;
    this.painter?.nodeChanged('anchor');
    this.#events?.emit('size-changed');
  }
  /** The node's own rectangle around its anchor point. */
  get ownBox(): Box {
    const { width, height } = this;
    return { x: -this.#anchorX * width, y: -this.#anchorY * height, width, height };
  }

  get parent(): Node | null {
    return this.#parent;
  }
  set parent(parent: Node | null) {
    if (parent) parent.addChild(this);
    else this.removeFromParent();
  }

  /** Adds at the end of its z-order, or at a place in the list. The child keeps its place relative to its parent. */
  addChild(child: Node, index = -1): Node {
    if (child.#parent !== this) {
      child.removeFromParent(this.activeInHierarchy && child.activeInHierarchy);
      child.#parent = this;
      this.#insert(child, index);
      this.#events?.emit('child-added', child);
      if (this.activeInHierarchy) activate(child);
    } else child.siblingIndex = index;
    return child;
  }

  /** Takes effect at once. A node that only moves within the running scene stays awake. */
  removeFromParent(staysAwake = false): void {
    const parent = this.#parent;
    if (!parent) return;
    parent.children.splice(parent.children.indexOf(this), 1);
    this.view.removeFromParent();
    this.#parent = null;
    if (!staysAwake) deactivate(this);
  }

  removeAllChildren(): void {
    for (const child of [...this.children]) child.removeFromParent();
  }
  destroyAllChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  get siblingIndex(): number {
    return this.#parent?.children.indexOf(this) ?? 0;
  }
  set siblingIndex(index: number) {
    const parent = this.#parent;
    if (!parent) return;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.#insert(this, index);
  }
  /** Lies over all siblings with a lower one, whatever their order. */
  get zIndex(): number {
    return this.#zIndex;
  }
  set zIndex(zIndex: number) {
    if (zIndex === this.#zIndex) return;
    this.#zIndex = zIndex;
    this.siblingIndex = -1;
  }

  /** Below 0 is the end. */
  #insert(child: Node, index: number): void {
    const { children } = this;
    let at = index < 0 ? children.length : Math.min(index, children.length);
    while (at > 0 && children[at - 1].#zIndex > child.#zIndex) at--;
    while (at < children.length && children[at].#zIndex < child.#zIndex) at++;
    children.splice(at, 0, child);
    this.view.addChildAt(child.view, at + (this.#content ? 1 : 0));
  }

  /** The first child of that name, or the one at the end of a path "a/b/c". */
  child(path: string): Node | null {
    let found: Node | null = this;
    for (const name of path.split('/')) found = found?.children.find(child => child.name === name) ?? null;
    return found;
  }

  /** The first node of that name in the tree below, parents before children. */
  find(name: string): Node | null {
    for (const child of this.children) {
      const found = child.name === name ? child : child.find(name);
      if (found) return found;
    }
    return null;
  }

  /** Calls for every node below, parents before children. */
  walk(visit: (node: Node) => void): void {
    for (const child of [...this.children]) {
      visit(child);
      child.walk(visit);
    }
  }

  /** The picture that this node itself shows, under its children. */
  get content(): Container | null {
    return this.#content;
  }
  set content(content: Container | null) {
    this.#content?.removeFromParent();
    this.#content = content;
    if (content) this.view.addChildAt(content, 0);
  }

  get active(): boolean {
    return this.#active;
  }
  set active(active: boolean) {
    if (active === this.#active || !this.isValid) return;
    this.#active = active;
    this.view.visible = active;
    if (!active) deactivate(this);
    else if (this.#parent?.activeInHierarchy) activate(this);
  }

  /** Invalid and asleep at once; it leaves its parent's list before the next frame. */
  destroy(): void {
    if (!this.isValid) return;
    this.active = false;
    this.#end();
    life.trash.push(this);
  }

  #end(): void {
    this.isValid = false;
    for (const component of [...this.components]) component.end();
    for (const child of [...this.children]) if (child.isValid) child.#end();
    this.#events?.clear();
  }

  /** By class or by its name as text; both find subclasses. */
  getComponent<T extends Component>(type: abstract new () => T): T | null;
  getComponent(type: string): Component | null;
  getComponent(type: any): any {
    return this.components.find(component => isOf(component, type)) ?? null;
  }
  getComponents<T extends Component>(type: abstract new () => T): T[] {
    return this.components.filter(component => isOf(component, type)) as T[];
  }
  getComponentInChildren<T extends Component>(type: abstract new () => T): T | null;
  getComponentInChildren(type: string): Component | null;
  getComponentInChildren(type: any): any {
    return this.getComponent(type) ?? first(this.children, child => child.getComponentInChildren(type));
  }
  getComponentsInChildren<T extends Component>(type: abstract new () => T): T[] {
    return [...this.getComponents(type), ...this.children.flatMap(child => child.getComponentsInChildren(type))];
  }

  addComponent<T extends Component>(type: new () => T, settings?: Partial<T>): T {
    const component = new type();
    (component as { node: Node }).node = this;
    component.onMade?.();
    if (settings) Object.assign(component, settings);
    this.components.push(component);
    if (this.activeInHierarchy) {
      load(component);
      refreshEnabled(component);
    }
    return component;
  }

  removeComponent(component: Component): void {
    const index = this.components.indexOf(component);
    if (index < 0) return;
    this.components.splice(index, 1);
    disable(component);
    component.end();
  }

  on(name: string, fn: (...args: any[]) => void, receiver?: unknown): void {
    (this.#events ??= new Events()).on(name, fn, receiver);
  }
  once(name: string, fn: (...args: any[]) => void, receiver?: unknown): void {
    (this.#events ??= new Events()).once(name, fn, receiver);
  }
  off(name: string, fn?: (...args: any[]) => void, receiver?: unknown): void {
    this.#events?.off(name, fn, receiver);
  }
  offReceiver(receiver: unknown): void {
    this.#events?.offReceiver(receiver);
  }
  listens(name: string): boolean {
    return this.#events?.has(name) ?? false;
  }
  emit(name: string, ...args: any[]): void {
    this.#events?.emit(name, ...args);
  }

  /** From this node's space, around its anchor point, to its parent's; y up. */
  get localMatrix(): Matrix {
    const turn = (this.angle * Math.PI) / 180;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    const { scaleX, scaleY } = this;
    return new Matrix(cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, this.x, this.y);
  }
  /** From this node's space to the world: the visible area's left bottom is its origin. */
  get worldMatrix(): Matrix {
    const matrix = this.localMatrix;
    for (let node = this.#parent; node; node = node.#parent) matrix.prepend(node.localMatrix);
    return matrix;
  }
  toWorld(point: Point = { x: 0, y: 0 }): Point {
    const { x, y } = this.worldMatrix.apply(point);
    return { x, y };
  }
  toLocal(world: Point): Point {
    const { x, y } = this.worldMatrix.applyInverse(world);
    return { x, y };
  }
  get worldPosition(): Point {
    return this.toWorld();
  }
  set worldPosition(world: Point) {
    this.position = this.#parent ? this.#parent.toLocal(world) : world;
  }

  /** Changes the parent and keeps place, angle and size in the world. */
  moveTo(parent: Node, index?: number): void {
    const matrix = this.worldMatrix.prepend(parent.worldMatrix.invert());
    parent.addChild(this, index);
    this.position = { x: matrix.tx, y: matrix.ty };
    const scaleX = Math.hypot(matrix.a, matrix.b);
    const mirrored = matrix.a * matrix.d - matrix.b * matrix.c < 0;
    // a mirrored node keeps its mirror on the axis where it had it
    const flipX = mirrored && this.scaleX < 0 ? -1 : 1;
    this.angle = (Math.atan2(matrix.b * flipX, matrix.a * flipX) * 180) / Math.PI;
    this.scaleX = scaleX * flipX;
    this.scaleY = Math.hypot(matrix.c, matrix.d) * (mirrored && flipX > 0 ? -1 : 1);
  }

  /** The upright rectangle around the node's own, after all transforms; inactive nodes have one too. */
  get worldBox(): Box {
    return boxAround(this.ownBox, this.worldMatrix);
  }
  /** The same with everything active inside. */
  get worldBoxWithChildren(): Box {
    const boxes = this.children.filter(child => child.active).map(child => child.worldBoxWithChildren);
    return union([this.worldBox, ...boxes].filter(box => box.width > 0 || box.height > 0)) ?? this.worldBox;
  }
}

const first = <T, R>(list: T[], find: (item: T) => R | null): R | null => {
  for (const item of list) {
    const found = find(item);
    if (found) return found;
  }
  return null;
};

const isOf = (component: Component, type: string | (abstract new () => Component)): boolean => {
  if (typeof type !== 'string') return component instanceof type;
  for (let proto = Object.getPrototypeOf(component); proto; proto = Object.getPrototypeOf(proto))
    if (proto.constructor.name === type) return true;
  return false;
};
