/*
 * Gives the engine broken prefabs, bundles and scenes, and checks that a fault costs reported
 * lines and not the game. The reporter is swapped for one that collects into `lines`, which the
 * tests compare as a whole, so an extra or repeated report fails too. The bundle "shop" holds the
 * prefabs, and the loop, assets and lines are reset before each test. A test acts, lets run() pass
 * some time for the loading, and then looks at the lines or the tree.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import {
  assets,
  Button,
  Component,
  type Element,
  loop,
  type Manifest,
  make,
  Node,
  report,
  Sprite,
  scenes,
  settings,
  type Tree,
} from '#engine';
import { run } from './player.ts';

class Throws extends Component {
  onMade(): void {
    throw new Error('no');
  }
}
class Fragile extends Component {
  static settings = settings('glass');
  set glass(_: string) {
    throw new Error('broken');
  }
}
/**
 * No node has this name, so the line throws when start runs; the `!` checks nothing at run time.
 */
class Seeks extends Component {
  start(): void {
    this.node.find('nobody')!.active = false;
  }
}

/**
 * Shaped like a module with a default export. The node "rest" comes after the parts, so a test can
 * see that the building went on past a faulty one.
 */
const prefab = (...parts: Element[]) => ({
  default: (
    <node name="tree">
      {parts}
      <node name="rest" />
    </node>
  ),
});
const manifest: Manifest = {
  frames: {},
  pages: [],
  sounds: {},
  skeletons: {},
  jsons: {},
  prefabs: {
    Unreadable: () => Promise.reject(new Error('no network')),
    // The same missing frame stands here twice, at different depths, and one line is still
    // expected.
    Pictures: async () => prefab(<Sprite frame="shop/gone" />, <node>{<Sprite frame="shop/gone" />}</node>),
    // Its picture lies in another bundle, "art", which a test has to add before this can load.
    Late: async () => prefab(<Sprite frame="art/lamp" />),
    Throws: async () => prefab(<Throws />),
    Fragile: async () => prefab(<Fragile glass="thin" />),
    Seeks: async () => prefab(<Seeks />),
    Lost: async () => prefab(<Button target="nobody" />),
  },
};

const { error } = report;
const lines: string[] = [];
beforeEach(() => {
  loop.reset();
  assets.reset();
  // A new object each time, so that a bundle added by one test is gone before the next.
  assets.bundles = { shop: async () => ({ default: manifest }) };
  lines.length = 0;
  report.error = text => lines.push(text);
});
afterEach(() => {
  report.error = error;
});

/** Loads a prefab and puts it into the world, twice. */
const show = (name: string) => () =>
  assets.load(`shop/${name}`, 'prefab', (_, prefab) => {
    for (const tree of [prefab!.data, prefab!.data]) loop.root.addChild(make(tree as Tree));
  });

test.for<[what: string, act: () => void, line: string]>([
  ['bundle', () => assets.loadBundle('nowhere'), 'There is no bundle "nowhere"'],
  ['bundle in a path', () => assets.load('lamp', 'frame'), 'There is no bundle "lamp"'],
  ['asset', () => assets.load('shop/nothing', 'sound'), 'There is no sound "shop/nothing"'],
  ['scene', () => scenes.load('Nowhere'), 'There is no scene "Nowhere" in a loaded bundle'],
  [
    'prefab out of reach',
    () => assets.load('shop/Unreadable', 'prefab'),
    'The prefab "shop/Unreadable" can\'t be read: Error: no network',
  ],
  ['picture in a prefab', show('Pictures'), 'There is no frame "shop/gone"'],
])('a missing %s costs one line', async ([, act, line]) => {
  act();
  await run(0.2);
  expect(lines).toEqual([line]);
});

test.for<[name: string, line: string]>([
  ['Throws', 'Making Throws of "tree" failed'],
  ['Fragile', 'Setting Fragile.glass failed'],
  ['Seeks', 'Seeks.start failed'],
  ['Lost', 'Button.target: there is no node "nobody"'],
])('a prefab with the fault %s still stands', async ([name, line]) => {
  show(name)();
  await run(0.2);
  // One line for each of the two trees that show() makes: a faulty component is reported again
  // with every copy.
  expect(lines).toEqual([line, line]);
  expect(loop.root.children.map(tree => tree.child('rest')?.activeInHierarchy)).toEqual([true, true]);
});

const art = { default: { ...manifest, frames: { lamp: { page: 0, x: 0, y: 0, width: 30, height: 30 } } } };

test('a prefab whose picture is out of reach fails, and is whole when it is asked for again', async () => {
  let tries = 0;
  assets.bundles.art = async () => {
    // On the first call `tries` is 0, so this throws; on the second it is 1, and the bundle is
    // given.
    if (!tries++) throw new Error('no network');
    return art;
  };
  const widths: unknown[] = [];
  for (const _ of [1, 2]) {
    // The first round notes the error's message, the second the width of the lamp, 30. Were the
    // failure remembered, the message would stand there twice.
    assets.load('shop/Late', 'prefab', (error, prefab) =>
      widths.push(error?.message ?? make(prefab!.data).getComponentInChildren(Sprite)!.frame!.width),
    );
    await run(0.2);
  }
  expect(widths).toEqual(['The bundle "art" can\'t be read: Error: no network', 30]);
});

test('a scene that fails while it is made leaves the game running', async () => {
  let frames = 0;
  loop.changeScene(() => {
    throw new Error('no');
  });
  // Counts on after the failed change; a loop stopped by the error would leave this at 0.
  loop.everyFrame(() => frames++);
  await run(0.1);
  loop.changeScene(() => new Node('next'));
  await run(0.1);
  expect([frames, lines, loop.scene?.name]).toEqual([6, ['The scene change failed'], 'next']);
});
