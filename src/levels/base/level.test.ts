/*
 * Drives one sample level, entered afresh for each test, through its real scene: touches, host
 * events and the helpers for sounds, bubbles, figures and dragging. Time moves on through `run`,
 * so most checks stand just before and just after the moment when something is due. Results are
 * counted by listening to the host's events, because a panel on the screen would not show that
 * something was reported twice.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Node, Sprite, sound, touch } from '#engine';
import { AudioManager, type EventName, qel } from '#framework';
import type { LevelParcel } from '../../../assets/samples/levels/parts/LevelParcel.ts';
import { currentLevel, enterLevel, untilPlayable } from '../../../tests/levels.ts';
import { expectErrors } from '../../../tests/log.ts';
import { playHall } from '../../../tests/play.ts';
import { isShown, run, tap, text } from '../../../tests/player.ts';
import { WriteLevel_Utils_DragonBones } from '../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { WriteLevel_Utils_Audio } from '../mixins/sounds/WriteLevel_Utils_Audio.ts';
import { LevelQELBase } from './LevelQELBase.ts';
import { LevelNeftUIMgr } from './scripted/LevelNeftUIMgr.ts';
import { LevelPirnMgr } from './scripted/LevelPirnMgr.ts';
import { WithNodes } from './WithNodes.ts';

let level: LevelParcel;
/**
 * Returns the list of calls itself, which goes on growing: take it before the action, and read it
 * afterwards.
 */
const heard = (name: EventName) => {
  const listener = vi.fn();
  qel.EventLemb.on(name, listener);
  return listener.mock.calls;
};
const audio = () => level.getComponent(WriteLevel_Utils_Audio)!;

beforeEach(async () => {
  await playHall();
  await enterLevel('LevelParcel');
  level = currentLevel<LevelParcel>()!;
});

test('a level is played to its win, with a hint after the wrong move', async () => {
  expect(level.boundBox.getComponent(Sprite)?.frame?.width).toBe(32);
  expect(level.getDynamicTipsAllTexts()).toBe('1. 先打个电话。\n2. 把包裹交给她。\n');
  touch.drag(level.parcel, level.bag, 0.2);
  await run(0.6);
  expect([text('labHint'), level.parcel.x]).toEqual(['别藏起来呀', -60]);

  // Listening starts only here, and the phone is tapped twice: a step that is done already must
  // not be registered again.
  const registered = heard('LevelTipsBar3RegisterLevelContent');
  tap('phone');
  tap('phone');
  expect(registered).toEqual([['LevelTipsSingleWord', { key: '1', word: '把包裹交给她。' }]]);
  expect(level.getDynamicTipsTexts()).toBe('1. 先打个电话。\n2. (未获得)\n');
  touch.drag(level.parcel, level.she, 0.2);
  await run(0.5);
  // The mark and the thanks come first; the win panel has to wait until they have been seen.
  expect([isShown('rightSprite'), text('bubbleLabel'), isShown('MiniGameWinPnl')]).toEqual([true, '谢谢你！', false]);
  await run(1.5);
  expect(isShown('MiniGameWinPnl')).toBe(true);
});

test('a play has one result, and the clock of a finished level stays stopped', async () => {
  const [wins, fails, timeOuts] = (
    ['MiniGameConstEventGameWin', 'MiniGameConstEventGameFail', 'LevelTimeOut'] as const
  ).map(heard);
  level._timeMgr.fristTouch();
  qel.EventLemb.emit('MiniGameConstEventCountDelayTime');
  // The win is asked for first but is due only after 5 seconds, the failure at once: the first
  // call decides, not the shorter delay.
  level.showWinView(5);
  level.showFailView(0);
  qel.EventLemb.emit('LevelRequireGoOn');
  qel.EventLemb.emit('LevelRequireAddTime');
  // Eight seconds outlast both the win's delay and the 3 seconds on the clock, so a clock set
  // going again by the two events would have reported a time-out.
  await run(8);
  expect([wins.length, fails.length, timeOuts.length, text('timeLabelNode')]).toEqual([1, 0, 0, '0:03']);
});

test('a script that ends its level twice reports once', async () => {
  const [wins, fails] = (['MiniGameConstEventGameWin', 'MiniGameConstEventGameFail'] as const).map(heard);
  const ending = new LevelNeftUIMgr(level);
  ending.showFailView(1);
  ending.showWinView(0.5);
  // Long enough for both delays, 1 and 0.5, so a second report would have arrived by now.
  await run(1.1);
  expect([wins.length, fails.length]).toEqual([0, 1]);
});

// Without places the steps keep the order of their keys. As soon as one has a place, those without
// are left out and the rest are sorted by it: places 1, 3 and 2 for the keys 1, 2 and 21 give 1,
// 21, 2. Of two steps with the same place the first stays, and negative keys are not shown.
test.each([
  [{ 1: undefined, 2: undefined, '-1': undefined }, ['1', '2']],
  [{ 1: 1, 2: 3, 21: 2, '-4': undefined }, ['1', '21', '2']],
  [{ 1: 1, 2: undefined }, ['1']],
  [{ 1: 1, 2: 1 }, ['1']],
])('steps with the places %j are shown as %j', (places, order) => {
  const steps = Object.entries(places).map(([key, showIdx]) => [key, { tips: key, showIdx }]);
  level.dynamicTipsData = Object.fromEntries(steps);
  expect(level.createShowIdxList()).toEqual(order);
});

test('the clock waits for the first touch, and a penalty can end the time', async () => {
  const timeOuts = heard('LevelTimeOut');
  // Going on is no touch: the clock must still show its full minute three seconds later.
  qel.EventLemb.emit('LevelRequireGoOn');
  await run(3);
  expect(text('timeLabelNode')).toBe('1:00');
  tap('parcel');
  await run(2.1);
  expect(text('timeLabelNode')).toBe('0:58');
  // More than the 58 seconds left, so the time ends within this call. The seconds that follow show
  // that the countdown does not report it again.
  level._timeMgr.subTimeSafe(70);
  await run(3);
  expect(timeOuts.length).toBe(1);
});

test('a replay leaves nothing of the play before: no result, no sound, no listener', async () => {
  const fails = heard('MiniGameConstEventGameFail');
  const id = audio().playAudio('1_start', true);
  // Still pending when the replay begins, so it would reach the new play if it were not cancelled.
  level.showFailView();
  level.replayLevel_delayed(0.2);
  await untilPlayable(level);
  await run(4);
  const answer = vi.fn();
  qel.EventLemb.emit('MiniGameConstEventLevelDynamicTipsAllTexts', answer);
  // One answer means one listener: had the old play's stayed subscribed, there would be two.
  expect([fails.length, sound.isPlaying(id), answer.mock.calls.length]).toEqual([0, false, 1]);
});

test('a node never takes the place of an operation', () => {
  expectErrors('"win"', '"node"');
  // One name belongs to a method, the other to a property; both must survive the binding, at the
  // cost of a logged error each.
  for (const name of ['win', 'node']) level.level_mainLayer.addChild(new Node(name));
  level.bindNodes();
  expect([typeof level.win, level.node.name]).toEqual(['function', 'Canvas']);

  class Caller extends LevelQELBase {
    phone(): void {}
  }
  // @ts-expect-error: the scene has a node "phone"
  WithNodes('LevelParcel', Caller);
});

test('a line cuts off the one before; its bubble stays for the longer, also beside one of its name', async () => {
  const { voices, bubble, bubbleBag } = level;
  const [first, over] = [audio().currentAudioData.id, vi.fn()];
  // Two bubbles now share a name, so one that is looked up by name alone could be mistaken for the
  // other.
  bubbleBag.name = bubble.name;
  voices.sayById3(1, over, { soundTime: 1 });
  voices.getSayParent().playWenZi2('咦？', 0.5, bubbleBag);
  // At 0.8 seconds the text of 0.5 is over and the line of 1 is not; at 1.3 the line has ended,
  // but its bubble still stands.
  await run(0.8);
  expect([sound.isPlaying(first), bubbleBag.active, over.mock.calls.length]).toEqual([false, false, 0]);
  await run(0.5);
  expect([bubble.active, over.mock.calls.length]).toEqual([true, 1]);
  await run(2);
  expect(bubble.active).toBe(false);
});

test('a player who has muted the effects hears no clip', () => {
  AudioManager.Instance.setOpenEffect(false);
  expect(audio().playAudio('2_thanks')).toBe(-1);
});

test('a figure plays so many times; one that is gone costs a log line', async () => {
  const over = vi.fn();
  const seconds = WriteLevel_Utils_DragonBones.getArmatureDisplay(level.she)!.duration('wave');
  WriteLevel_Utils_DragonBones.playOnceXByCountCb(level.she, 'wave', 2, over);
  // One and a half rounds in, the callback must be silent; after three and a half it has come, and
  // only once.
  await run(seconds * 1.5);
  expect(over).not.toHaveBeenCalled();
  await run(seconds * 2);
  expect(over).toHaveBeenCalledOnce();
  expectErrors('playOnceX node == null');
  level.she.destroy();
  WriteLevel_Utils_DragonBones.playOnceX(level.she, 'wave');
});

test('the picture tip is paid once through a bar that has its button', async () => {
  class LevelTopBar extends WriteLevel_Utils_Audio {}
  level.isEnterUseTipImage = false;
  level.useTipImage({ tipImageUrl: level.getResUrlByName('boundBox') });
  const bar = new Node('bar');
  const button = bar.addChild(new Node('brain_level_button_tips'));
  const icon = button.addChild(new Node('icon_video'));
  level.node.addChild(bar.addComponent(LevelTopBar).node);
  button.emit('click');
  await run(1);
  // Once the tip is paid for, switching the video icon on again must have no effect.
  icon.active = true;
  expect([isShown('tipImage'), icon.active]).toEqual([true, false]);
  tap('tipImage');
  expect(isShown('tipImage')).toBe(false);
});

test('a script can wait for a line, even for one that fails', async () => {
  const tools = new LevelPirnMgr(level);
  tools.initBubbleData([
    { key: '3', txt: '好', sound: '2_thanks', bubbleNode: level.bubbleBag, playNum: 2 },
    { key: 'broken', txt: '好', bubbleNode: level.bag },
  ]);
  const over = vi.fn();
  expectErrors('PirnTEXT');
  // The promise has to settle for a broken line too, or a script that awaits it would stand still
  // for good.
  await tools.palyBubble('broken');
  tools.palyBubble(3).then(over);
  // Two rounds of the sound and a little more: the bubble is still up, and closes within the next
  // 0.2 seconds.
  await run(2 * tools.getDuration('2_thanks') + 0.1);
  expect([level.bubbleBag.active, over.mock.calls.length]).toEqual([true, 0]);
  await run(0.2);
  expect([level.bubbleBag.active, over.mock.calls.length]).toEqual([false, 1]);
});

test('a carried thing goes to the topmost target, and home when dragging is locked meanwhile', async () => {
  const tools = new LevelPirnMgr(level);
  const { bag, she, bubbleBag: below, level_mainLayer: layer } = level;
  const [dropped, home] = [vi.fn(), bag.position];
  // Both targets lie in one place, so the drop meets the two of them and the callback's name tells
  // which was chosen.
  Object.assign(below, { active: true, position: she.position });
  const successCb = (_: unknown, __: Node, target: Node) => dropped(target.name);
  tools.Drag({
    tNode: bag,
    crashNodeArr: [below, she],
    tParent: level.node,
    copyNode: true,
    successBackPos: true,
    successCb,
  });
  const count = layer.children.length;
  touch.drag(bag, she.worldPosition);
  await run(0.4);
  const finger = touch.press(bag.worldPosition).moveTo(she.worldPosition);
  // Locked while the finger still holds the thing: the release must not count as a drop, yet the
  // thing goes home and no copy is left in the layer.
  tools.NoDrag = true;
  finger.release();
  await run(0.4);
  expect([dropped.mock.calls, bag.position, layer.children.length]).toEqual([[['bubbleBag']], home, count]);
});

test('a thing in a strip is picked up by a finger that goes up, however long it rested', async () => {
  const { bag } = level;
  new LevelPirnMgr(level).Drag2({ tNode: bag });
  const { x, y } = bag.worldPosition;
  // The first direction decides: this finger starts sideways, so the thing stays put even when the
  // finger then goes up.
  touch
    .press({ x, y })
    .moveTo({ x: x + 40, y })
    .moveTo({ x, y: y + 90 })
    .release();
  expect(bag.worldPosition).toEqual({ x, y });
  const finger = touch.press({ x, y });
  await run(0.5);
  finger.moveTo({ x, y: y + 90 });
  expect(bag.worldPosition).toEqual({ x, y: y + 90 });
});

test('a thing that a script sends home as well can be carried again', async () => {
  const [tools, startCb] = [new LevelPirnMgr(level), vi.fn()];
  // There are no targets, so each drop fails, and the script's own return meets the one that
  // dragging makes.
  tools.Drag({ tNode: level.bag, startCb, failCb: (_, item) => tools.restoreNodeDefaultData(item) });
  for (const _ of [1, 2]) {
    touch.drag(level.bag, level.she.worldPosition);
    await run(0.4);
  }
  expect(startCb).toHaveBeenCalledTimes(2);
});
