import { people } from './cast.ts';
import type { Look } from './look.ts';

/** Whose face a head icon shows, and the ground behind it. */
export const heads: Record<string, [Look, ground: string]> = {
  npc_icon_001: [people.hero, '#7cc7f5'],
  npc_icon_002: [people.enemy, '#e8b06a'],
  npc_icon_003: [people.man, '#a9b7cf'],
  npc_icon_004: [people.informant, '#9fe0c8'],
  npc_icon_005: [people.exchangeOwner, '#ffd98a'],
  npc_icon_006: [people.villageHead, '#c9dcae'],
  npc_icon_007: [people.merchant, '#f5c08a'],
  npc_icon_008: [people.girl, '#f7b9c4'],
  npc_icon_009: [people.partner2, '#c3d4f2'],
  npc_icon_010: [people.partner3, '#e6cfa8'],
  npc_icon_011: [people.partner5, '#a8dfe6'],
  npc_icon_012: [people.partner4, '#d3c3ee'],
  npc_icon_013: [people.mystery, '#7d7aa8'],
  nztx_001: [people.hero, '#ffd45e'],
  nztx_002: [{ ...people.hero, hat: 'earflaps', hatColour: '#8d5431', scarf: '#4f74b3', mood: 'happy' }, '#9fd0ee'],
  nztx_003: [
    {
      ...people.hero,
      top: 'suit',
      colour: '#2f374c',
      trim: '#ef6a57',
      glasses: 'dark',
      hat: 'crown',
      hatColour: '#ffc83d',
    },
    '#c7a4ec',
  ],
};
