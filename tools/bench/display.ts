/** 2,000 nodes, drawn by the engine or by bare PixiJS: 1,400 sprites, 200 labels, 400 moving nodes, a list of 500 rows. */
import { BitmapText, Container, Sprite as PixiSprite, Rectangle, Texture, WebGLRenderer } from 'pixi.js';
import { animate, forever, Label, loop, Node, openWindow, Sprite, type SpriteFrame, to } from '#engine';

/**
 * The same numbers on every load, so that both benches build the same scene if they ask in the
 * same order. The product stays far below 2^53 and is exact, and the seed never becomes 0, so
 * results lie strictly between 0 and 1.
 */
const random = (() => {
  let seed = 1;
  return () => (seed = (seed * 16807) % 2147483647) / 2147483647;
})();

/**
 * Sixteen pictures on one canvas, in cells of 128 pixels: number 5 lies at 128, 128. Each fill
 * leaves a margin of 2 pixels, so that neighbours do not touch.
 */
const atlas = (hue: number): Texture[] => {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 512;
  const context = canvas.getContext('2d')!;
  const { source } = Texture.from(canvas);
  return Array.from({ length: 16 }, (_, i) => {
    const [x, y] = [(i % 4) * 128, Math.floor(i / 4) * 128];
    context.fillStyle = `hsl(${hue + i * 8} 70% 50%)`;
    context.fillRect(x + 2, y + 2, 124, 124);
    return new Texture({ source, frame: new Rectangle(x, y, 128, 128) });
  });
};
const pictures = [...atlas(0), ...atlas(200)];
const pick = () => pictures[Math.floor(random() * pictures.length)];

/**
 * The calls that `run` needs from either side. Things are `unknown` because one side hands out
 * nodes and the other containers; each casts back what it gave. A parent of null means the root.
 */
interface Bench {
  /** A picture, a text, or an empty thing. */
  add(parent: unknown, x: number, y: number, what?: Texture | string): unknown;
  swing(thing: unknown, x: number): void;
  setText(label: unknown, text: string): void;
  setY(thing: unknown, y: number): void;
}

const ours = async (): Promise<Bench> => {
  await openWindow(document.body);
  return {
    add(parent, x, y, what) {
      const node = new Node();
      node.position = { x, y };
      if (typeof what === 'string') node.addComponent(Label, { text: what, size: 20 });
      else if (what) {
        node.setSize(40, 40);
        // A frame made by hand round a texture that is already there, hence the cast.
        node.addComponent(Sprite, { frame: { assetPath: '', width: 128, height: 128, texture: what } as SpriteFrame });
      }
      return ((parent as Node) ?? loop.root).addChild(node);
    },
    // One second to the right by 50 with a quarter turn, one second back, without end. The bare
    // side computes the same path from the clock.
    swing: (node, x) => animate(node as Node, forever(to(1, { x: x + 50, angle: 90 }), to(1, { x, angle: 0 }))),
    setText: (node, text) => {
      (node as Node).getComponent(Label)!.text = text;
    },
    setY: (node, y) => {
      (node as Node).y = y;
    },
  };
};

const bare = async (): Promise<Bench> => {
  const renderer = new WebGLRenderer<HTMLCanvasElement>();
  await renderer.init({ width: innerWidth, height: innerHeight, antialias: true, skipExtensionImports: true });
  document.body.append(renderer.canvas);
  const stage = new Container();
  // Makes the window 750 units wide, whatever its pixels: at 390 pixels the scale is 0.52.
  stage.scale.set(innerWidth / 750);
  const swings: [Container, number][] = [];
  const frame = (now: number) => {
    requestAnimationFrame(frame);
    // Goes from 0 to 1 and back within two seconds: 0.5 at 500 ms, 1 at 1000 ms, 0.5 at 1500 ms.
    const share = 1 - Math.abs(1 - ((now / 1000) % 2));
    for (const [thing, x] of swings) {
      thing.x = x + 50 * share;
      thing.angle = 90 * share;
    }
    renderer.render(stage);
  };
  requestAnimationFrame(frame);
  return {
    add(parent, x, y, what) {
      let thing: Container;
      if (typeof what === 'string') {
        thing = new BitmapText({
          text: what,
          anchor: 0.5,
          style: { fontFamily: 'sans-serif', fontSize: 20, fill: 0xffffff },
        });
      } else if (what) {
        thing = new PixiSprite({ texture: what, anchor: 0.5 });
        // Sets the scale from the texture's size, here 40 / 128, so it needs the texture first.
        thing.setSize(40, 40);
      } else thing = new Container();
      thing.position.set(x, y);
      return ((parent as Container) ?? stage).addChild(thing);
    },
    swing: (thing, x) => swings.push([thing as Container, x]),
    setText: (label, text) => {
      (label as BitmapText).text = text;
    },
    setY: (thing, y) => {
      (thing as Container).y = y;
    },
  };
};

export const run = async (which: 'ours' | 'bare'): Promise<void> => {
  const bench = await (which === 'ours' ? ours() : bare());
  const list = bench.add(null, 0, 0);
  // Two pictures in each of 500 rows and one on each of the 400 moving nodes make 1,400 sprites;
  // 150 row texts and 50 clocks make 200 labels.
  for (let i = 0; i < 500; i++) {
    const row = bench.add(list, 100, i * 50, pick());
    bench.add(row, 60, 0, pick());
    if (i < 150) bench.add(row, 200, 0, `Row ${i}`);
  }
  for (let i = 0; i < 400; i++) {
    // Kept, because the swing has to start from the same `x` at which the node was put.
    const x = random() * 700;
    const node = bench.add(null, x, random() * 1300);
    bench.add(node, 0, 0, pick());
    bench.swing(node, x);
  }
  const clocks = Array.from({ length: 50 }, (_, i) => bench.add(null, 600, i * 26, '10000'));
  let frames = 0;
  const move = () => {
    requestAnimationFrame(move);
    frames++;
    // The list climbs by one unit a frame and jumps back to 0 at every 500th, so all its rows move
    // in each frame.
    bench.setY(list, -(frames % 500));
    // Texts change once in 60 frames, all 50 together: to 10001 at frame 60, to 10002 at frame
    // 120.
    if (frames % 60 === 0) for (const label of clocks) bench.setText(label, String(10000 + frames / 60));
  };
  move();
};
