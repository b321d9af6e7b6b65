import type { ClipName } from '#framework';

export interface Reaction {
  animation: string;
  voice: ClipName;
  text: string;
}
const reaction = (animation: string, voice: ClipName, text: string): Reaction => ({ animation, voice, text });

/** How each waits, thanks for a wage, and takes a share that is fair, larger or smaller than the other's. */
export const trainees = {
  Boy: {
    rest: 'idle4',
    reactions: {
      thanks: reaction('idle', 'StaffBoyThanks', '谢谢老板！'),
      fair: reaction('idle2', 'StaffBoyFair', '老板公道，我跟你干！'),
      more: reaction('idle3', 'StaffBoyMore', '老板偏心我，歇着喽！'),
      less: reaction('idle4', 'StaffBoyLess', '老板，我怎么这么少？'),
    },
  },
  Girl: {
    rest: 'idle2',
    reactions: {
      thanks: reaction('idle1', 'StaffGirlThanks', '谢谢，太及时了！'),
      fair: reaction('idle3', 'StaffGirlFair', '老板放心，交给我！'),
      more: reaction('idle4', 'StaffGirlMore', '钱多归我，活儿归他！'),
      less: reaction('idle2', 'StaffGirlLess', '你偏心，我不干了！'),
    },
  },
};
export type Trainee = keyof typeof trainees;

/** What a note can be dropped on, whose it is, and what it becomes. Of two that a note touches the earlier is paid. */
export const targets = [
  ['boxBoy', 'Boy'],
  ['boxGirl', 'Girl'],
  ['food11', 'Boy', 'food12'],
  ['fence11', 'Boy', 'fence12'],
  ['floor11', 'Boy', 'floor12'],
  ['food21', 'Girl', 'food22'],
  ['floor21', 'Girl', 'floor22'],
  ['fence21', 'Girl', 'fence22'],
  ['boxLeftHouse', 'Boy', 'house12'],
  ['boxRightHouse', 'Girl', 'house22'],
] as const;
export type Target = (typeof targets)[number][0];
