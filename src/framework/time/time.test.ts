/*
 * Drives the timers, the game clock and the queue by hand, frame by frame, without the hall. Each
 * test starts with fresh singletons and an empty storage, so no state passes from one to the next.
 * Most checks compare a log of calls in order, because the order is part of what the managers
 * promise.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock, loop, report, storage } from '#engine';
import { forgetListeners } from '../core/EventLemb.ts';
import { forgetInstances } from '../core/Singleton.ts';
import {
  EventLemb,
  type EventName,
  GameClockEvent,
  GameClockMgr,
  QueueBase,
  QueueConst,
  QueueLemb,
  qel,
  TimeClockCtrl,
  TimeCtrl,
  TimeLemb,
  UserDataCtrl,
  ViewInfo,
  WEvent,
} from '../index.ts';

beforeEach(() => {
  loop.reset();
  clock.byHand(0);
  storage.reset();
  forgetInstances();
  forgetListeners();
  // The managers reach one another through qel, so the new instances have to be put there after
  // the old ones are forgotten.
  Object.assign(qel, {
    EventLemb: EventLemb.getInstance(),
    TimeLemb: TimeLemb.getInstance(),
    UserDataCtrl: UserDataCtrl.getInstance(),
    LevelGameMgr: { isInnerLevel: () => false },
  });
});

test('timers call in order, once for a long frame, and as often as asked', () => {
  const calls: string[] = [];
  const time = qel.TimeLemb;
  const complaints = vi.spyOn(report, 'error').mockImplementation(() => {});
  const target = { name: 'target' };
  function thrice(this: typeof target, elapsed: number) {
    calls.push(`${this.name} ${elapsed}`);
    // Added while the timers are being walked, with a period of 0, it has to run in this same
    // frame.
    if (calls.length === 1) time.registerTimer(() => calls.push('same frame'), null, 0, 1);
  }
  time.registerTimer(
    () => {
      throw new Error('a timer that fails costs only itself');
    },
    null,
    1,
    1,
  );
  time.registerTimer(thrice, target, 1, 3);
  // Two and a half periods give one call, and the count starts again from 0; the next call
  // therefore needs both half seconds.
  loop.step(2.5);
  loop.step(0.5);
  loop.step(0.5);
  expect(calls).toEqual(['target 2.5', 'same frame', 'target 1']);
  // The same function with another target is a timer of its own; removing the first must leave it
  // alone.
  time.registerTimer(thrice, { name: 'other' }, 1);
  time.unRegisterTimer(thrice, target);
  // Sixty such steps may add up to slightly less than one second, and the timer must still be due.
  for (let i = 0; i < 60; i++) loop.step(1 / 60);
  expect(calls).toHaveLength(4);
  expect(calls[3]).toMatch(/^other/);
  time.finalize();
  loop.step(5);
  expect(calls).toHaveLength(4);
  expect(complaints).toHaveBeenCalledOnce();
  complaints.mockRestore();
});

test('the timers apart skip every other frame of a fast screen, and lose no time', () => {
  const heard: number[] = [];
  TimeCtrl.getInstance().registerTimer(elapsed => heard.push(elapsed), null, 0);
  // Two frames of 1/120 make one call of 1/60, so six frames make three.
  for (let i = 0; i < 6; i++) loop.step(1 / 120);
  expect(heard).toEqual([1 / 60, 1 / 60, 1 / 60]);
});

test('the second clock catches up after a long frame and knows a subscriber once', () => {
  const ctrl = TimeClockCtrl.getInstance();
  let count = 0;
  const tick = () => count++;
  ctrl.registerClock(tick, ctrl);
  ctrl.registerClock(tick, ctrl);
  // The tables are not there yet, so these two seconds must not be counted.
  loop.step(2);
  expect(count).toBe(0);
  qel.EventLemb.emit(WEvent.LoadLocalConfigFinish);
  // One call now, with 2.5 seconds left over. The next two short steps bring one call each and
  // leave about 0.54, too little for the third.
  loop.step(3.5);
  expect(count).toBe(1);
  loop.step(0.02);
  loop.step(0.02);
  loop.step(0.02);
  expect(count).toBe(3);
});

test('a game day: night, daylight, midnight, and a pause while a screen asks for it', () => {
  const mgr = GameClockMgr.getInstance();
  const heard: [seconds: number, name: string][] = [];
  let seconds = 0;
  // SyncGameDayTime comes at each tick and would drown the few events that matter here.
  for (const name of Object.values(GameClockEvent) as EventName[])
    if (name !== GameClockEvent.SyncGameDayTime) new EventLemb().eventOn(name, () => heard.push([seconds, name]));
  const run = (to: number) => {
    while (seconds < to) {
      seconds++;
      loop.step(1);
    }
  };
  const listener = { isValid: true, calls: 0, hear: () => listener.calls++ };
  mgr.registerClock(listener.hear, listener);
  // The clock starts at midnight, hence the night event at second 0.
  qel.EventLemb.emit(WEvent.GameInitReadyFinish);
  run(288);
  expect(heard).toEqual([
    [0, 'SyncGameDayNightTime'],
    [60, 'SyncGameDayLightTime'],
    [228, 'SyncGameDayNightTime'],
    [288, 'SyncGameDayDayChange'],
    [288, 'SyncGameDayZero'],
  ]);
  expect(mgr.getGameDaysInfo()).toMatchObject({ days: 2, time: 0 });
  // From now on the clock must drop the listener instead of calling it, which keeps its count at
  // 288, one for each tick of the first day.
  listener.isValid = false;
  qel.EventLemb.emit(WEvent.ShowViewFinish, ViewInfo.MarketView);
  run(300);
  expect(mgr.getGameDaysInfo().time).toBe(0);
  qel.EventLemb.emit(WEvent.CloseView, ViewInfo.SettingView);
  qel.EventLemb.emit(WEvent.CloseView, ViewInfo.MarketView);
  run(301);
  expect(mgr.getGameDaysInfo().time).toBe(300);
  expect(listener.calls).toBe(288);
});

test('queued actions take turns by priority, and a new one replaces its like', () => {
  // QueueBase.finish looks for the queue in qel, so it has to be set before an action ends.
  const queue = (qel.QueueLemb = QueueLemb.getInstance());
  const { TaskDesc, StoryTalk, Incident } = QueueConst.Priority;
  const log: string[] = [];
  class Action extends QueueBase {
    constructor(name: string, priority: number, atOnce = false) {
      super();
      Object.assign(this, { name, priority });
      // Set on the instance, this hides the empty method below, which is there because the base
      // class demands one.
      this.do = () => {
        log.push(name);
        if (atOnce) this.finish();
      };
    }
    do(): void {}
    destroy(): void {
      super.destroy();
      log.push(`-${this.name}`);
    }
  }
  const incident = new Action('incident', Incident);
  const talk = new Action('talk', StoryTalk);
  queue.addQueue(incident);
  queue.addQueue(new Action('task', TaskDesc, true));
  queue.addQueue(talk);
  // Talk is still waiting, so its finish must change nothing.
  talk.finish();
  expect(log.splice(0)).toEqual(['incident']);
  // Task finishes inside its own do, so the queue has to go on to talk within this one call.
  incident.finish();
  expect(log.splice(0)).toEqual(['-incident', 'task', '-task', 'talk']);
  queue.addQueue(new Action('next', Incident));
  // Replaces the running talk and goes to the end of the list, so next gets its turn first despite
  // its larger number.
  queue.addQueue(new Action('talk 2', StoryTalk));
  expect(log.splice(0)).toEqual(['-talk', 'next']);
  queue.destroy();
  expect(log).toEqual(['-next', '-talk 2']);
});
