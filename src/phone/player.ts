import { touch } from '#engine';
import { qel } from '#framework';
import { find, isShown, press, run, tap } from '../../tests/player.ts';

/** Opens the phone from the hall, and in it the friend on top of the list. */
export const openChat = async (): Promise<void> => {
  if (!isShown('PhoneView')) tap('btnPhone');
  await run(0.6);
  touch.tap(find('ChatFriendPanel/content')!.children[0]);
  await run(0.2);
};

/** Sends each reply as it is offered, until the finish button shows or so many are sent. */
export const answer = async (replies = Number.POSITIVE_INFINITY): Promise<void> => {
  const reply = 'ChatDialogPlayerReplayWordPbs/nodeSend';
  for (let sent = 0, turns = 0; sent < replies && !isShown('ChatDialogPanel/btnFinish'); turns++) {
    if (turns > 100) throw new Error('The chat does not get on');
    const isOffered = isShown(reply);
    await run(0.2);
    if (!isOffered) continue;
    tap(reply);
    sent++;
  }
};

/** From the hall: reads every chat that waits to its end, and puts the phone away. */
export const readChat = async (): Promise<void> => {
  do {
    await openChat();
    await answer();
    await run(0.2);
    tap('ChatDialogPanel/btnFinish');
    await run(1 / 30);
  } while (qel.ChatMgr.existNotFinishChat());
  await press('PhoneView/btnClose');
};
