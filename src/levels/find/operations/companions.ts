// The operations that the kinds of drag are made of.
import { Node, type TouchEvent } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { WriteLevel_Utils_Animation } from '../../mixins/skeletons/WriteLevel_Utils_Animation.ts';
import { WriteLevel_Utils_Spine } from '../../mixins/skeletons/WriteLevel_Utils_Spine.ts';
import type { AnswerRecord } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import {
  type EventData,
  type EventFnMap,
  type Hit,
  nodesNamed,
  Level_CCC_EventOperationBase as Operation,
  type SlotRow,
  showThenHide,
} from './Level_CCC_EventOperationBase.ts';

declare global {
  interface GameEvents {
    showRightCircleByNodeName: [key: string, name: string];
  }
  interface NodeData {
    /**
     * In the order of making, which is the order of running. The manager replaces the array when
     * it adds one.
     */
    _oxlo_eventOperationList?: Operation[];
    /** The drops on it. */
    _oxlo_count?: number;
  }
}

/** Swaps pictures by name: the spot "dog_11" hides "dog_1" and shows "dog_2"; the thing "key" shows "key_show". */
export class Level_CCC_EventOperationBase_showHideNodeList extends Operation {
  #name?: string;

  /** In place of the spot's. */
  setEoName(name: string): void {
    this.#name = name;
  }
  successCb(_event: TouchEvent, node: Node, { crashNode, showNodeList = [], hideNodeList = [] }: Hit): void {
    // Drops the last two characters, whatever they are: "dog_11" leaves "dog_", which leads to
    // "dog_2" and "dog_1" below. "dog_12" leads to the same pair.
    const stem = (this.#name ?? crashNode.name).slice(0, -2);
    showThenHide(
      [...showNodeList, ...nodesNamed(this.rootNode, `${stem}2`, `${node.name}_show`)],
      [...hideNodeList, ...nodesNamed(this.rootNode, `${stem}1`, `${node.name}_hide`)],
    );
  }
}

/** Scores the answer that has the spot's name, once. */
export class Level_CCC_EventOperationBase_showRightCircle extends Operation {
  /**
   * Kept on the level and shared by its reporters, so an answer that two different things can
   * reach still scores once.
   */
  readonly #reported = (this.level._oxlo_showRightCircle ??= { _map: {} })._map;
  #keyNode?: Node;

  /** Its name counts, whatever is hit. */
  setKeyNode(node?: Node): void {
    this.#keyNode = node;
  }
  successCb(_event: TouchEvent, _node: Node, { crashNode }: Hit): void {
    this.showRightCircleByNodeName((this.#keyNode ?? crashNode).name);
  }
  showRightCircleByNodeName(name: string): void {
    const answers = this.#answers();
    const answer = answers.find(({ nodeName }) => nodeName === name);
    if (!answer) return;
    // An answer without a key goes by its position in the list: the third is "2".
    const report = () => this.#report(answer.key ?? `${answers.indexOf(answer)}`, name, answer);
    // Whether it was reported already is asked in `#report`, after the wait, so a second hit
    // during the delay doesn't score again.
    if (answer.dt) this.level.scheduleOnce(report, answer.dt);
    else report();
  }

  #answers(): AnswerRecord[] {
    const { level } = this;
    if (!level._daAnCfg) return level.createDaAnList?.() ?? [];
    // Writes scene number and key onto the configured records themselves; an answer in the second
    // scene gets `daAnIndex` 1. Doing it again at each lookup gives the same values.
    return level._daAnCfg.flatMap((scene, daAnIndex) =>
      Object.entries(scene).map(([key, answer]) => Object.assign(answer, { daAnIndex, key })),
    );
  }
  #report(key: string, name: string, { daAnIndex = 0 }: AnswerRecord): void {
    if (this.#reported[key] === name) return;
    this.level.getMapOtherImg()?.autoShowSceneRightCircle(daAnIndex, key);
    this.level.emit('showRightCircleByNodeName', key, name);
    this.#reported[key] = name;
  }
}

/** Counts the hits of its node, and on each spot those of all nodes. */
export class Level_CCC_EventOperationBase_successCount extends Operation {
  count = 0;

  successCb(_event: TouchEvent, _node: Node, { crashNode: { data } }: Hit): void {
    data._oxlo_count = (data._oxlo_count ?? 0) + 1;
    this.count++;
  }
}

/** Calls the story's function for this drop on this spot. */
export class Level_CCC_EventOperationBase_countFnMap extends Operation {
  /**
   * Takes a counter that the node already has, since a second one would count each drop on the
   * spot twice. Either way it stands earlier in the list, so the count is up to date when
   * `successCb` below reads it.
   */
  readonly counter =
    this.eventOperationMgr.getEventOperationByNodeClass(this.tNode, Level_CCC_EventOperationBase_successCount) ??
    this.companion(Level_CCC_EventOperationBase_successCount);
  eventFnMap: EventFnMap = {};

  successCb(event: TouchEvent, node: Node, data: Hit): void {
    // A map that comes with the data replaces the one set before, and stays for later drops.
    this.eventFnMap = data.eventFnMap ?? this.eventFnMap;
    const entry = this.eventFnMap[data.crashNode.name];
    // The first drop has count 1 and so takes entry 0. With two functions in the list, a third
    // drop calls nothing; a single function is called at every drop.
    const fn = Array.isArray(entry) ? entry[data.crashNode.data._oxlo_count! - 1] : entry;
    fn?.(event, node, data);
  }
}

/**
 * Gives slots of other figures a new display after a hit, by number or, on a `TrackSkeleton`, by
 * name.
 */
export class Level_CCC_EventOperationBase_changeSlotIndex extends Operation {
  successCb(_event: TouchEvent, _node: Node, { slotNameArr = [] }: Hit): void {
    for (const [figure, slot, value] of slotNameArr as SlotRow[]) {
      // Compares with `undefined` because 0 is a valid index and must get through. An incomplete
      // row is passed over and the rest still run.
      if (!(figure instanceof Node) || !slot || value === undefined) continue;
      // Reads leading digits, so 3 and "3" are both index 3, and "2b" is index 2. A display name
      // must therefore not begin with a digit.
      const index = Number.parseInt(`${value}`, 10);
      if (!Number.isNaN(index)) WriteLevel_Utils_Animation.changeSoltDisplayIndex(figure, slot, index);
      else if (figure.getComponent(TrackSkeleton))
        WriteLevel_Utils_Spine.changeSlot(figure, slot, value === 'off' ? -1 : value);
    }
  }
}

/** Brings the copy to the finger. */
export class Level_CCC_EventOperationBase_dragCloneUpdatePos extends Operation {
  startCb({ touch }: TouchEvent, _node: Node, data?: EventData): void {
    // Relies on the binding to have put the copy into the data first; without one nothing moves.
    if (data?.cloneNodeTemp) Object.assign(data.cloneNodeTemp, { worldPosition: touch.current, active: true });
  }
}
