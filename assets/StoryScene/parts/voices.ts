/*
 * Gives each spoken clip of a plot a voice made from its text and its role's kind of speaker.
 */
import { type Speaker, voice } from '#art/voices.ts';
import { type Lines, spoken } from '#story/plots/stage/lines.ts';

/**
 * Roles may share a kind. A role that is not listed here reaches `voice` as undefined.
 */
const speakers: Record<string, Speaker> = {
  lady: 'woman',
  girl: 'girl',
  man: 'man',
  boy: 'youth',
  enemy: 'beast',
  DaYe: 'grandfather',
  LaoRen: 'oldMan',
  NvGui: 'woman',
  YaoJing: 'beast',
};

export const voicesOf = (lines: Lines) =>
  Object.fromEntries(spoken(lines).map(({ clip, role, text }) => [clip, voice(text, speakers[role], 1.5)]));
