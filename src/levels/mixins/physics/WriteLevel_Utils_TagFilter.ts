/*
 * Decides at the start of each contact whether the body should collide, and refuses the contact if
 * not. An ignore match wins over whatever the allow lists say. The filter fills the begin callback
 * inherited from the contact component, so assigning another callback there replaces the
 * filtering.
 */
import { type Node, settings } from '#engine';
import type { Collider } from '#engine/physics';
import { ArrayUtils } from '#framework';
import { type ContactCallback, WriteLevel_Utils_Contact } from './WriteLevel_Utils_Contact.ts';

/** Lets its body pass through what it is to ignore, and through all that a list of allowed things lacks. */
export class WriteLevel_Utils_TagFilter extends WriteLevel_Utils_Contact {
  static settings = settings('ignoreTags', 'ignoreLikeNames', 'allowTags', 'allowLikeNames', {
    ignoreNodes: 'node',
    allowNodes: 'node',
  });

  /**
   * The lists are read afresh at each begin event, so changes count from the next one.
   */
  ignoreTags: number[] = [];
  ignoreNodes: Node[] = [];
  /** Parts of the other node's name. */
  ignoreLikeNames: string[] = [];
  allowTags: number[] = [];
  allowNodes: Node[] = [];
  /** The other node's name has to hold all of them. */
  allowLikeNames: string[] = [];

  onBeginContact: ContactCallback = (contact, _, other) => {
    if (this.#isIgnored(other) || !this.#isAllowed(other)) contact.refuse();
  };

  /**
   * One match in any list is enough. Empty name parts are skipped, because every name includes the
   * empty string and all would be ignored.
   */
  #isIgnored({ tag, node }: Collider): boolean {
    return (
      this.ignoreTags.includes(tag) ||
      this.ignoreNodes.includes(node) ||
      this.ignoreLikeNames.some(part => part && node.name.includes(part))
    );
  }
  /**
   * All three tests must pass, and an empty list passes everything. With tag 3 and name part "box"
   * allowed, "redbox" with tag 3 passes but "ball" with tag 3 does not. A node list holding only
   * empty entries counts as empty.
   */
  #isAllowed({ tag, node }: Collider): boolean {
    return (
      (!this.allowTags.length || this.allowTags.includes(tag)) &&
      (!this.allowNodes.some(Boolean) || this.allowNodes.includes(node)) &&
      this.allowLikeNames.every(part => node.name.includes(part))
    );
  }

  pushIgnoreTag = (tag: number) => this.ignoreTags.push(tag);
  pushIgnoreNode = (node: Node) => this.ignoreNodes.push(node);
  pushIgnoreName = (name: string) => this.ignoreLikeNames.push(name);
  pushAllowTag = (tag: number) => this.allowTags.push(tag);
  pushAllowNode = (node: Node) => this.allowNodes.push(node);
  pushAllowName = (name: string) => this.allowLikeNames.push(name);
  spliceIgnoreTag = (tag: number) => ArrayUtils.removeVal(this.ignoreTags, tag);
  spliceIgnoreNode = (node: Node) => ArrayUtils.removeVal(this.ignoreNodes, node);
  spliceIgnoreName = (name: string) => ArrayUtils.removeVal(this.ignoreLikeNames, name);
  spliceAllowTag = (tag: number) => ArrayUtils.removeVal(this.allowTags, tag);
  spliceAllowNode = (node: Node) => ArrayUtils.removeVal(this.allowNodes, node);
  spliceAllowName = (name: string) => ArrayUtils.removeVal(this.allowLikeNames, name);
}
