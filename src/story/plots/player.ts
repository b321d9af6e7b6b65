// How the plots are played by touch.
import { touch } from '#engine';
import { find, isShown, run, tap } from '../../../tests/player.ts';

const isUp = (path: string) => isShown(path) && !isShown('itemBlockNode');

const waitFor = async (holds: () => boolean, what: string): Promise<void> => {
  for (let seconds = 0; !holds(); seconds += 0.1) {
    if (seconds > 20) throw new Error(`The plot never got to ${what}`);
    await run(0.1, 0.1);
  }
};

/** The lady, the girl, the hero, the pocket, the diary, the rival and the hero again. */
export const prologueTaps = ['rBox101', 'rBox102', 'rBox103', 'rBox104', 'paperPnl', 'rBox201', 'rBox202'];

/** Taps each as soon as it can be tapped, and then waits so many seconds. */
export const tapThrough = async (areas: string[], patience = 0.6): Promise<void> => {
  for (const area of areas) {
    await waitFor(() => isUp(area), area);
    // the diary opens first
    if (area === 'paperPnl') await run(0.7);
    tap(area);
    await run(patience);
  }
};

const reachStart = () => waitFor(() => isShown('guideHand'), 'its start');
const reachHall = () => waitFor(() => isShown('HallTopUIView'), 'the hall');

/** From a new player's launch until the hall stands. */
export const playPrologue = async (): Promise<void> => {
  await reachStart();
  await tapThrough(prologueTaps);
  await reachHall();
};
export const skipPrologue = async (): Promise<void> => {
  await reachStart();
  tap('btnFinishPlot');
  await reachHall();
};

export const silhouettes = ['sprShadowMan', 'sprShadowLady', 'sprShadowGirl', 'sprShadowBoy'];
export const campTaps = ['rBox101', 'rBox102', 'rBox103', 'rBox104'];

export const dragCard = (card: number, onto: string): void =>
  void touch.drag(find('iLayer101')!.children[card].find('sprIcon')!, find(onto)!);
export const placeEverybody = async (): Promise<void> => {
  await waitFor(() => isShown('guideLabel1'), 'its cards');
  await run(0.5);
  for (const [card, silhouette] of silhouettes.entries()) dragCard(card, silhouette);
};

/** From the rich district, in the task of the return, until the hall stands again. */
export const returnToCamp = async (): Promise<void> => {
  tap('btnHouseGu');
  await placeEverybody();
  await tapThrough(campTaps);
  await reachHall();
};

/** From the rich district to the company's door. */
export const meetVisitors = async (): Promise<void> => {
  tap('btnGroupLi');
  await agree('IncidentNoConditionView/btnSure');
};
/** The second item is the one that unmasks. */
export const handItem = async (card: 0 | 1): Promise<void> => {
  await waitFor(() => isUp('iconItem'), 'a visitor');
  touch.tap(find('iconItem')!.children[card]);
};
export const judgeVisitor = async (card: 0 | 1, button: 'btnYes' | 'btnNo'): Promise<void> => {
  await handItem(card);
  await waitFor(() => isShown('verdictHint'), 'a verdict');
  tap(button);
};
/** Taps the one button of a popup once it stands. */
export const agree = async (button = 'ComfirmView/btnYes'): Promise<void> => {
  await waitFor(() => isShown(button), button);
  await run(0.5);
  tap(button);
};
/** From the company's door until the hall stands again. */
export const unmaskVisitors = async (): Promise<void> => {
  for (let i = 0; i < 3; i++) await judgeVisitor(1, 'btnNo');
  await agree();
  await reachHall();
};
