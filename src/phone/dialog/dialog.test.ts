/*
 * Plays phone dialogs in a running hall and checks both what is on screen and what the managers
 * have recorded. A test usually starts a hall, opens a made-up chat, taps nodes by their path and
 * lets game time run between the steps. Where the way to a command would be long, `execute` feeds
 * it straight to the open panel. Videos don't play: `videosEnd` sets how each of them ends.
 */
import { expect, test, vi } from 'vitest';
import { type ChatContentRow, type ChatRow, records, tables } from '#data';
import { RichText } from '#engine';
import { qel, Table, tbl, ViewInfo } from '#framework';
import { untilPlayable } from '../../../tests/levels.ts';
import { expectErrors } from '../../../tests/log.ts';
import { type Game, playHall, restart } from '../../../tests/play.ts';
import { addTestChat } from '../../../tests/testChat.ts';
import type { ChatCommand } from '../chats/ChatConst.ts';
import { answer, openChat } from '../player.ts';
import { PhoneAppMgr } from '../shell/PhoneAppMgr.ts';
import { PhoneQuickChatView } from '../shell/PhoneView.ts';
import { PhoneApp } from '../shell/prefabs.ts';
import { ChatDialogPanelBase } from './ChatDialogPanelBase.ts';
import { ChatDialogPanelDataMgr } from './ChatDialogPanelDataMgr.ts';
import { ChatDialogItemMeWordPbs } from './items/words.ts';

/**
 * The sums below start from these 100 of item 1.
 */
const hall = () => playHall({ task: 4, items: { 1: 100 } });
const amountOf = (item: number) => qel.ItemGameMgr.getItemAmount(item).getSimpleNumber();
/**
 * The chat is triggered before the phone opens, and the 2 of game time let its first lines appear.
 */
const open = async (game: Game, lines: Partial<ChatContentRow>[], chat: Partial<ChatRow> = {}) => {
  const { id } = addTestChat(chat, lines);
  qel.ChatMgr.triggerChat(id);
  await openChat();
  await game.run(2);
  return id;
};
/**
 * The phone gets time to close before the restart. Callers must go on with the returned game, not
 * the old one.
 */
const reopen = async (game: Game) => {
  await game.tap('PhoneView/btnClose');
  await game.run(0.5);
  return restart(game);
};
/** Each video that is asked for ends as the next of these says. */
const videosEnd = (...rewards: boolean[]) =>
  vi.spyOn(qel.AdLemb, 'requireShowVideoAd').mockImplementation(({ callback }) => callback!(rewards.shift()!));
/**
 * The pause lets the first tap take full effect, so the second shows whether a repeat pays again,
 * or whether a failed try can be repeated.
 */
const tapTwice = async (game: Game, path: string) => {
  for (const _ of [1, 2]) {
    await game.tap(path);
    await game.run(0.5);
  }
};
const panelOf = (game: Game) => game.find('ChatDialogPanel')!.getComponent(ChatDialogPanelBase)!;
/**
 * The delay is forced to 0, so 0.4 of game time is enough for the command to show.
 */
const execute = async (game: Game, command: Omit<ChatCommand, 'delay'>) => {
  panelOf(game).initScrollviewWithCommandList([{ ...command, delay: 0 }]);
  await game.run(0.4);
};
/**
 * A line of the player's waits to be sent, which keeps a chat from running to its end while a test
 * works on it.
 */
const unsent = { isMe: 1 } as const;

test('every bubble is as high as its words', async () => {
  const game = await hall();
  await open(game, [unsent, {}]);
  await answer(1);
  const bubble = game.find('ChatDialogItemMeWordPbs')!.getComponent(ChatDialogItemMeWordPbs)!;
  const text = game.find('ChatDialogItemMeWordPbs/labWord')!.getComponent(RichText)!;
  // The bubble guesses its height from the letter count. Under 'shrink' that guess stands and is
  // read as `room`; 'grow' then lets the text take the height it needs, and a difference is a
  // misfit. The mode must be set back for each row, as the row before left it on 'grow'.
  const misfits = records(tables.ChatContentConfig).filter(({ id, word }) => {
    text.overflow = 'shrink';
    bubble.initialize(word, id);
    const room = text.node.height;
    text.overflow = 'grow';
    return text.node.height !== room;
  });
  // Comparing the words themselves makes a failure list the lines that don't fit.
  expect(misfits.map(({ word }) => word)).toEqual([]);
});

test('a transfer pays once, also after a restart', async () => {
  let game = await hall();
  // The amount '5|1' stands for 50, as the label shows.
  const lines: Partial<ChatContentRow>[] = [{ reward: ['1', '5|1'] }, unsent];
  await open(game, lines);
  expect([game.text('PhoneView/labAmount'), game.isShown('nodeHadReceive')]).toEqual(['50', false]);
  await tapTwice(game, 'btnNoAd');
  game = await reopen(game);
  // The same lines are set up again after the restart, so the tap meets a reward that was already
  // fetched: 100 + 50 stays 150.
  await open(game, lines);
  await game.tap('btnNoAd');
  expect([amountOf(1), game.isShown('nodeHadReceive')]).toEqual([150, true]);
});

test('a parcel behind a video comes only when that was watched', async () => {
  const game = await hall();
  await open(game, [{ reward: ['504', '3'], isNeedAd: 1 }]);
  // The first tap's video fails and the second one's succeeds, so two taps bring the 3 pieces
  // once.
  videosEnd(false, true);
  expect([game.text('PhoneView/labDesc'), game.isShown('btnNoAd')]).toEqual(['浴足剂 * 3', false]);
  await tapTwice(game, 'PhoneView/btnAd');
  expect([amountOf(504), game.isShown('PhoneView/btnAd')]).toEqual([3, false]);
});

test('a picture stays blurred until its video was watched, and grows on a tap', async () => {
  const game = await hall();
  // The real method is bound before the spy replaces it; otherwise the mock would call itself.
  // Dropping '_blur' lets both nodes load the same picture.
  const load = qel.IconMgr.loadIconByName.bind(qel.IconMgr);
  vi.spyOn(qel.IconMgr, 'loadIconByName').mockImplementation((node, name, done) =>
    load(node, name.replace('_blur', ''), done),
  );
  await open(game, [{ imageName: 'item_504', isNeedAd: 1 }]);
  expect([game.isShown('sprImage'), game.isShown('sprImageBlur')]).toEqual([false, true]);
  // The picture is fitted into a box of 220, and its holder takes over that height.
  expect(game.find('ChatDialogItemOtherPb')!.height).toBeCloseTo(220);
  videosEnd(false, true);
  await tapTwice(game, 'PhoneView/btnAd');
  expect([qel.ChatMgr.isImageHadSee(2000101), game.isShown('sprImageBlur')]).toEqual([true, false]);
  await game.tap('sprImage');
  await game.run(0.5);
  // In the dialog the picture is at most 220 wide, so more than 500 proves that it grew.
  expect(game.find('ChatImagePanel/sprImage')!.worldBox.width).toBeGreaterThan(500);
  await game.tap('ChatImagePanel/btnClick');
  await game.run(0.5);
  expect(game.find('ChatImagePanel')).toBeNull();
});

// The phone closes in all four cases, though only place 2 has a screen to open.
test.for([
  [1, false],
  [2, true],
  [3, false],
  [4, false],
] as const)('the link to place %i closes the phone; a screen opens: %s', async ([placeId, opens]) => {
  const game = await hall();
  if (placeId === 3) expectErrors('MiniGameConfigMgr config == null');
  await open(game, [{ placeId }]);
  await game.tap('btnJump');
  expect([game.isShown('PhoneView'), !!qel.PopupLemb.isViewShowing(ViewInfo.ThrowCircleView)]).toEqual([false, opens]);
});

test('a link to a level that the game has leads into it', async () => {
  const game = await hall();
  // The table is replaced by a single row whose jumpType 3 leads `requireChatJump` to the level
  // branch.
  tbl.ChatPlaceTable = new Table('ChatPlaceConfig', [
    { id: 1, name: '事务处', jumpType: 3, jumpParam: 'LevelVosk2_7' },
  ]);
  await open(game, [{ placeId: 1 }]);
  await game.tap('btnJump');
  await untilPlayable();
  expect([qel.LevelGameMgr.getLevelName(), game.isShown('PhoneView')]).toEqual(['LevelVosk2_7', false]);
});

test('the last word finishes its chat at once, and its button leads back to the friends', async () => {
  const game = await hall();
  const chatId = await open(game, [{}, unsent]);
  // The command is called directly, so the chat finishes although the player's line was not sent.
  panelOf(game).showFinishWordLastReplay({ type: 'PlayerFinishWordLastReplay', chatId, delay: 0 }, () => {});
  await game.run(0.4);
  expect([qel.ChatMgr.isChatFinish(chatId), game.isShown('PhoneView/nodeTop')]).toEqual([true, true]);
  await game.tap('ChatDialogPlayerFinishWordPbs/btnFinish');
  expect(['ChatFriendPanel', 'ChatDialogPanel'].map(game.isShown)).toEqual([true, false]);
});

test('a chat with a price ends once it is paid, and not before', async () => {
  const game = await hall();
  // The price is one more than the 100 in hand: two taps take nothing, and with 1 added the next
  // tap pays all 101.
  const chatId = await open(game, [{}, unsent], { finishWord: '给', finishRemoveItem: ['1', '101'] });
  await execute(game, { type: 'ReplayForSelect', chatId });
  expect(game.text('labGoldAmount')).toBe('101');
  await tapTwice(game, 'PhoneView/btnSure');
  expect([qel.ChatMgr.isChatFinish(chatId), amountOf(1)]).toEqual([false, 100]);
  qel.ItemGameMgr.requireAddItem(1, 1);
  await game.tap('PhoneView/btnSure');
  expect([qel.ChatMgr.isChatFinish(chatId), amountOf(1), game.isShown('btnCancel')]).toEqual([true, 0, false]);
  await execute(game, { type: 'PlayerChatUploadItem', chatId });
  expect([game.text('labYAmount'), game.isShown('nodeHadReceive')]).toEqual(['101', false]);
  // The received mark is still missing 0.4 after the item was placed and is there by 0.7, so it
  // comes from the item's own delay.
  await game.run(0.3);
  expect(game.isShown('nodeHadReceive')).toBe(true);
});

test('a friend who was given up blocks the player until a video makes up', async () => {
  const game = await hall();
  // The first two lines belong to the normal course, the third only to giving up.
  const chat = { giveUpWord: '不帮', chatIdList: [2000101, 2000102], giveUpChatIdList: [2000103] };
  const chatId = await open(game, [{}, unsent, {}], chat);
  await execute(game, { type: 'ReplayForSelect', chatId });
  await game.tap('btnCancel');
  const list = ChatDialogPanelDataMgr.getPlayerSelectDefriendCommandList(chatId);
  expect(list.map(({ type, delay }) => `${type} ${delay}`)).toEqual([
    'StringContent 0',
    'VOContent 0.5',
    'ReplayForDefriend 0.5',
  ]);
  // The select chooser is still there, but its finish button must do nothing once the friend was
  // given up.
  await tapTwice(game, 'PhoneView/btnSure');
  expect([qel.ChatMgr.isChatDefriend(chatId), qel.ChatMgr.isChatFinish(chatId)]).toEqual([true, false]);
  expect(qel.ChatDelayTimeMgr.getDelayTimeByVOContent(2000103)).toBe(0);
  // The last command, ReplayForDefriend, brings the other chooser, so the btnSure tapped below is
  // the one that asks for a video.
  for (const command of list) await execute(game, command);
  videosEnd(false, true);
  // The first video fails and leaves the friend blocked; the second lifts the block.
  for (const isBlocked of [true, false]) {
    await game.tap('PhoneView/btnSure');
    await game.run(0.2);
    expect(qel.ChatMgr.isChatDefriend(chatId)).toBe(isBlocked);
  }
  await game.tap('btnFriend2');
  expect(game.isShown('ChatFriendPanel')).toBe(true);
});

test("the guide's push waits for a free screen, and its first reply for a tap", async () => {
  const game = await hall();
  addTestChat({ id: 14002 }, [unsent, {}]);
  // An open bag must hold the push back; it comes only after the bag is closed.
  qel.PopupLemb.show(ViewInfo.BagView);
  qel.ChatMgr.requireShowGuideChatPush2(1);
  await game.run(3);
  expect(game.isShown('PhoneQuickChatView')).toBe(false);
  qel.PopupLemb.closeView(ViewInfo.BagView);
  await game.run(3);
  // This is the live list of children, so the same variable shows 2 lines after the answer.
  const lines = game.find('ChatDialogPushPanel/content')!.children;
  expect(lines.length).toBe(0);
  await answer(1);
  await game.run(2);
  expect([lines.length, game.isShown('btnFinish')]).toEqual([2, false]);
  const { repliesLeft, repliesSent } = game.find('PhoneQuickChatView')!.getComponent(PhoneQuickChatView)!;
  expect([repliesLeft, repliesSent]).toEqual([0, 1]);
  PhoneAppMgr.getInstance().removeApp(PhoneApp.ChatApp);
  await game.run(0.3);
  expect([game.isShown('ChatApp'), game.isShown('nodeDestopLayer')]).toEqual([false, true]);
});

test.for([true, false])("the guide's push is prepared once, and loaded only for a newcomer (%s)", async isNew => {
  const game = await hall();
  vi.spyOn(qel.NewHandLemb, 'isNewHand').mockReturnValue(isNew);
  const ready = vi.fn();
  qel.ChatMgr.preloadNewHandChatViewResource(ready);
  // A newcomer's callback waits for the loading, anyone else's comes at once. The chat counts as
  // finished for now in both cases.
  expect([ready.mock.calls.length, qel.ChatMgr.isChatTmpFinish(14001)]).toEqual([isNew ? 0 : 1, true]);
  await game.run(1);
  qel.ChatMgr.preloadNewHandChatViewResource(ready);
  // One call came from each request: for a newcomer the first after loading, and the second at
  // once.
  expect(ready).toHaveBeenCalledTimes(2);
});
