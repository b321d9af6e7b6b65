import './ahead.ts';
import bundles from 'virtual:bundles';
import { assets, clock, openWindow, report, scenes } from '#engine';
import { whenSeen } from './pages.ts';

const game = document.getElementById('game')!;
assets.bundles = bundles;
openWindow(game).catch(error => {
  report.error('The window could not be opened', error);
  game.textContent = game.dataset.tooOld!;
});
/** The launch picture comes while the window opens. */
const begin = (): void =>
  assets.load('main/MainScene.scene', 'prefab', error => {
    if (!error) return scenes.load('MainScene', () => game.firstChild!.remove());
    report.error(error.message, error.cause);
    clock.after(1000, begin);
  });
if (import.meta.env.DEV && location.search.startsWith('?look='))
  import('../tools/look/door.ts').then(door => door.enter(begin));
else whenSeen(begin);
// the launch scene waits for it, and asks again
assets.loadBundle('FrameWorkMain', () => {});
