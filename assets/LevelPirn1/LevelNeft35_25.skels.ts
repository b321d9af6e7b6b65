/*
 * Builds the moving figures of the farm level. The couple each join a poor and a rich cast into
 * one figure, with animations numbered 1 for the poor outfit and 2 for the rich. The armchair,
 * door and window are jointed from drawn parts, and the lad carries a passenger in a basket slot.
 * Several parts are plain drawings made from posed people, so they move only as a whole.
 */
import { at, box, clip, contact, dot, each, form, line, oval, part, rod, shade } from '#art/brush.ts';
import { without } from '#art/figure.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { type Act, bust, cast, type Look, posed } from '#art/people/person.ts';
import { gold } from '#art/places/paints.ts';
import { outfits } from '#art/scenes.ts';
import { still } from '#art/still.ts';
import { bench, carer, he, oldDoor, oldWindow, she } from './parts/LevelNeft35_25.ts';

const seated = outfits(
  cast(he.poor, { animations: { idle_1: 'sit cold', thanks_1: 'sit clap' } }),
  cast(he.rich, { animations: { idle_2: 'sit happy', thanks_2: 'sit clap' } }),
);
// the bench lies under both outfits
const { data, pictures } = jointed({ bench: { draw: bench, pivot: [0, 0] } }, {});
// Slots are drawn in order, so the bench goes to the front of the list to lie at the back. It is
// tied to the root instead of its own bone, which is not carried over.
seated.data.slots.unshift({ ...data.slots[0], bone: 'root' });
// The slot alone is not enough: its attachment, and the picture that it draws, are copied in as
// well.
Object.assign(seated.data.attachments, data.attachments);
Object.assign(seated.pictures, pictures);

/**
 * The stick is drawn around the hand, from 22 above it to 140 below, and so moves along with the
 * hand.
 */
const onStick: Act = {
  do: 'idle worried',
  lean: 9,
  near: { to: [-44, -34], grip: 'fist' },
  far: { to: [84, -50], grip: 'fist', holds: rod('M-4 -22Q6 -10 2 30l5 34l-3 76', '#96704c', 8) },
};

const [cane, velvet] = ['#a8502c', '#e8483c'];
/**
 * The origin is on the floor between the runners, and the chair turns about it when it rocks. The
 * buttons follow the slant of the back: x is y / 9 - 56, about -78 at the top and -69 at the
 * lowest.
 */
const armchair = [
  contact(0, 2, 110),
  rod('M-62 -60L-70 -12M56 -60L64 -12', cane, 13) + rod('M-112 -26Q0 18 112 -22', cane, 11),
  form(
    'M-84 -56C-96 -130 -112 -214 -70 -226C-24 -232 -16 -180 -10 -56Z',
    velvet,
    each([-196, -156, -116], y => dot(y / 9 - 56, y, 4, gold)),
  ),
  form(box(-88, -84, 166, 40, 16), velvet, line('M-84 -54H74', gold, 4, 1, '2 8')),
].join('');
const tea =
  part('M-15 -26h30q0 26 -15 26t-15 -26Z', '#ffffff', line('M-15 -18h30', '#3b86d4', 3)) +
  line('M0 -34q-7 -7 0 -14t0 -14', '#ffffff', 4);
/**
 * The carer's own arms are taken off, because the rubbing arms are separate parts of the armchair
 * and she would have four otherwise.
 */
const armless = without(cast(carer, { animations: { idle: { lean: 3, tilt: -4, gaze: [4, 2] } } }), /^(arm|fore|hand)/);
/**
 * `from` holds the shoulder and the bend of the curve, and the path adds the wrist 8 short of x.
 * Its first point must equal the part's pivot, as with -84 -232, or the arm would swing loose from
 * the shoulder.
 */
const rubbing = (from: string, x: number, y: number) =>
  rod(`M${from} ${x - 8} ${y}`, carer.colour!, 21) + part(oval(x + 4, y, 15, 13), '#f7c9a6');

const lad: Look = { skull: 'round', nose: 'round', hair: 'spiky', top: 'sweater', colour: '#2f74e0', scarf: '#ffd23e' };
const wicker = '#e0a850';
/**
 * The passenger is clipped at -420 + 306 = -114, just below the basket's rim at -116, so nothing
 * of her shows under the basket. Alternate rows swap their dashes and gaps, which gives the weave.
 */
const riding = [
  clip(
    box(-220, -420, 260, 306),
    at(-100, -180, bust(she.rich, { do: 'happy', keys: [{ near: { to: [-62, -146] } }] }), -6, 0.84),
  ),
  form(
    'M-152 -116H-2L-16 16Q-72 30 -128 16Z',
    wicker,
    each(6, i => line(`M-162 ${i * 21 - 96}h170`, shade(shade(wicker)), 5, 1, i % 2 ? '14 18' : '18 14')),
  ),
  rod('M-154 -116H0', shade(wicker), 12),
].join('');

/**
 * The order of the armchair's parts puts one arm behind the chair and the other before the sitter,
 * who hangs on the chair and rocks with it. The arms rub in opposite phase, one at 0 while the
 * other is at 8. The tracks end on the value they start with, so the loops have no jump.
 */
export default {
  he: seated,
  she: outfits(
    cast(she.poor, { animations: { idle_1: onStick, thanks_1: 'clap' } }),
    cast(she.rich, { animations: { idle_2: 'idle happy', thanks_2: 'clap' } }),
  ),
  armchair: jointed(
    {
      ren: { draw: at(-104, -22, still(armless, 'idle', 0)), pivot: 'bottom' },
      shou_2: { draw: rubbing('-84 -232Q-60 -200', -24, -190), pivot: [-84, -232] },
      chair: { draw: armchair, pivot: [0, 0] },
      sitter: {
        draw: posed(he.rich, { do: 'sit content', lean: -3, far: { to: [88, -56], grip: 'give', holds: tea } }),
        on: 'chair',
      },
      shou_1: { draw: rubbing('-126 -230Q-116 -172', -56, -176), pivot: [-126, -230] },
    },
    {
      idle_2: [
        1.6,
        { chair: { angle: [-1, 2, -1] }, shou_1: { angle: [0, 8, 0, 8, 0] }, shou_2: { angle: [8, 0, 8, 0, 8] } },
      ],
    },
  ),
  lad: cast(lad, {
    animations: { idle: { do: 'run glad', lean: 7 }, cheer: 'wave glad' },
    slots: { basket: { at: 'pelvis', new: true, displays: [riding], show: 0 } },
  }),
  door: jointed(
    { frame: { draw: oldDoor.frame }, leaf: { draw: oldDoor.leaf, pivot: [-22, -116] } },
    { idle: [1.8, { leaf: { angle: [0, 5, 0], scaleX: [1, 0.9, 1] } }] },
  ),
  window: jointed(
    { frame: { draw: oldWindow.frame }, flap: { draw: oldWindow.flap, pivot: 'left' } },
    { idle: [0.6, { flap: { angle: [-8, 12, -8], scaleX: [1, 0.7, 1] } }] },
  ),
};
