import bundles from 'virtual:bundles';
import { assets, clock, openWindow, report, scenes } from '#engine';

assets.bundles = bundles;
const opened = openWindow(document.getElementById('game')!);
if (import.meta.env.DEV && location.search.startsWith('?look=')) await import('../tools/door.ts');
/** The launch picture comes while the window opens; everything else waits for it. */
const begin = (): void =>
  assets.load('main/MainScene.scene', 'prefab', error => {
    if (!error) return scenes.load('MainScene');
    report.error(error.message, error.cause);
    clock.after(1000, begin);
  });
begin();
await opened;
