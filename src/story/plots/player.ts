// How the prologue is played by touch.
import { isShown, run, tap } from '../../../tests/player.ts';

const isUp = (path: string) => isShown(path) && !isShown('itemBlockNode');

const waitFor = async (holds: () => boolean, what: string): Promise<void> => {
  for (let seconds = 0; !holds(); seconds += 0.1) {
    if (seconds > 20) throw new Error(`The prologue never got to ${what}`);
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
