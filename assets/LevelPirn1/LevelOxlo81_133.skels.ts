/*
 * Draws the people of a level about twins and the things they hold. Small props are composed first
 * as drawings, then handed to cast inside the animations or as extra slots, and the default export
 * keys each figure by the name that the scene passes to figure. Animation keys such as "ask",
 * "hurry" and "admitted" are asked for by the scene, so they must stay in step with it.
 */
import { at, box, dot, each, flat, form, line, oval, pairs, part } from '#art/brush.ts';
import { mirrored } from '#art/figure.ts';
import { type Act, cast } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';
import { note } from '#art/things/money.ts';
import { certificate, father, gamepad, gold, letter, sweeping, twins, wicker } from './parts/LevelOxlo81_133.ts';

/**
 * The wares are drawn first and the wicker over them, so that the front of the basket hides their
 * lower parts. Called with nothing, it gives an empty basket.
 */
const basket = (wares = '') =>
  at(10, -6, wares + wicker('M-62 -12H62L48 40H-48Z') + part(box(-66, -20, 132, 14, 7), '#eab868'));
/**
 * The flat list is read two numbers at a time, giving five places: two at y -46, then three at y
 * -24. The lower row comes later and so overlaps the upper one.
 */
const heaped = (one: string) =>
  basket(each(pairs([-20, -46, 20, -46, -40, -24, 0, -24, 40, -24]), ([x, y]) => at(x, y, one)));
const eggs = heaped(part(oval(0, 0, 17, 21), '#ffe4c0'));
const buns = heaped(at(-4, 12, props.bun, 0, 1.1));
/**
 * Painted in the order of the list: the note comes before the body, which covers its lower end and
 * makes it look pushed in.
 */
const piggyBank = at(10, -16, [
  at(0, -40, note(), 80, 0.6),
  each([-22, 20], x => part(box(x - 8, 20, 16, 22, 5), '#f08aa0')),
  form(oval(0, 0, 46, 34), '#ffa8bc', dot(22, -8, 3.4, '#5a3040')),
  part(oval(46, 2, 10, 13), '#f08aa0') + part('M10 -28l14 -16l8 22Z', '#f08aa0'),
]);
const carKey = at(
  6,
  -10,
  line(oval(0, 0, 11), gold, 5) +
    part(box(-16, -58, 32, 48, 10), '#e8383c', dot(0, -42, 6, '#ffffff') + dot(0, -25, 4, gold)),
  10,
);
/**
 * Strap, case and dial share the centre (0, 32): the strap runs from y 24 to 40. The hands go from
 * (0, 24) down to that centre and 6 to the right, which keeps them within the dial's radius of 11.
 */
const watch =
  flat(box(-19, 24, 38, 16, 4), gold) +
  part(oval(0, 32, 17), gold) +
  flat(oval(0, 32, 11), '#ffffff') +
  line('M0 24v8h6', '#4a3054', 2.4);

/**
 * A partial act, spread into several animations below. It sets just the far hand, so an animation
 * can add its own near hand, as the father's idle does with the briefcase.
 */
const palmUp: Act = { far: { to: [96, -62], grip: 'give' } };
/**
 * Sets both hands. A spread does not merge within a hand: a near or far written after it replaces
 * the whole pose, grip included.
 */
const showing: Act = { near: { to: [-4, -44], grip: 'fist' }, far: { to: [100, -84], grip: 'hold' } };

/**
 * The girl, the student and the daughter are mirrored, so they face the opposite way from the
 * others. Nurse and father hold the certificate at the same turn of 8 and scale of 0.9, so it
 * looks alike in either hand. The youth's sunglasses, rich scarf, car key and watch are slots of
 * their own, not parts of an animation, so they can be shown apart from what he is doing. For the
 * girl, eggs and eggsAway share one drawing and differ in the act, as do buns and bunsAway.
 */
export default {
  nurse: cast(
    {
      build: 'slim',
      skull: 'round',
      lashes: true,
      brows: 0.8,
      hair: 'bob',
      hairColour: '#3a2c54',
      glasses: 'round',
      hat: 'nurse',
      hatColour: '#ffffff',
      top: 'dress',
      colour: '#ff8aa8',
      trim: '#ffffff',
      legs: '#fff4f0',
      shoes: 'shoes',
      shoeColour: '#ffffff',
    },
    {
      detail: 0.9,
      animations: { idle: { do: 'idle happy talk', lean: 4, ...showing }, clap: 'clap' },
      slots: { zhengming: { at: 'heldFar', displays: [at(56, -30, certificate, 8, 0.9)] } },
    },
  ),
  father: cast(father, {
    detail: 0.85,
    animations: {
      idle: { do: 'idle worried down', lean: 3, ...palmUp, near: { grip: 'fist', holds: props.briefcase } },
      ask: { do: 'idle puzzled ahead', ...palmUp },
      read: {
        do: 'idle surprised',
        lean: -6,
        gaze: [5, 2],
        far: { to: [90, -70], grip: 'hold', holds: at(54, -30, certificate, 8, 0.9) },
      },
      hurry: { do: 'walk', time: 0.4, near: { grip: 'fist', holds: props.briefcase } },
      found: 'clap',
      home: { do: 'idle happy', ...palmUp },
      cheer: 'clap',
    },
  }),
  granny: cast(
    {
      age: 'old',
      skull: 'round',
      nose: 'round',
      hair: 'bun',
      hat: 'kerchief',
      hatColour: '#3f8a78',
      top: 'tunic',
      colour: '#6a58a8',
      marks: ['wrinkles'],
    },
    { detail: 0.65, animations: { idle: { do: 'idle happy down', ...palmUp }, cheer: 'clap' } },
  ),
  boy: cast(twins.boy, {
    detail: 0.9,
    animations: {
      idle: { do: 'idle worried up', ...palmUp },
      think: 'think',
      play: {
        do: 'clap',
        near: { to: [40, -60], grip: 'hold', holds: at(16, 0, gamepad) },
        keys: [{ tilt: -4 }, { tilt: 3, breath: 3 }],
      },
    },
  }),
  youth: cast(twins.youth, {
    detail: 0.8,
    animations: {
      idle: { do: 'idle tired', ...palmUp },
      pleased: { do: 'idle proud', lean: -5, ...showing },
      lonely: { do: 'sad' },
      ready: 'thumb happy',
      sweep: sweeping(1.1),
      cheer: 'happy',
    },
    slots: {
      ren_2: { at: 'glasses', new: true, displays: [{ glasses: 'dark' }] },
      ren_3: { at: 'scarf', new: true, displays: [{ rich: true }] },
      yaoshi: { at: 'heldFar', new: true, displays: [carKey] },
      biao: { at: 'foreNear', new: true, displays: [watch] },
    },
  }),
  girl: mirrored(
    cast(twins.girl, {
      detail: 0.9,
      animations: {
        idle: { do: 'idle up', far: { to: [100, -110], grip: 'open' } },
        sweep: sweeping(0.8),
        eggs: { do: 'carry happy', carries: eggs },
        eggsAway: { do: 'haul happy', carries: eggs },
        buns: { do: 'carry glad', carries: buns },
        bunsAway: { do: 'haul happy', carries: buns },
        idle_5: { do: 'haul glad', carries: basket() },
        proud: { do: 'carry happy up', carries: basket() },
        save: { do: 'carry glad', carries: piggyBank },
      },
    }),
  ),
  student: mirrored(
    cast(twins.student, {
      detail: 0.8,
      animations: {
        idle: { do: 'idle asleep', lean: 8, tilt: 10, near: { to: [30, -50] } },
        hope: { do: 'beg up', talks: false },
        admitted: { do: 'happy', far: { grip: 'hold', holds: at(14, -34, letter, 10, 0.9) } },
        home: { do: 'cold', mood: 'shy' },
      },
    }),
  ),
  daughter: mirrored(cast(twins.daughter, { detail: 0.8, animations: { idle: 'wave', cheer: 'happy' } })),
};
