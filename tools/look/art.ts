// What screens can be made of, on a few pages: npm run look -- art
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { call, openGame } from '../browser.ts';

mkdirSync('look', { recursive: true });
const draw = (tool: string, ...args: string[]) => {
  // The tool runs in a process of its own with this one's Node flags, so that a loader given there
  // also reads its TypeScript. A failing tool throws here and ends the run.
  execFileSync(process.execPath, [...process.execArgv, `tools/look/${tool}.ts`, ...args], {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  console.log(args.find(arg => arg.startsWith('look/')));
};
const textures = ['Icon', 'Things', 'IconHead'].map(name => `assets/Texture/${name}.pic.ts`);
draw('sheet', textures.join(), 'look/art-icons.png', '72');
draw('sheet', 'art/sheet.places.ts', 'look/art-places.png', '150');
draw('sheet', 'art/sheet.room.ts', 'look/art-room.png', '1400');
draw('sheet', 'art/sheet.furniture.ts', 'look/art-furniture.png', '160');
draw('figure', 'art/sheet.people.ts,assets/Figures/secretaries.skels.ts', 'look/art-people.png', 'idle');
draw('sheet', 'art/sheet.wardrobe.ts', 'look/art-wardrobe.png', '110');
draw('figure', 'art/sheet.figures.ts', 'look/art-moves.png');
// Words that are no figure's name count as animations, so this draws both idle and walk; with no
// such words, as for the moves, a figure is drawn in all its animations.
draw('figure', 'art/sheet.animals.ts', 'look/art-animals.png', 'idle', 'walk');
draw('figure', 'art/sheet.jointed.ts', 'look/art-jointed.png');

const game = await openGame();
const page = await game.open(console.error, '?look=art/sheet', {
  viewport: { width: 1500, height: 2000 },
  deviceScaleFactor: 1,
});
// Waits until what the address names is open, then lets the game play 0.3 seconds more before the
// picture.
await call(page, '/tools/look/door.ts', 'ready', 0.3);
await page.screenshot({ path: 'look/art-skin.png' });
console.log('look/art-skin.png');
await game.close();
