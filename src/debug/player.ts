import { EditBox, Label, type Node, ScrollView, touch } from '#engine';
import { find, run, tap } from '../../tests/player.ts';

/** Through the version in the settings. */
export const openCheats = async (): Promise<void> => {
  for (const name of ['btnSetting', 'btnGM']) {
    tap(name);
    await run(0.6);
  }
};

/** The label of a panel that says these words. */
export const caption = (words: string, panel = 'GMView'): Node =>
  find(panel)!
    .getComponentsInChildren(Label)
    .find(label => label.text === words && label.node.activeInHierarchy)!.node;

/** Scrolls the cheats until these words stand in their middle, as far as they go. */
export const scrollTo = (words: string): void => {
  const node = caption(words);
  const view = find('ScrollViewTop')!.getComponent(ScrollView)!;
  view.scrollToOffset({ x: 0, y: view.offset.y + view.node.worldPosition.y - node.worldPosition.y });
};

/** Presses the button of the full panel that says these words; a text is typed into the box beside it first. */
export const cheat = async (words: string, typed?: string): Promise<void> => {
  if (typed !== undefined) boxBeside(words).type(typed);
  scrollTo(words);
  touch.tap(caption(words));
  await run(0.2);
};

export const boxBeside = (words: string): EditBox => {
  let line = caption(words);
  while (!line.getComponentInChildren(EditBox)) line = line.parent!;
  return line.getComponentInChildren(EditBox)!;
};

/** Opens the keyboard for that box. */
export const editBeside = (words: string): void => {
  scrollTo(words);
  touch.tap(boxBeside(words).node);
};
