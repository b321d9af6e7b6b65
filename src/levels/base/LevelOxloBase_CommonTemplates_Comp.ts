import { Component, type Node } from '#engine';
import { nodeMap } from '#framework';

/** A script in a prefab of a level. Others can leave work for the moment when it has loaded. */
export class LevelOxloBase_CommonTemplates_Comp extends Component {
  /** The nodes below, by name; `declare KK: Nodes<'ItsClass'>` has the names checked. */
  KK: Record<string, Node> = {};
  #waiting: (() => void)[] = [];
  #isLoaded = false;

  /** Before and after the nodes are known. */
  onLoadPre(): void {}
  onLoadNext(): void {}

  onLoad(): void {
    this.onLoadPre();
    this.KK = nodeMap<string>(this.node);
    this.callOnLoadNextCb();
    this.onLoadNext();
    this.#isLoaded = true;
    // what `onLoadNext` itself has left
    this.callOnLoadNextCb();
  }
  isOnLoad(): boolean {
    return this.#isLoaded;
  }
  pushOnLoadNextCb(fn: () => void): void {
    this.#waiting.push(fn);
    if (this.#isLoaded) this.callOnLoadNextCb();
  }
  callOnLoadNextCb(): void {
    for (const fn of this.#waiting.splice(0)) fn();
  }
}
