import { Log } from '#framework';

/** A link of a chain without a head: each one reaches all the others. */
export class LevelOxlo_CCC_LinkedListNode {
  preNode: this | null = null;
  nextNode: this | null = null;

  getPre(): this | null {
    return this.preNode;
  }
  getNext(): this | null {
    return this.nextNode;
  }
  setPre(link: this | null): void {
    this.preNode = link;
  }
  setNext(link: this | null): void {
    this.nextNode = link;
  }
}

type Link = LevelOxlo_CCC_LinkedListNode;
/** True ends the walk. */
type Visit<T> = (count: number, link: T) => unknown;

/** Answers how far it has counted. */
const walk = <T extends Link>(from: T, way: 'nextNode' | 'preNode', visit: Visit<T>, count = 0): number => {
  for (let link: T | null = from; link && visit(count++, link) !== true; ) link = link[way];
  return count;
};
const endOf = <T extends Link>(link: T, way: 'nextNode' | 'preNode'): T => (link[way] ? endOf(link[way], way) : link);

export const LevelOxlo_CCC_LinkedListUtils = {
  /** Towards the last. */
  mapListByFast<T extends Link>(link: T | null, visit: Visit<T>): void {
    if (link) walk(link, 'nextNode', visit);
    else Log.pLog('return mapListByFast ==>');
  },
  /** Towards the first. */
  mapListByLast<T extends Link>(link: T | null, visit: Visit<T>): void {
    if (link) walk(link, 'preNode', visit);
    else Log.pLog('return mapListByLast ==>');
  },
  /** Both ways, each from the link itself. */
  mapList<T extends Link>(link: T | null, visit: Visit<T>): void {
    if (link) walk(link, 'preNode', visit, walk(link, 'nextNode', visit));
    else Log.pLog('return mapList ==>');
  },
  /** The first. */
  getFast: <T extends Link>(link: T): T => endOf(link, 'preNode'),
  getLast: <T extends Link>(link: T): T => endOf(link, 'nextNode'),

  /** Takes it out; its neighbours close the gap. */
  destroyTempNode(link: Link | null): void {
    if (!link) return;
    link.preNode?.setNext(link.nextNode);
    link.nextNode?.setPre(link.preNode);
    link.preNode = link.nextNode = null;
  },
  /** Hangs it, with all that follows it, behind another. */
  change_linked_list<T extends Link>(link: T, newPre: T | null): void {
    link.preNode?.setNext(null);
    link.setPre(newPre);
    newPre?.setNext(link);
  },
};
