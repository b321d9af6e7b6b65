/*
 * The bundles must be known before `samples` is loaded, and its scene waits for both window and
 * bundle.
 */
import bundles from 'virtual:bundles';
import { assets, openWindow, scenes } from '#engine';

assets.bundles = bundles;
await openWindow(document.getElementById('game')!);
assets.loadBundle('samples', () => scenes.load('Samples'));
