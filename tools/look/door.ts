import {
  assets,
  assetsOf,
  Canvas,
  clock,
  design,
  drawing,
  loop,
  make,
  Node,
  scenes,
  storage,
  type Tree,
} from '#engine';
import { Dask, qel, type UIData, ViewDisplaySttgRightNow, ViewInfo } from '#framework';
import { MiniPanleConfig } from '#levels/entry/MiniGameConfig.ts';
import { type Example, exampleOf, prefabOf } from '../../tests/examples.ts';
import { enterLevel } from '../../tests/levels.ts';
import { isShown, run } from '../../tests/player.ts';
import { savedAt } from '../../tests/saves.ts';

let tellBegun: () => void;
const begun = new Promise<void>(done => {
  tellBegun = done;
});
/** For the page, which asks for its first scene here: a tool may have this module sooner. */
export const enter = (begin: () => void): void => {
  begin();
  tellBegun();
};

/** Ends the game that runs, as a data reset does, and starts another from a point of the story. */
const startAt = async (example: Example, isThere: () => boolean): Promise<void> => {
  const wait = async (holds: () => unknown) => {
    for (let seconds = 0; !holds() && seconds < 10; seconds += 0.1) await run(0.1, 0.1);
    if (!holds()) console.error('The game did not reach its hall');
  };
  await begun;
  await wait(() => scenes.current);
  loop.scene!.destroy();
  if (qel.EventLemb) Dask.getInstance().destroy();
  // the device's own save is left alone
  storage.place = sessionStorage;
  storage.clear();
  for (const [key, text] of Object.entries(savedAt(example))) storage.set(key, text);
  scenes.load('MainScene');
  await run(0.2);
  await wait(isThere);
};

/** Opens one screen, prefab or scene as its example says, or as is asked here, and plays so many seconds. */
export const show = async (path: string, asked: Example, seconds: number): Promise<void> => {
  const name = path.split('/').at(-1)!.replace('.scene', '');
  const rows = Object.entries<UIData>({ ...MiniPanleConfig, ...ViewInfo });
  const view = rows.find(([key, row]) => key === path || prefabOf(row) === path)?.[1];
  const [, level, isLate] = path.match(/^level:(\w+)(\.late)?$/) ?? [];
  const example = { ...(await exampleOf(view ? prefabOf(view) : (level ?? path))), ...asked };
  await startAt(example, () => name === 'MainScene' || isShown('HallTopUIView'));
  // the task's description shows itself for a while
  if (name !== 'MainScene') await run(6, 0.2);
  await example.before?.();

  if (level) await enterLevel(level);
  // a place takes that of the home
  else if (view === ViewInfo.HallOutsideView) qel.HallViewMgr.requireGoOutside();
  else if (view === ViewInfo.HallRichView) qel.HallViewMgr.requireGoRich();
  else if (view) {
    if (!qel.PopupLemb.isViewShowing(view))
      qel.PopupLemb.show(view, example.args, { sttg: new ViewDisplaySttgRightNow() });
  } else if (path.endsWith('.scene')) {
    if (scenes.current !== name) assets.loadBundle(path.split('/')[0], () => scenes.load(name));
  } else if (path === 'art/sheet') {
    const { default: sheet } = await import('#art/sheet.tsx');
    await Promise.all(assetsOf(sheet as Tree).map(([name, kind]) => assets.want(name, kind)));
    loop.changeScene(() => around(make(sheet as Tree)));
  } else if (path.includes('/')) {
    const { data } = await assets.fetch(path, 'prefab');
    loop.changeScene(() => around(make(data)));
  } else throw new Error(`There is no screen, prefab or scene "${path}"`);
  await run(0.2);
  if (!level || isLate) await example.after?.();
  await run(seconds);
  await draw();
};

/** Where only single pictures are drawn ("&still"), draws what stands now. */
export const draw = async (): Promise<void> => {
  drawing.framesLeft ||= 1;
  do await new Promise(requestAnimationFrame);
  while (drawing.framesLeft === 1);
};

const around = (shown: Node): Node => {
  const scene = new Node('look');
  const canvas = new Node('Canvas');
  canvas.setSize(design.width, design.height);
  canvas.addComponent(Canvas);
  canvas.addChild(shown);
  // over what the game still opens by itself
  shown.zIndex = 1e6;
  scene.addChild(canvas);
  return scene;
};

const beat = () => {
  requestAnimationFrame(beat);
  loop.step(1 / 60);
};

// For developers: "?look=<bundle>/<path>" opens one screen, prefab or scene; tools call `show` for more.
// From here on time moves by hand, so that the start takes no longer than its work.
clock.byHand();
const query = new URLSearchParams(location.search);
if (query.has('still')) drawing.framesLeft = 0;
const first = query.get('look');
const opened = begun.then(() => (first ? show(first, {}, 0) : undefined));
if (!navigator.webdriver) opened.then(beat);

/** For tools: when what the address names stands, and so many seconds later. */
export const ready = async (seconds: number): Promise<void> => {
  await opened;
  await run(seconds);
  await draw();
};
