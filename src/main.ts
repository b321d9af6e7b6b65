import bundles from 'virtual:bundles';
import { assets, openWindow, scenes } from '#engine';

assets.bundles = bundles;
const opened = openWindow(document.getElementById('game')!);
if (import.meta.env.DEV && location.search.startsWith('?look=')) await import('../tools/door.ts');
// the launch picture comes while the window opens; everything else waits for it
assets.load('main/MainScene.scene', 'prefab', () => scenes.load('MainScene'));
await opened;
