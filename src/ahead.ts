// Fetches the launch picture while the engine, which shows it, is still on its way.
import launch from 'virtual:bundle/main';
import { fetchEarly } from './engine/files.ts';
import { densityOf, fileOf } from './engine/manifest.ts';

for (const page of launch.pages) fetchEarly(fileOf(page, densityOf(window.screen)));
