import './ahead.ts';
import bundles from 'virtual:bundles';
import { assets, clock, openWindow, report, scenes } from '#engine';
import { whenSeen } from './pages.ts';

const game = document.getElementById('game')!;
assets.bundles = bundles;
openWindow(game).catch(error => {
  report.error('The window could not be opened', error);
  game.textContent = '这个浏览器画不出雪岭镇，请换一个新一点的浏览器再来';
});
/** The launch picture comes while the window opens. */
const begin = (): void =>
  assets.load('main/MainScene.scene', 'prefab', error => {
    if (!error) return scenes.load('MainScene', () => game.firstChild!.remove());
    report.error(error.message, error.cause);
    clock.after(1000, begin);
  });
if (import.meta.env.DEV && location.search.startsWith('?look=')) import('../tools/look/door.ts').then(begin);
else whenSeen(begin);
// the launch scene waits for it, and asks again
assets.loadBundle('FrameWorkMain', () => {});
