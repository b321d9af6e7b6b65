/*
 * Records the hooks of nodes in one shared list, in the order the engine calls them. Lines hold
 * the node's name, so nodes of the same name count as one.
 */
import { Component } from '#engine';

/** What happened, in its order. */
export const heard: string[] = [];

/** Tells of each of its hooks once. */
export class Ear extends Component {
  onMade(): void {
    this.#tell('made');
  }
  onLoad(): void {
    this.#tell('loaded');
  }
  onEnable(): void {
    this.#tell('enabled');
  }
  start(): void {
    this.#tell('started');
  }
  update(): void {
    this.#tell('updated');
  }
  onDisable(): void {
    this.#tell('disabled');
  }
  onDestroy(): void {
    this.#tell('destroyed');
  }

  #tell(what: string): void {
    const line = `${this.node.name} ${what}`;
    // `update` runs every frame; without this check the list would grow each time.
    if (!heard.includes(line)) heard.push(line);
  }
}
