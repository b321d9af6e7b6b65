import { people } from '#art/people/cast.ts';
import type { Look } from '#art/people/person.ts';

/** The three as they come to the door. */
export const disguised = {
  LaoRen: people.hermit,
  NvGui: {
    ...people.ghost,
    skin: '#fde0d0',
    marks: [],
    lips: '#e04860',
    colour: '#f08ca4',
    trim: '#3fb0a4',
    mood: 'calm',
  },
  YaoJing: {
    ...people.goblin,
    skin: '#ecc498',
    pointedEars: false,
    hat: 'official',
    beard: 'strands',
    colour: '#4f74c4',
    trim: '#ffd45e',
  },
} satisfies Record<string, Look>;
