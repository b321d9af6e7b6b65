// How feedback is given by touch.
import { Camera, EditBox } from '#engine';
import type { Level } from '#levels/base/Level.ts';
import { currentLevel } from '../../../tests/levels.ts';
import { find, isShown, run, tap } from '../../../tests/player.ts';

/** Opens the form by the button that is there, and fills it in. */
export const writeFeedback = async (reason: string, words: string): Promise<void> => {
  tap(isShown('btnFanKui') ? 'btnFanKui' : 'btnFly');
  await run(0.5);
  tap(`toggle_${reason}`);
  find('editDetail')!.getComponent(EditBox)!.type(words);
};

/** For the real page: how many colours the running level's picture of the screen has. */
export const capturedColours = (): number =>
  new Set(new Uint32Array(currentLevel<Level>()!.captureSpr!.getComponent(Camera)!.pixels().data.buffer)).size;
