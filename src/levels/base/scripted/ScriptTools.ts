import { type Box, type Component, loop, type Node, type Point, Sprite } from '#engine';
import { ImageManager, Log, minus, nodeMap, PointUtils, RandomUtils } from '#framework';

/** Waiting, finding and placing, for scripts that are written with `await`. What still waits ends with the level. */
export class ScriptTools {
  readonly level: Component;

  constructor(level: Component) {
    this.level = level;
  }

  /** 0 is half a second. */
  sleep(seconds = 0): Promise<void> {
    return new Promise(done => this.level.scheduleOnce(() => done(), seconds || 0.5));
  }

  /** It stays at its place in the world. */
  setParent(node: Node, parent: Node): void {
    const { worldPosition } = node;
    Object.assign(node, { parent, worldPosition });
  }
  setNodeWps(node: Node, reference: Node): void {
    node.worldPosition = reference.worldPosition;
  }
  /** The place that puts the node on the other. */
  getPos(node: Node, reference: Node): Point {
    return node.parent!.toLocal(reference.worldPosition);
  }
  getWorldBoundingBox(node: Node): Box {
    return node.worldBox;
  }
  /** Of the way from `a` to `b`; straight left is −180. */
  getAngle(a: Point, b: Point): number {
    const angle = PointUtils.getAngleByVector(minus(b, a));
    return angle === 180 ? -180 : angle;
  }

  getNodeByName(name: string, root = loop.scene!): Node[] {
    const found: Node[] = [];
    root.walk(node => node.name === name && found.push(node));
    return found;
  }
  /** The scene's nodes by name, with their places in the order of drawing. */
  renderingLevel(): Record<string, { node: Node; index: number } | undefined> {
    const nodes: Node[] = [];
    loop.scene!.walk(node => nodes.push(node));
    return Object.fromEntries(nodes.map((node, index) => [node.name, { node, index }]));
  }
  nodeMount(root: Node, owner: { KK?: Record<string, Node> }): void {
    this.nodeMount2(root, owner, 'KK');
  }
  nodeMount2<Field extends string>(root: Node, owner: { [Key in Field]?: Record<string, Node> }, field: Field): void {
    owner[field] = nodeMap<string>(root);
  }

  arrayRandom<T>(list: T[]): T[] {
    RandomUtils.randSortArray(list);
    return list;
  }
  /** Without `max` itself. */
  trandom(min: number, max: number): number {
    return RandomUtils.randInt(min, max);
  }

  getImg(url: string, node: Node): Promise<void> {
    return new Promise(done =>
      ImageManager.instance.setNetWorkTexture2D(url, node, error => {
        if (error) Log.pLog('PirnTEXT 图片加载出现错误', error);
        else if (!node.getComponent(Sprite)) Log.pLog('PirnTEXT 不是一个图片节点', node);
        done();
      }),
    );
  }
}
