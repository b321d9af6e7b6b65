/*
 * Plays the training screen for tests: in from the rich district, notes onto targets, both finish
 * buttons, then the verdict. The steps need this order, because the finish buttons appear after
 * the last note and the verdict after the second button. trainStaff runs them all with equal
 * shares.
 */
import { touch } from '#engine';
import { find, isShown, run, tap, until } from '../../../tests/player.ts';
import type { Target } from './trainees.ts';

export const view = 'DragMoneyStaffTrainingView';
/** What the tips say. */
export const fairShares: Target[] = [
  'food11',
  'fence11',
  'floor11',
  'boxBoy',
  'food21',
  'fence21',
  'floor21',
  'boxGirl',
];

/**
 * Paid notes are hidden, not removed, so the active ones are those still to give.
 */
export const notesLeft = () => find(`${view}/nodeMoney`)!.children.filter(note => note.active);

const tapWhenShown = async (path: string): Promise<void> => {
  await until(() => isShown(path));
  await run(0.6);
  tap(path);
  await run(0.1);
};

/** From the rich district. */
export const enterTraining = async (): Promise<void> => {
  await tapWhenShown('HallRichView/btnCompose');
  await tapWhenShown('IncidentNoConditionView/btnSure');
  await until(() => isShown(view));
  await run(0.6);
};

/** Drags a note onto the tag of each. */
export const pay = async (targets: Target[]): Promise<void> => {
  for (const target of targets) {
    // Looks up the first note anew each time, since the one just paid has dropped out.
    touch.drag(notesLeft()[0], find(`${view}/${target}/tag`)!);
    await run(0.1);
  }
};

export const finishBoth = async (): Promise<void> => {
  for (const who of ['Boy', 'Girl']) await tapWhenShown(`${view}/btnFinish${who}`);
};

export const takeVerdict = async (): Promise<void> => {
  await tapWhenShown('ComfirmView/btnYes');
  await run(0.6);
};

/** From the rich district, and back to it. */
export const trainStaff = async (): Promise<void> => {
  await enterTraining();
  await pay(fairShares);
  await finishBoth();
  await takeVerdict();
};
