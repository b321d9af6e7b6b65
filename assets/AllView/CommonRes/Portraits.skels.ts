/*
 * Builds one animated waist-up portrait for each distinct head icon in the story talk lines. The
 * moods in an icon's lines pick gestures, each mood gives a resting and a speaking animation, and
 * `cast` turns them into a figure that is cropped and outlined.
 */
import { outlined } from '#art/figure.ts';
import { heads } from '#art/people/heads.ts';
import { type Act, cast, waistUp } from '#art/people/person.ts';
import { records } from '../../../src/data/rows.ts';
import { StoryTalkConfig, type TalkMood } from '../../../src/data/StoryTalkConfig.ts';

/**
 * `as const` keeps `to` a pair and a grip its exact word; without it they would widen to
 * `number[]` and `string`.
 */
const onChest = { to: [10, -64], turn: -6 } as const;
const onHip = { to: [-50, -36], grip: 'fist', turn: -20 } as const;

/** What the body does with each face. */
const gestures: Record<TalkMood, Act> = {
  calm: { far: { to: [88, -62], grip: 'give' } },
  happy: { tilt: -5, near: onChest, far: { to: [96, -76], grip: 'give' } },
  content: { tilt: 4, near: onChest },
  loving: { tilt: 6, near: { to: [26, -72] }, far: { to: [58, -76] } },
  glad: { do: 'clap' },
  wink: { do: 'thumb' },
  shy: { tilt: 7, near: { to: [24, -64], grip: 'fist' }, far: { to: [56, -68], grip: 'fist' } },
  proud: { lean: -4, tilt: -7, near: onHip, far: { to: [94, -72], grip: 'thumb', turn: 16 } },
  sly: { tilt: 5, near: onHip, far: { to: [90, -92], grip: 'point', turn: -20 } },
  stern: { lean: 3, near: { to: [16, -60], grip: 'fist' } },
  angry: { do: 'point', talks: false },
  puzzled: { do: 'think' },
  surprised: { lean: -5, near: onChest, far: { to: [92, -96], grip: 'open' } },
  worried: { tilt: 3, near: onChest },
  sad: { do: 'sad' },
  freezing: { do: 'cold' },
  tired: { do: 'shrug' },
};

const lines = records(StoryTalkConfig);

/** By head icon: the speaker in each mood of their lines, at rest and saying it. */
export default Object.fromEntries(
  [...new Set(lines.map(line => line.icon))].map(icon => {
    // Lines that share a mood repeat the same keys, and `Object.fromEntries` folds them into one.
    // `talks: true` comes after the spread, so "angry says" talks although the gesture for angry
    // sets `talks: false`.
    const acts = lines
      .filter(line => line.icon === icon)
      .flatMap(({ mood }) => [
        [mood, { ...gestures[mood], mood }],
        [`${mood} says`, { ...gestures[mood], mood, talks: true }],
      ]);
    // An icon used in the talk lines needs an entry in `heads`, or the `[0]` throws while the
    // module loads.
    const figure = cast(heads[icon][0], { animations: Object.fromEntries(acts), detail: 1.5 });
    return [icon, outlined(waistUp(figure), /^(back|hair|hat|face|ear|top|scarf|arm|fore|hand)/)];
  }),
);
