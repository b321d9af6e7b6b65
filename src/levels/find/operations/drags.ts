// The kinds of drag. Each runs after its companions, in the order in which they stand here.
import type { Node, TouchEvent } from '#engine';
import { WriteLevel_Utils_Animation } from '../../mixins/skeletons/WriteLevel_Utils_Animation.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import {
  Level_CCC_EventOperationBase_changeSlotIndex as ChangeSlotIndex,
  Level_CCC_EventOperationBase_countFnMap as CountFnMap,
  Level_CCC_EventOperationBase_dragCloneUpdatePos as DragCloneUpdatePos,
  Level_CCC_EventOperationBase_showHideNodeList as ShowHideNodeList,
  Level_CCC_EventOperationBase_showRightCircle as ShowRightCircle,
  Level_CCC_EventOperationBase_successCount as SuccessCount,
} from './companions.ts';
import {
  type EventData,
  type HeldSlot,
  type Hit,
  nodesNamed,
  Level_CCC_EventOperationBase as Operation,
  showThenHide,
} from './Level_CCC_EventOperationBase.ts';

/** The thing is spent, and so is every spot of that name. */
export class Level_CCC_EventOperationBase_tq extends Operation {
  readonly swapper = this.companion(ShowHideNodeList);
  readonly reporter = this.companion(ShowRightCircle);

  successCb(_event: TouchEvent, node: Node, { crashNode }: Hit): void {
    node.destroy();
    showThenHide([], nodesNamed(this.rootNode, crashNode.name));
  }
}

/** Thing and spot stay: the function for that drop decides about them. */
export class Level_CCC_EventOperationBase_tq2 extends Operation {
  readonly swapper = this.companion(ShowHideNodeList);
  readonly caller = this.companion(CountFnMap);
  readonly reporter = this.companion(ShowRightCircle);
}

/** Shows and hides what its row lists. */
export class Level_CCC_EventOperationBase_drag extends Operation {
  readonly reporter = this.companion(ShowRightCircle);
  readonly dresser = this.companion(ChangeSlotIndex);

  successCb(_event: TouchEvent, _node: Node, { showNodeList, hideNodeList }: Hit): void {
    showThenHide(showNodeList, hideNodeList);
  }
}

/**
 * Takes something off a figure. The thing's children tell what: its unseen picture; one called "_" and the figure's
 * name; one called like the slot, whose own child is called like the display meanwhile.
 */
export class Level_CCC_EventOperationBase_dragHideSlot extends Level_CCC_EventOperationBase_tq2 {
  #taken?: [figure: Node, slot: string];

  startCb(_event: TouchEvent, { children: [picture, marker, slot] }: Node, data: EventData = {}): void {
    const figure = marker && this.rootNode?.find(marker.name.slice(1));
    if (!figure || !slot) return;
    this.#taken = [figure, slot.name];
    picture.opacity = 255;
    data.cloneNodeTemp = picture;
    this.reporter.setKeyNode(picture);
    WriteLevel_Utils_Animation.changeSoltDisplayIndex(...this.#taken, Number(slot.children[0]?.name ?? -1));
  }
  failCb(_event: TouchEvent, { children: [picture] }: Node): void {
    if (!this.#taken) return;
    picture.opacity = 0;
    WriteLevel_Utils_Animation.changeSoltDisplayIndex(...this.#taken, 0);
  }
  successCb(_event: TouchEvent, node: Node): void {
    node.destroy();
  }
}

/** A copy is carried, which goes with the spot that it hits. */
class CopyDrag extends DragCloneUpdatePos {
  readonly counter = this.companion(SuccessCount);

  successCb(_event: TouchEvent, _node: Node, { cloneNodeTemp, crashNode }: Hit): void {
    cloneNodeTemp?.destroy();
    crashNode.destroy();
  }
}

/** Meanwhile a figure shows other things in its slots: after each hit those of the next list. */
export class Level_CCC_EventOperationBase_dragHideSlot2 extends CopyDrag {
  startCb(event: TouchEvent, node: Node, data: EventData = {}): void {
    super.startCb(event, node, data);
    for (const row of this.#held(data)) {
      const slot = bones.getSlot(data.skeNode!, row[0]);
      if (!slot) continue;
      row[2] ??= slot.displayIndex;
      slot.displayIndex = row[1];
    }
  }
  failCb(_event: TouchEvent, _node: Node, data: EventData = {}): void {
    for (const [slot, , before] of this.#held(data))
      if (before !== undefined) bones.changeSoltDisplayIndex(data.skeNode!, slot, before);
  }
  #held({ slotNameArr = [] }: EventData): HeldSlot[] {
    return (slotNameArr as HeldSlot[][])[this.counter.count] ?? [];
  }
}

/** The copy stands for the top of a pile: the thing's last child. */
export class Level_CCC_EventOperationBase_dragHideChildNode extends CopyDrag {
  startCb(event: TouchEvent, node: Node, data: EventData = {}): void {
    super.startCb(event, node, data);
    data.childNode = node.children.at(-1);
    if (data.childNode) data.childNode.active = false;
  }
  failCb(_event: TouchEvent, _node: Node, data?: EventData): void {
    if (data?.childNode) data.childNode.active = true;
  }
  successCb(event: TouchEvent, node: Node, data: Hit): void {
    super.successCb(event, node, data);
    data.childNode?.destroy();
  }
}

/** The thing is unseen while its copy is carried, and the copy's name is the answer's. */
export class Level_CCC_EventOperationBase_dragClone extends Operation {
  readonly swapper = this.companion(ShowHideNodeList);
  readonly placer = this.companion(DragCloneUpdatePos);
  readonly reporter = this.companion(ShowRightCircle);

  startCb(_event: TouchEvent, node: Node, data?: EventData): void {
    node.opacity = 0;
    this.reporter.setKeyNode(data?.cloneNodeTemp);
  }
  failCb(_event: TouchEvent, node: Node, data?: EventData): void {
    if (!data) return;
    data.cloneNodeTemp?.destroy();
    node.opacity = 255;
  }
  successCb(_event: TouchEvent, node: Node, { cloneNodeTemp }: Hit): void {
    if (node.opacity === 255) return;
    cloneNodeTemp?.destroy();
    node.destroy();
  }
}
