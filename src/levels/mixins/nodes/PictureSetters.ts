import { type Component, Node } from '#engine';
import { Log, type ResRequirer } from '#framework';
import type { Class } from '../mixin.ts';

/** The key of a picture whose node bears the same name, or both apart. */
export type PictureEntry = string | [key: string, member: string];

type Row = [nodes: readonly (Node | Component)[], key: string, numbered?: boolean, first?: number, range?: number[]];

/** The nodes of a row with their keys: all the same one, or counted up. */
const keyed = (...[nodes, key, numbered, first = 1, [from = 0, last = nodes.length - 1] = []]: Row) =>
  nodes.map((node, i) => [numbered ? `${key}${i + first}` : key, node] as const).slice(from, last + 1);

/** The level's pictures onto its nodes. "set" fetches one and lets the level wait for it; "display" has it already. */
export const PictureSetters = <B extends Class<ResRequirer>>(Base: B) =>
  class extends Base {
    /** The node that is bound to the level under a name. */
    memberNode(name: string): Node | null {
      const member: unknown = Reflect.get(this, name);
      return member instanceof Node ? member : null;
    }

    setImage(className: string, entries: readonly PictureEntry[]): void {
      for (const [key, member = key] of entries.map(entry => [entry].flat()))
        this.setNetWorkSpriteImage(this.resUtils[className][key], this.memberNode(member));
    }
    displayImage(className: string, entries: readonly PictureEntry[]): void {
      for (const entry of entries) {
        const [key, member = key] = [entry].flat();
        const node = this.memberNode(member);
        if (node) this.displayNetWorkSpriteImageWithUrl(this.resUtils[className][key], node);
        else Log.error(`要设置网络图片的节点为空 ${entry === key ? 2 : 1}，`, member);
      }
    }

    setImageArr(className: string, ...row: Row): void {
      for (const [key, node] of keyed(...row)) this.setNetWorkSpriteImage(this.resUtils[className][key], node);
    }
    displayImageArr(className: string, ...row: Row): void {
      for (const [key, node] of keyed(...row))
        this.displayNetWorkSpriteImageWithUrl(this.resUtils[className][key], node);
    }

    setAllSameNameImage(className: string, name: string, root: Node): void {
      root.walk(node => node.name === name && this.setNetWorkSpriteImage(this.resUtils[className][name], node));
    }

    /** Further keys for one picture of the level's table. */
    copy_res(keys: readonly (string | number)[], sourceKey: string): void {
      const row = this.resUtils[this.className];
      if (row?.[sourceKey]) for (const key of keys) row[key] = row[sourceKey];
    }
  };
