import { mix } from '../brush.ts';
import { type Build, builds } from './builds.ts';
import type { tops } from './clothes.ts';
import type { beards, glasses, marks, noses, skulls } from './face.ts';
import type { eyeShapes } from './features.ts';
import type { hairs } from './hair.ts';
import type { hats } from './hats.ts';
import type { shoes } from './limbs.ts';
import type { Mood } from './moods.ts';

/** Who somebody is and what they wear. Whatever is left out suits the age. */
export interface Look {
  age?: 'baby' | 'child' | 'adult' | 'old';
  build?: keyof typeof builds;
  skin?: string;
  skull?: keyof typeof skulls;
  nose?: keyof typeof noses;
  eyes?: keyof typeof eyeShapes;
  lashes?: boolean;
  /** How heavy they are: 0.5 to 2. */
  brows?: number | 'bushy';
  /** The colour of lipstick. */
  lips?: string;
  marks?: (keyof typeof marks)[];
  pointedEars?: boolean;
  earring?: string;
  hair?: keyof typeof hairs;
  hairColour?: string;
  beard?: keyof typeof beards;
  glasses?: keyof typeof glasses;
  hat?: keyof typeof hats;
  /** Also that of ribbons in the hair. */
  hatColour?: string;
  top?: keyof typeof tops;
  colour?: string;
  /** Collars, buttons, ties, hems. */
  trim?: string;
  scarf?: string;
  mittens?: string;
  /** Trousers or stockings. */
  legs?: string;
  shoes?: keyof typeof shoes;
  shoeColour?: string;
  /** Faded, ragged and patched, with soot on the face. */
  poor?: boolean;
  /** Fur and gold. */
  rich?: boolean;
  /** Pale, with a red nose and snow on the head. */
  cold?: boolean;
  /** Glowing cheeks. */
  warm?: boolean;
  /** The face when nothing moves it. */
  mood?: Mood;
}

const anybody = {
  age: 'adult',
  build: 'normal',
  skin: '#f7c9a6',
  skull: 'oval',
  nose: 'small',
  eyes: 'almond',
  brows: 1.2,
  hair: 'short',
  hairColour: '#35211f',
  hatColour: '#ef6a57',
  top: 'parka',
  colour: '#d65b40',
  trim: '#f0c48a',
  legs: '#414c68',
  shoes: 'boots',
  shoeColour: '#5a3a2b',
  mood: 'calm',
} satisfies Look;
const young = { skin: '#fbd2b0', skull: 'round', nose: 'button', eyes: 'round', brows: 0.7 } satisfies Look;
const ages: Record<NonNullable<Look['age']>, Look> = {
  baby: {
    ...young,
    build: 'baby',
    skull: 'baby',
    hair: 'curl',
    hairColour: '#8a5a3c',
    top: 'romper',
    shoes: 'bootees',
  },
  child: { ...young, build: 'child' },
  adult: {},
  old: { build: 'hunched', skin: '#efbd98', skull: 'bony', nose: 'bulb', eyes: 'bead', hairColour: '#eceef6' },
};

/** A look with nothing left open, in the colours of its state. */
export type Person = Look & Required<Pick<Look, keyof typeof anybody>> & { body: Build };

export const personOf = (look: Look): Person => {
  const who = { ...anybody, ...ages[look.age ?? 'adult'], ...look };
  const worn = (colour: string) => (who.poor ? mix(colour, '#9c8a78', 0.45) : colour);
  return {
    ...who,
    body: builds[who.build],
    skin: who.cold ? mix(who.skin, '#c4d2f4', 0.3) : who.skin,
    colour: worn(who.colour),
    trim: worn(who.trim),
    legs: worn(who.legs),
    hatColour: worn(who.hatColour),
    shoeColour: worn(who.shoeColour),
    scarf: who.scarf && worn(who.scarf),
  };
};
