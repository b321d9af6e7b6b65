import { find, run, tap } from '../../../tests/player.ts';

/** Taps through the talk that stands. */
export const hearTalk = async (): Promise<void> => {
  const talk = find('StoryTalkRes')!;
  while (talk.isValid) {
    tap('StoryTalkRes/btnFast');
    await run(0.2);
  }
  // until the hall can be touched again
  await run(0.3);
};
