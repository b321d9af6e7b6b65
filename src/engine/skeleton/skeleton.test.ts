/*
 * Plays a small made-up figure through both kinds of skeleton and checks what is told, which
 * displays show and where the time stands. `figure` puts a component into the running loop and
 * `run` moves that loop on in even frames, so the expected times can be counted in steps of 0.05.
 * The loop is shared, which is why it is reset after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { assets, copy, loop, Node } from '#engine';
import { type SkeletonData, type SkeletonEvent, SlotSkeleton, TrackSkeleton } from '#engine/skeleton';
import { report } from '../log.ts';

/**
 * `idle` moves nothing and so shows the slots at rest, `talk` changes only the mouth and `wave`
 * only the hand. The winter skin replaces the hand's first display and keeps its second.
 */
const data: SkeletonData = {
  box: [-40, 0, 80, 200],
  bones: [{ name: 'root' }, { name: 'arm', parent: 'root', y: 100, angle: 10 }],
  slots: [
    { name: 'hand', bone: 'arm', displays: ['hand', 'fist', null] },
    { name: 'mouth', bone: 'root', displays: ['smile', 'open'] },
  ],
  attachments: {
    hand: { picture: 'a' },
    fist: { picture: 'a' },
    smile: { picture: 'a' },
    open: { picture: 'a' },
    glove: { picture: 'a' },
  },
  skins: { winter: { hand: ['glove', 'fist'] } },
  animations: {
    idle: { duration: 1 },
    talk: {
      duration: 0.5,
      slots: {
        mouth: {
          display: [
            [0, 1],
            [0.3, 0],
          ],
        },
      },
      events: [{ time: 0.2, name: 'word' }],
    },
    wave: { duration: 0.4, slots: { hand: { display: [[0, 1]] } } },
  },
};
const skeleton = { assetPath: 'Figures/somebody', data };

const figure = <T extends SlotSkeleton | TrackSkeleton>(type: new () => T): T => {
  const node = new Node('figure');
  const component = node.addComponent(type);
  component.skeleton = skeleton;
  loop.root.addChild(node);
  loop.step(0.01);
  return component;
};
/**
 * Rounded to whole frames: 0.95 seconds are 19 steps.
 */
const run = (seconds: number) => {
  for (let i = 0; i < Math.round(seconds * 20); i++) loop.step(0.05);
};
afterEach(() => loop.reset());

test('an animation ends once, a loop at every round, and a long frame loses no end', () => {
  const man = figure(SlotSkeleton);
  const heard: string[] = [];
  const hear = ({ kind, animation, name }: SkeletonEvent) =>
    heard.push([kind, animation, name].filter(Boolean).join(' '));
  for (const kind of ['complete', 'loop-complete', 'frame-event'] as const) man.on(kind, hear);
  man.play('talk', 2);
  // One frame short of the second end: the word falls at 0.2 and again at 0.7, the first round
  // ends at 0.5.
  run(0.95);
  expect(heard).toEqual(['frame-event talk word', 'loop-complete talk', 'frame-event talk word']);
  run(2);
  expect(heard.slice(3)).toEqual(['complete talk']);
  man.play('idle', 0);
  run(3);
  expect(heard.slice(4)).toEqual(['loop-complete idle', 'loop-complete idle', 'loop-complete idle']);
  man.off('loop-complete');
  man.play('wave');
  // Far more than one round fits into this frame, but they are counted together, so a single end
  // is told. The endless `wave` after it stays unheard because `loop-complete` has no listener any
  // more.
  loop.step(3600);
  man.play('wave', 0);
  run(2);
  expect(heard.slice(7)).toEqual(['complete wave']);
});

test('an unknown animation is logged and completes on the next frame, also without a skeleton', () => {
  const logged: string[] = [];
  const { error } = report;
  report.error = (...parts: unknown[]) => logged.push(parts.join(' '));
  const ended: string[] = [];
  const man = figure(TrackSkeleton);
  man.onComplete = name => ended.push(name);
  // No motion means a duration of 0, so the run is over in the first frame that counts it. The end
  // must not come within the call itself, as the empty list below checks.
  man.setAnimation('fly');
  expect(ended).toEqual([]);
  run(1);
  man.skeleton = null;
  // Without a skeleton there is no pose to miss the animation in: it ends the same way, but
  // nothing is logged.
  man.setAnimation('idle');
  run(0.2);
  report.error = error;
  expect(ended).toEqual(['fly', 'idle']);
  expect(logged).toEqual(['Figures/somebody has no animation "fly"']);
});

test('a slot that a script has set keeps its display; the others follow the animations', () => {
  const man = figure(SlotSkeleton);
  const [hand, mouth] = [man.slot('hand')!, man.slot('mouth')!];
  man.play('talk', 0);
  // No frame has run yet: starting an animation already takes its pose at time 0.
  expect(mouth.attachment).toBe('open');
  // Setting the index marks the slot as set by a script, so the later keys of `talk` pass it by.
  mouth.displayIndex = -1;
  run(0.6);
  man.play('wave');
  run(1);
  expect([hand.displayIndex, mouth.displayIndex]).toEqual([1, -1]);
  // Starting `idle` puts the hand back to its first display, while the mouth stays empty because
  // the script's choice outlasts the change.
  man.play('idle', 0);
  expect([hand.attachment, mouth.attachment]).toEqual(['hand', null]);
  expect(man.slot('tail')).toBeNull();
});

test('a sleeping figure takes changes and goes on when it is awake', () => {
  const man = figure(TrackSkeleton);
  let ends = 0;
  man.onComplete = () => ends++;
  man.node.active = false;
  man.setAnimation('wave');
  man.skins = ['winter'];
  man.slot('mouth')!.attachment = 'open';
  run(2);
  // The pose changes at once even in sleep, but no time passes, so no end is heard. `wave` shows
  // the hand's display 1, which is the fist in winter too.
  expect([ends, man.slot('hand')!.attachment, man.slot('mouth')!.attachment]).toEqual([0, 'fist', 'open']);
  man.node.active = true;
  run(0.5);
  expect(ends).toBe(1);
  man.setAnimation('idle', true);
  expect(man.slot('hand')!.attachment).toBe('glove');
  // A name that isn't among the displays worn gives index −1, but is still kept as the attachment;
  // `setUp` then has to release both slots.
  man.slot('hand')!.attachment = 'nothing';
  man.setUp();
  expect([man.slot('hand')!.attachment, man.slot('mouth')!.attachment]).toEqual(['glove', 'smile']);
  man.interject('wave');
  // `wave` takes 0.4 of the 1.9 seconds; the other 1.5 bring `idle`, one second long, to the
  // middle of its second round.
  run(1.9);
  expect(man.time).toBeCloseTo(0.5);
});

test('plays backward from where it stands, pauses, and gives its node the box of the figure', () => {
  const man = figure(SlotSkeleton);
  man.play('idle');
  run(0.4);
  man.isPaused = true;
  run(1);
  expect(man.time).toBeCloseTo(0.4);
  let ends = 0;
  man.on('complete', () => ends++);
  const { time } = man;
  man.play('idle');
  // Set before the first backward frame: a new run that still stands at 0 would jump to its end
  // and count down from there.
  man.time = time;
  man.timeScale = -1;
  run(0.3);
  expect([man.time.toFixed(2), ends]).toEqual(['0.10', 0]);
  // Running backward, the end is at 0: 0.1 is left, and the frames after it tell nothing more.
  run(0.2);
  expect([man.time, ends]).toEqual([0, 1]);
  expect(man.node.ownBox).toEqual({ x: -40, y: 0, width: 80, height: 200 });
  const twin = copy(man.node).getComponent(SlotSkeleton)!;
  expect([twin.animation, twin.skeleton, twin.timeScale]).toEqual(['idle', skeleton, -1]);
});

test('a loaded skeleton has its pictures', async () => {
  const sheet = { frames: { a: { width: 10, height: 10 } }, pages: [] };
  assets.bundles = {
    Figures: async () => ({
      default: {
        frames: {},
        pages: [],
        sounds: {},
        prefabs: {},
        jsons: {},
        skeletons: { man: async () => ({ default: data, sheet }) },
      },
    }),
  };
  assets.load('Figures/man', 'skeleton');
  await assets.idle();
  // The same path that a skeleton asks for: its own asset path, then the picture's name.
  expect(assets.get('Figures/man/a', 'frame')?.width).toBe(10);
  assets.reset();
});
