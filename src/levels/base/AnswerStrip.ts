import { Component, type Node } from '#engine';
import { LabelUtils } from '#framework';
import { reveal } from './feel/changes.ts';

export const slotsOf = (row?: Node): Node[] => row?.children.filter(slot => slot.name === 'daAnFrame') ?? [];

/** On the node "answerLayer": a tick in a slot for each answer that was found, and "3/14" beside them. */
export class AnswerStrip extends Component {
  show(row: Node, found: number): void {
    const slots = slotsOf(row);
    for (const slot of slots.slice(0, found)) if (!slot.child('tick')!.active) reveal(slot.child('tick')!);
    const label = row.child('labFound');
    if (label) LabelUtils.setString(label, `${found}/${slots.length}`);
  }
}
