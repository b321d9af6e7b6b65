import { touch } from '#engine';
import { find, isShown, run, tap, until } from '../../../tests/player.ts';
import { cure } from './tools.ts';

/** The card in the list that bears this name. */
export const cardOf = (name: string) =>
  find('scrollview/content')!.children.find(row =>
    row.find('labName')!.components.some(label => 'text' in label && label.text === name),
  );

/** From the first home, through the closing hole. */
export const enterTreatment = async (): Promise<void> => {
  tap('btnWashLeg');
  await until(() => isShown('HomeLegWashing'));
  await run(0.3);
};

/** Waits until the hands are free, and drags a tool onto the leg. */
export const useTool = async (name: string): Promise<void> => {
  await until(() => !isShown('HomeLegWashing/block'));
  touch.drag(cardOf(name)!, find('skeLeg')!);
  await run(0.1);
};

/** From the first home, and back to it. */
export const treatLeg = async (): Promise<void> => {
  await enterTreatment();
  for (const { text } of cure) await useTool(text);
  await until(() => isShown('HallHouseView'));
  await run(1);
};
