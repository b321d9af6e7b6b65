/*
 * Lends copies of a template node under one pool key, plays their particles for a while and takes
 * them back. Showing goes from createNode to showFn, which waits out the given seconds before
 * RecycleNode stops the shower and, after a second delay, returns the node.
 */
import { type Node, Particles, type Point } from '#engine';
import { WriteLevel_pool } from '../../mixins/pools/WriteLevel_pool.ts';

/** Short showers, copied from one node with particles and used again. */
export class ParticleSystemPool extends WriteLevel_pool(class {}) {
  node: Node;
  readonly poolKey: string;

  constructor(template: Node, poolKey = template.name) {
    super();
    this.node = template;
    this.poolKey = poolKey;
    this.add_node_map(poolKey, template);
  }

  getNode(): Node {
    return this.node;
  }
  /** Another template; the spare nodes of the old one go. */
  refreshToNodeMap(template: Node): void {
    this.remove_pool(this.poolKey);
    this.add_node_map(this.poolKey, template);
    this.node = template;
  }

  createNode(parent: Node, worldPosition: Point): Node {
    // Opacity must be set again here, since a recycled node went back with 0.
    return Object.assign(this.get_node_by_pool(this.poolKey)!, { parent, worldPosition, active: true, opacity: 255 });
  }
  show(parent: Node, world: Point, seconds = 0.5, done?: () => void): void {
    this.showFn(this.createNode(parent, world).getComponent(Particles)!, seconds, done);
  }
  /** For as long as one particle lives. */
  showOnce(parent: Node, world: Point, done?: () => void): void {
    this.show(parent, world, this.node.getComponent(Particles)!.life[1], done);
  }
  showFn(particles: Particles, seconds: number, done?: () => void): void {
    particles.restart();
    particles.scheduleOnce(() => {
      // The callback runs once the shower is stopped, while the node is still on its way to the
      // pool. With a life of 0.8, showOnce reports at 0.8 seconds and the node is back at about
      // 1.6.
      this.RecycleNode(particles.node, particles);
      done?.();
    }, seconds);
  }
  RecycleNode(node: Node, particles: Particles, seconds = particles.life[1]): void {
    particles.stop();
    node.opacity = 0;
    particles.scheduleOnce(() => this.put_node_by_pool(this.poolKey, node), seconds);
  }
}
