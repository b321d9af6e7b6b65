/*
 * Drives the phone by taps and simulated time, and checks both what is on the screen and what the
 * managers hold. Most tests start the hall at a task, some with a save whose read chats are chosen
 * so that particular ones still wait; openChat, answer and readChat then play them. The first
 * group takes its cases from the chat table, so a new row there is tested without a change here.
 */
import { expect, test, vi } from 'vitest';
import { records, tables } from '#data';
import { Bundle, Label, RichText, storage, touch } from '#engine';
import { qel, ScrollView2DUtils, tbl } from '#framework';
import { expectErrors } from '../../tests/log.ts';
import { type Game, playHall, restart, until } from '../../tests/play.ts';
import { chatsReadBy, record, savedChats } from '../../tests/saves.ts';
import { ChatAnimationMgr, ChatHedReadContentMgr } from './chats/marks.ts';
import { ChatDialogPanelBase } from './dialog/ChatDialogPanelBase.ts';
import { answer, openChat, readChat } from './player.ts';
import { PhoneAppMgr } from './shell/PhoneAppMgr.ts';

/** The words in the dialog's list, from the top. */
const linesIn = (game: Game): string[] =>
  game
    .find('ChatDialogPanel/content')!
    .children.map(line => line.getComponentInChildren(RichText)!.text.replace(/<.*?>/g, ''));
/**
 * The chats' lines one after another, in the order of the ids given, to be compared with linesIn.
 */
const wordsOf = (...chats: number[]): string[] =>
  chats.flatMap(id => tbl.ChatTable.findById(id)!.chatIdList).map(id => tbl.ChatContentTable.findById(id)!.word);
/**
 * RedPointPhoneShake switches these three together, so a right answer is all true or all false.
 */
const rings = (game: Game) =>
  ['sprPhoneShake', 'sprPhoneName', 'sprRedPoint'].map(name => game.isShown(`btnPhone/${name}`));

/**
 * The order of the rows matters: dueAt takes the first id that fits. It asks for id + 1 so that
 * what is read during task id counts too.
 */
const taskIds = records(tables.MainTaskConfig).map(row => row.id);
/** The first task by whose end the chat is read. */
const dueAt = (chat: number) => taskIds.find(id => chatsReadBy(id + 1).includes(chat))!;
/**
 * Chats that don't finish a task when they are read, with the task at which each is played: after
 * 10015, task 42 must still be open.
 */
const sideChats: Record<number, number> = { 10015: 42, 10016: 42, 10020: 45 };

test.for(records(tables.ChatConfig).map(row => row.id))(
  'chat %i comes when it is due, and is read to its end',
  async id => {
    const task = sideChats[id] ?? dueAt(id);
    // The chat under test is taken out of the save, so that it is the one that waits.
    const game = await playHall({ task, storage: savedChats(chatsReadBy(task).filter(read => read !== id)) });
    expect(rings(game)).toEqual([true, true, true]);
    await openChat();
    await answer();
    const words = wordsOf(id);
    // Older lines of the same friend may stand above, so only as many lines as the chat has are
    // compared, from the end.
    expect(linesIn(game).slice(-words.length)).toEqual(words);
    await game.run(0.5);
    expect(ScrollView2DUtils.isContentAtBottom(game.find('ChatDialogPanel/scrollview')!, 1)).toBe(true);
    await game.tap('ChatDialogPanel/btnFinish');
    expect(qel.ChatMgr.isChatFinish(id)).toBe(true);
    await game.run(0.2);
    expect(game.isShown('ChatFriendPanel/sprRedPoint')).toBe(false);
    // Finishing the chat doesn't move the task on while the phone is open; whether the task is
    // finished is asked only after the phone is closed.
    expect(qel.MainTaskMgr.getCurrMainTaskId()).toBe(task);
    await game.tap('PhoneView/btnClose');
    expect(qel.MainTaskMgr.isTaskFinish(task)).toBe(!sideChats[id]);
  },
);

test.for([
  { task: 50, unread: [10015], own: 10019 },
  { task: 57, unread: [10016, 10020], own: 10024 },
])('task $task gets on although older chats were left unread', async ({ task, unread, own }) => {
  const game = await playHall({ task, storage: savedChats(chatsReadBy(task).filter(id => !unread.includes(id))) });
  await readChat();
  // The older chats are finished first and the task's own last: for task 57 the finished ids must
  // end with 10016, 10020, 10024.
  expect(qel.ChatMgr.getFinishChatIdList().slice(-unread.length - 1)).toEqual([...unread, own]);
  expect(qel.MainTaskMgr.isTaskFinish(task)).toBe(true);
  expect(rings(game)).toEqual([false, false, false]);
});

test('closing the page at any reply loses nothing, and closing the phone at the end finishes the chat', async () => {
  let game = await playHall({ task: 3 });
  for (const [sent, word] of wordsOf(10001)
    .filter((_, i) => i % 2)
    .entries()) {
    await openChat();
    await until(() => game.isShown('ChatDialogPlayerReplayWordPbs'));
    // it waits for as long as the player does
    await game.run(3);
    expect(linesIn(game).at(-1)).toBe(wordsOf(10001)[2 * sent]);
    expect(game.text('ChatDialogPlayerReplayWordPbs/labWord').slice(0, 8)).toBe(word.slice(0, 8));
    expect(game.isShown('PhoneView/nodeTop')).toBe(false);
    await answer(1);
    await game.tap('PhoneView/btnClose');
    // This holds after the last reply as well: the phone is closed right after the sending, before
    // the finish button shows.
    expect(qel.ChatMgr.isChatFinish(10001)).toBe(false);
    // The next round expects the next reply, so it fails if the one just sent was not kept over
    // the restart.
    game = await restart(game);
  }
  // The loop has sent all replies, so answer() only waits for the finish button here.
  await openChat();
  await answer();
  expect(game.isShown('PhoneView/nodeTop')).toBe(true);
  expect(game.isShown('nodeInput')).toBe(false);
  await game.tap('PhoneView/btnClose');
  expect(qel.MainTaskMgr.isTaskFinish(3)).toBe(true);
});

test('a long history opens with its last line, and each pull at the top brings ten more', async () => {
  const game = await playHall({
    task: 3,
    storage: savedChats([10002, 10004, 10006, 10011, 10013, 10017, 10018, 10021, 10001]),
  });
  const sounds = vi.spyOn(qel.AudioCtrl, 'playSound');
  await openChat();
  // The friend's chats that the pulls bring back. 10006 is saved too, but comes only with the
  // direct call at the end.
  const history = wordsOf(10011, 10013, 10017, 10018, 10021);
  expect(linesIn(game)).toEqual(history.slice(-1));
  // Lines from the history are not new messages, so they must appear without the sound.
  expect(sounds).not.toHaveBeenCalledWith('WXMsgSend');
  expect(game.isShown('btnFinish')).toBe(false);
  await game.run(0.5);
  expect(game.isShown('btnFinish')).toBe(true);
  // One line is there at first and each pull adds up to ten: 1, 11, 21, 31. Where the history is
  // shorter than the count, slice gives all of it.
  for (const count of [11, 21, 31]) {
    expect(game.isShown('nodeOlder')).toBe(true);
    touch.drag({ x: 375, y: 900 }, { x: 375, y: -1500 });
    await game.run(1);
    expect(linesIn(game)).toEqual(history.slice(-count));
  }
  expect(game.isShown('nodeOlder')).toBe(false);
  // nodeOlder is hidden by now, so the next older chat is asked for directly; its lines must come
  // above the others.
  game.find('ChatDialogPanel')!.getComponent(ChatDialogPanelBase)!.addUpperChat();
  expect(linesIn(game)).toEqual([...wordsOf(10006), ...history]);
});

test('friends who wait stand first, each with the line that matters', async () => {
  const game = await playHall({ task: 32 });
  // The button is tapped directly because openChat would go on into the first friend's dialog.
  await game.tap('btnPhone');
  await game.run(0.6);
  const rows = game.find('ChatFriendPanel/content')!.children.map(row => {
    const [name, word] = ['labName', 'labWord'].map(own => row.find(own)!.getComponent(Label)!.text.slice(0, 2));
    return [name, word, row.find('sprRedPoint')!.active];
  });
  // Two characters, as the rows above are cut too.
  const last = (chat: number) => wordsOf(chat).at(-1)!.slice(0, 2);
  // the rival's new chat opens with the player's own line
  expect(rows).toEqual([
    ['熊奎', last(10005), true],
    ['耿大', last(10011), false],
    ['姜小', last(10008), false],
    ['贺平', last(10001), false],
    ['秦掌', last(10012), false],
  ]);
});

test("without a record each friend's first chat comes, and none after it", async () => {
  await playHall({ task: 47, storage: { ChatMgr: record('ChatMgr_info', {}) } });
  // One id for each friend: a later chat has to wait until the friend's first one is finished.
  expect(qel.ChatMgr.getCurChatIdList()).toEqual([10005, 10002, 10008, 10001, 10003, 10014]);
});

test.for(['Panel/ChatDialogPanel', 'PrefabSub/ChatDialogItemMeWordPbs'])(
  '%s is asked for again when it fails',
  async path => {
    await playHall({ task: 3 });
    // Taken before the spy replaces it, so that the other assets, and the fourth try for this one,
    // still load.
    const { fetch } = Bundle.prototype;
    let failures = 3;
    vi.spyOn(Bundle.prototype, 'fetch').mockImplementation(function (this: Bundle, asked, kind) {
      // The path is compared first, so other assets don't use up the failures. The counter is 3, 2
      // and 1 for the rejected tries, and at 0 the call goes through.
      return asked === path && failures-- > 0 ? Promise.reject(new Error('offline')) : fetch.call(this, asked, kind);
    });
    expectErrors('offline');
    await readChat();
    expect(qel.MainTaskMgr.isTaskFinish(3)).toBe(true);
  },
);

test('when the service is ready the chats are read again', async () => {
  const game = await playHall({ task: 3 });
  // Written past ChatMgr, so that only a new reading of the storage can find it.
  storage.set('ChatMgr', record('ChatMgr_info', { finishNoConditionChatIdList: [10001] }));
  qel.EventLemb.emit('TorvaSdkInitFinish');
  // The reading doesn't happen within the emit, so the old state still holds here.
  expect(qel.ChatMgr.isChatFinish(10001)).toBe(false);
  await game.run(0.1);
  expect(qel.ChatMgr.isChatFinish(10001)).toBe(true);
});

test('each page tells when it begins to load, and when it is there', async () => {
  await playHall({ task: 3 });
  const told: string[] = [];
  qel.EventLemb.eventOn('TouchInputBlockLoading', name => told.push(`+${name}`));
  qel.EventLemb.eventOn('TouchInputBlockRemoveLoading', name => told.push(`-${name}`));
  await openChat();
  // Other loads are filtered out. The pairs don't overlap, since ChatApp asks for the friend panel
  // only when it has itself started, and the dialog waits for a tap.
  expect(told.filter(name => name.includes('Chat')).join(' ')).toBe(
    '+ChatApp -ChatApp +ChatFriendPanel -ChatFriendPanel +ChatDialogPanel -ChatDialogPanel',
  );
});

test('the screen closes like an iris, and stays so until it is told to open', async () => {
  const game = await playHall({ task: 3 });
  await openChat();
  const ready = vi.fn<(open: () => void) => void>();
  PhoneAppMgr.getInstance().playTransition(ready);
  await game.run(3);
  // Closing takes one second; the other two show that the mask stays shut by itself.
  expect([game.isShown('phoneAnimationMask'), game.find('phoneAnimationMask')!.width]).toEqual([true, 0]);
  // The first argument of the first call is the function that opens the screen.
  ready.mock.calls[0][0]();
  await game.run(1.1);
  expect([game.isShown('phoneAnimationMask'), game.find('phoneAnimationMask')!.width]).toEqual([false, 1500]);
});

test('marks on lines and dialogs outlive a restart, each kind apart', async () => {
  const game = await playHall();
  ChatHedReadContentMgr.getInstance().markContentIdHadRead(1);
  ChatAnimationMgr.getInstance().markDialogHadPlayAnimation(2);
  await game.run(0.1);
  await restart(game);
  // Both ids are asked of both managers, so marks that got mixed would give [1, 2].
  expect([1, 2].filter(id => ChatHedReadContentMgr.getInstance().isContentIdHadRead(id))).toEqual([1]);
  expect([1, 2].filter(id => ChatAnimationMgr.getInstance().isDialogHadPlayAnimation(id))).toEqual([2]);
});
