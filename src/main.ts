import bundles from 'virtual:bundles';
import { assets, openWindow, scenes } from '#engine';

assets.bundles = bundles;
await openWindow(document.getElementById('game')!);
if (import.meta.env.DEV && location.search.startsWith('?look=')) await import('../tools/door.ts');
assets.loadBundle('main', () => {
  scenes.load('MainScene');
  // on its way while the launch picture is unpacked
  assets.loadBundle('FrameWorkMain');
});
