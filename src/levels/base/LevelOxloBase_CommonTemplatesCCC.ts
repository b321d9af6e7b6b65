import type { Node } from '#engine';
import { nodeMap } from '#framework';

declare global {
  interface NodeData {
    ScriptInstance?: LevelOxloBase_CommonTemplatesCCC<unknown>;
  }
}

/** A part of a level that is tied to one node; the node knows it as `data.ScriptInstance`. */
export class LevelOxloBase_CommonTemplatesCCC<Level, Name extends string = string> {
  readonly level: Level;
  readonly node: Node;
  /** The nodes below, by name. */
  KK: Record<Name, Node>;

  constructor(level: Level, node: Node) {
    this.level = level;
    this.node = node;
    this.KK = nodeMap<Name>(node);
    node.data.ScriptInstance = this;
  }

  /** After children have come or gone. */
  refreshNodeTreeToKK(): void {
    this.KK = nodeMap<Name>(this.node);
  }
}
