// What chapters to come hint at: shapes in the night around one light.
import { at, box, each, fill, fluff, line, oval, poly, rod, spot } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { type Act, type Look, posed } from '#art/people/person.ts';
import { ownIds } from '#art/picture.ts';
import { put } from '#art/places/backdrop.ts';
import { lampPost } from '#art/places/props.ts';
import { moon, skies } from '#art/places/sky.ts';
import { peak } from '#art/places/terrain.ts';
import { pines } from '#art/places/trees.ts';
import * as kit from '#art/rooms/index.ts';
import { disc, flakes, hills, type Scene } from './scenery.ts';

/**
 * The darker colour is for things in front, the lighter for distant peaks and for details that
 * must show on a dark shape.
 */
const [near, far] = ['#141a52', '#2a3078'];
const shape = (thing: string) => ownIds(kit.silhouette(thing, near));
/**
 * Like `stands`, but as a flat silhouette; a negative size turns the figure round here too.
 */
const somebody = (who: Look, act: string | Act, x: number, y: number, size = 0.54) =>
  put(x, y, size, shape(posed(who, act)));
const glow = (x: number, y: number, r: number, colour = '#ffb45c') =>
  spot(x, y, r * 2.2, r * 2.2, colour, 0.55) + spot(x, y, r, r, '#fff6cc');

/** The medal shows the things alone, around a point. Clipped groups outside it would bring the renderer down. */
const hint = (x: number, y: number, scenery: string, things: string[]): Scene => ({
  view: [scenery, ...things],
  medal: disc('#3a3c98', '#8a80d8') + at(56 - x * 0.58, 56 - y * 0.58, things, 0, 0.58),
});

/**
 * The hills come after the flakes and cover the lower ones, so snow shows in the air but not on
 * the ground. They also hide the sky's end at 240.
 */
const night = [
  fill(box(0, 0, 540, 240), skies.night) + flakes(40),
  peak(116, 222, 116, 100, far, '#5c64b4') + peak(440, 222, 190, 150, far, '#5c64b4'),
  hills(222, '#6a74c4', '#2c3484'),
].join('');

/** Toward a point on the horizon. */
const rails = [
  each(9, i => {
    // The power crowds the sleepers toward the horizon: the first two are about 2 apart, the last
    // two about 21. The last reaches t = 0.81, so it lies at y 311, 9.3 thick.
    const t = (i / 9) ** 1.8;
    const [w, y] = [12 + t * 150, 214 + t * 120];
    return rod(`M${270 - w} ${y}H${270 + w}`, near, 2 + t * 9);
  }),
  each([-1, 1], side => line(`M${270 + side * 5} 208L${270 + side * 120} 336`, '#aeb8f4', 5)),
].join('');
const trees = shape(pines([60, 260, 1.1], [130, 240, 0.7], [470, 256, 1], [520, 300, 1.4]));
/**
 * The trees and moon are scenery and stay off the medal; only the rails are things.
 */
const tracks = hint(270, 240, night + moon(270, 92) + trees, [rails]);

/**
 * Smoke first, so the boiler covers its lower edge; the lamp's glow last, on the centre of the
 * ring at 270, 152.
 */
const engine = [
  fill(fluff(290, 60, 70, 40, 9) + fluff(370, 34, 60, 30, 8), '#8a90d8', 0.7),
  fill(`M196 296V150a74 74 0 0 1 148 0V296Z${box(246, 62, 48, 50, 6)}${box(232, 52, 76, 18, 6)}`, near),
  line(oval(270, 152, 60), far, 6) + fill('M180 268H360L392 318H148Z', near),
  line('M210 274L190 314M270 274V314M330 274L350 314', far, 6) + glow(270, 152, 44),
];
/**
 * The rails are among the things here, ahead of the engine, so the medal has them too and the
 * engine hides what runs beneath it.
 */
const whistle = hint(270, 180, night, [rails, ...engine]);

/**
 * The platform's top is at 284; whoever stands on it has the feet a little lower, at 288 or 290.
 */
const shelter = [
  fill(`M-20 92L30 56H170L220 92V106H-20Z${box(20, 100, 10, 190)}${box(176, 100, 10, 190)}`, near),
  fill(box(0, 284, 540, 60), near) + fill(box(52, 150, 100, 70, 4), far) + line('M102 164v22l16 10', near, 5),
].join('');
/**
 * On the medal, 56 / 0.58 gives about 97 units around 360, 150, so the figure's feet at 290 fall
 * outside the circle.
 */
const station = hint(360, 150, night + spot(310, 170, 300, 200, '#a884f0', 0.8) + shelter, [
  shape(lampPost(450, 288, 1.4)) + glow(450, 122, 26),
  somebody(
    people.mystery,
    { far: { to: [92, -64], grip: 'give', holds: fill(box(-24, -44, 64, 46), near) } },
    310,
    290,
  ),
]);

const cellar =
  fill(box(0, 0, 540, 330), '#4a3c8c') + spot(390, 190, 380, 300, '#d8709c', 0.8) + fill(box(0, 284, 540, 50), near);
const shovelling: Act = { lean: 8, near: { to: [40, -50], grip: 'fist' }, far: { to: [100, -50], grip: 'fist' } };
/**
 * The figure is scenery and the shovel a thing: the medal shows the shovel at the fire without
 * anybody holding it. In the view they only meet because their places fit, so move them together.
 */
const stoker = hint(390, 210, cellar + somebody(people.mystery, shovelling, 190, 296), [
  fill(`${box(310, 40, 180, 250, 20)}${box(366, -10, 60, 60)}`, near),
  fill('M346 252V180a54 54 0 0 1 108 0V252Z', '#ff9a4a') + glow(400, 210, 40) + at(400, 250, kit.flame(), 0, 1.1),
  rod('M196 176L300 232', near, 6) + fill(poly([288, 212, 336, 232, 322, 258, 280, 240], 6), near),
]);

/**
 * The pipe's halves end at 210 and begin again at 330; glow and steam fill the break around 270.
 */
const pipe = hint(270, 190, night, [
  fill(box(-10, 190, 220, 56, 6) + box(330, 190, 220, 56, 6), near),
  fill(box(186, 180, 30, 76, 6) + box(324, 180, 30, 76, 6) + box(60, 240, 24, 60) + box(480, 240, 24, 60), near),
  line('M0 204H180M360 204H540', far, 6) + glow(270, 218, 36, '#ff8a4a'),
  fill(fluff(270, 150, 46, 34, 8) + fluff(300, 96, 40, 28, 8), '#c4c8f4', 0.6),
]);

const hauler = somebody(people.enemy, 'walk', 130, 290, -0.5);
/**
 * The hauler is left off the medal, but the shaft he pulls by is among the things and ends near
 * him at 150, 216.
 */
const coal = hint(340, 200, night + spot(240, 170, 330, 200, '#a884f0', 0.8) + hauler, [
  fill(`M250 250L236 180H430L416 250Z${fluff(300, 176, 40, 26, 7)}${fluff(360, 166, 50, 34, 8)}`, near),
  line('M216 268H440M270 250V268M400 250V268', near, 9) + line('M150 216L246 236', near, 5),
  line('M424 190V130', near, 6) + glow(424, 132, 24),
]);

/**
 * Each hangs below a longest icicle, whose tips are at x = 46i + 15: 107, 245 and 383 for i = 2, 5
 * and 8. Moving the icicles means moving these.
 */
const drops = 'M107 214q12 18 0 24q-12 -6 0 -24ZM245 196q12 18 0 24q-12 -6 0 -24ZM383 180q12 18 0 24q-12 -6 0 -24Z';
const evening = fill(box(0, 0, 540, 330), skies.dusk);
/**
 * The roof's edge rises 40 over 540, about 3.4 for every 46, and the icicles' roots rise with it,
 * 4 above the edge so that no gap shows.
 */
const eaves = hint(245, 150, evening + hills(262, '#6a74c4', '#2c3484') + glow(420, 220, 34), [
  fill('M0 0H540V60L0 100Z', near) + fill(drops, '#e4f0ff'),
  each(12, i => fill(`M${i * 46} ${96 - i * 3.4}h30l-15 ${50 + (i % 3) * 26}Z`, '#aeb8f4')),
]);

/** Nobody wants to stand in the back row. */
const group = each([people.villageHead, people.girl, people.merchant, people.enemy], (who, i) =>
  somebody(who, ['idle', 'wave', 'clap', 'thumb'][i], [90, 180, 360, 450][i], 306, i > 1 ? -0.5 : 0.5),
);
const sunset = spot(270, 200, 400, 170, '#ffb090', 0.9);
/**
 * The hero is the only person among the things, so the medal shows him without the group. The
 * grass is rooted at 336, below the card, and its tips at 284 to 302 cover his feet at 306.
 */
const spring = hint(270, 200, evening + sunset + hills(240, '#4c54a8', '#2a3078') + group, [
  somebody(people.hero, 'happy', 270, 306, 0.5),
  each(40, i => line(`M${i * 14} 336q${(i % 3) * 4 - 4} -20 2 -${34 + (i % 4) * 6}`, near, 4)),
]);

/**
 * A list in order, like `played`: index 0 is the tracks.
 */
export const toCome = [tracks, whistle, station, stoker, pipe, coal, eaves, spring];
