import { middleOf, screen, touch } from '#engine';
import { find, isShown, run, until } from '../../../tests/player.ts';

const hand = 'GuideView/guideHand';

/** Waits until the guide's hand has arrived, and taps where its fingertip is. Answers the name of what took the tap. */
export const followHand = async (): Promise<string | undefined> => {
  await until(() => isShown(hand));
  await run(0.2);
  const { x } = middleOf(find('GuideView/guidHandIcon')!);
  if (x < 0 || x > screen.width) throw new Error(`The hand is off the screen, at ${x}`);
  const { owners } = touch.tap(find(hand)!.worldPosition);
  await run(0.6);
  return owners[0]?.name;
};
