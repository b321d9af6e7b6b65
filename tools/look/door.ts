import { assets, assetsOf, Canvas, clock, design, loop, make, Node, scenes, type Tree } from '#engine';
import { qel, type UIData, ViewDisplaySttgRightNow, ViewInfo } from '#framework';
import { run } from '../../tests/player.ts';

/** For developers: "?look=<bundle>/<path>" runs through the start and opens one screen, prefab or scene. */
const open = async (path: string, args: unknown): Promise<void> => {
  const isScene = path.endsWith('.scene');
  const name = path.split('/').at(-1)!.replace('.scene', '');
  // the page asks for its first scene right after this module
  await new Promise(done => setTimeout(done));
  const first = name === 'MainScene' ? name : 'Main2Scene';
  for (let seconds = 0; scenes.current !== first && seconds < 10; seconds += 0.1) await run(0.1);
  if (scenes.current !== first) console.error('The game did not reach its hall');
  if (name === first) return;

  // what the story shows by itself would stand before it
  await run(0.5);
  for (const row of [ViewInfo.StoryLineView, ViewInfo.StoryTalkView])
    if (qel.PopupLemb.isViewShowing(row)) qel.PopupLemb.closeView(row, new ViewDisplaySttgRightNow());

  const view = Object.entries<UIData>(ViewInfo).find(
    ([key, row]) => key === path || `${row.bundleName}/${row.path}` === path,
  )?.[1];
  if (view) qel.PopupLemb.show(view, args, { sttg: new ViewDisplaySttgRightNow() });
  else if (isScene) assets.loadBundle(path.split('/')[0], () => scenes.load(name));
  else if (path === 'art/sheet') {
    const { default: sheet } = await import('#art/sheet.tsx');
    await Promise.all(assetsOf(sheet as Tree).map(([name, kind]) => assets.want(name, kind)));
    loop.changeScene(() => around(make(sheet as Tree)));
  } else if (path.includes('/'))
    assets.load(path, 'prefab', (_, prefab) => prefab && loop.changeScene(() => around(make(prefab.data))));
  else console.error(`There is no screen, prefab or scene "${path}"`);
  await run(0.1);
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

// from here on time moves by hand, so that the start takes no longer than its work
clock.byHand();
const query = new URLSearchParams(location.search);
const opened = open(query.get('look') ?? 'MainScene', JSON.parse(query.get('args') ?? 'null'));
if (!navigator.webdriver) opened.then(beat);

/** For tools: when it stands, and so many seconds later. */
export const ready = async (wait: number): Promise<void> => {
  await opened;
  await run(wait);
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);
};
