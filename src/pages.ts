// Of several pages with the game one has the save: the last that the player has seen.
import { clock, loop, storage } from '#engine';
import { fetchWhole } from './engine/files.ts';

/** Begins when the player sees the page: one in the background would take the save from the one that he plays. */
export const whenSeen = (begin: () => void): void => {
  if (document.hidden) return document.addEventListener('visibilitychange', () => whenSeen(begin), { once: true });
  storage.claim();
  begin();
};

/**
 * What the server has at this address now, which the browser then begins anew with; nothing for a network that wants a
 * login and answers with its own page.
 */
const findPage = async (): Promise<string> => {
  const text = await fetchWhole(location.href, 'reload').then(
    file => file.text(),
    () => '',
  );
  return text.includes('id="game"') ? text : '';
};

const beginAnew = async (): Promise<void> => {
  if (await findPage()) location.reload();
  else clock.after(1000, beginAnew);
};

// who comes back to an older page goes on where the newer one is
const game = document.getElementById('game')!;
for (const name of ['visibilitychange', 'pointerdown'])
  addEventListener(
    name,
    event => {
      if (document.hidden || !storage.isTaken) return;
      event.stopImmediatePropagation();
      if (game.inert) return;
      game.inert = true;
      game.append('小镇已经在另一个页面里继续了\n连上网络，就从那里接着玩');
      loop.events.emit('hide');
      beginAnew();
    },
    true,
  );

// the files of a page that was open while a new version came are gone
addEventListener('script-missing', async () => {
  const page = await findPage();
  if (page && !page.includes(import.meta.url.split('/').pop()!)) location.reload();
});
