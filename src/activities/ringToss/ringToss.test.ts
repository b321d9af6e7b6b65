/*
 * Drives the booth in a running game with taps, touches and stepped frames, then checks the scene,
 * the bag and the manager. A typical test starts the hall at a chosen task, takes rings, throws
 * and accepts the prize. Frames must pass between these steps, through run or until, because
 * flights, popups and the count take time. The helpers look nodes up anew at each call, since
 * rings are destroyed and laid again between plays.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { clock, type Node, Sprite, screen, touch } from '#engine';
import { GBigNum, GMConstKeyConfig, type GMKey, qel } from '#framework';
import { enterLevel } from '../../../tests/levels.ts';
import { expectErrors } from '../../../tests/log.ts';
import { dice, Monkey } from '../../../tests/monkey.ts';
import { type Game, playHall, restart, until } from '../../../tests/play.ts';
import { find, isShown, press, run } from '../../../tests/player.ts';
import { holdVideos } from '../../../tests/videos.ts';
import { takeRings, throwAt, throwRings, winAtRingToss } from './player.ts';

const popup = 'AcceptPropWithDoubleView';

const openBooth = async (task = 25): Promise<Game> => {
  const game = await playHall({ task, items: { 517: 0 } });
  await game.tap('btnGoout');
  await run(1);
  await game.tap('btnCircle');
  await run(1);
  return game;
};
/**
 * A missed ring is moved to nodeFloor, so both parents have to be counted.
 */
const rings = (): Node[] => [...find('nodeCircleLayer')!.children, ...find('nodeFloor')!.children];
const marked = (): number[] => [1, 2, 3, 4, 5, 6, 7, 8, 9].filter(place => isShown(`place${place}/sprCircle2`));
const prizes = (): number =>
  qel.ThrowCircleMgr.getCareItemIdList().reduce(
    (sum, id) => sum + Number(qel.ItemGameMgr.getItemAmount(id).formatString()),
    0,
  );
const fromRing = (x: number, y: number) => {
  const ring = find('nodeCircleBeginPos')!.worldPosition;
  return { x: ring.x + x, y: ring.y + y };
};
const accept = async (game: Game) => {
  await until(() => isShown(popup));
  await run(0.5);
  await game.tap(`${popup}/btnSure`);
  await run(0.5);
};
/**
 * Fakes one key; the others still answer with their own defaults.
 */
const override = (key: GMKey, value: number) =>
  vi.spyOn(qel.GMCtrl, 'getVal').mockImplementation(asked => (asked === key ? value : asked.default));

afterEach(() => screen.resize(750, 1334));

describe('the story', () => {
  test('task 22 buys the booth, which then opens under its owner’s name', async () => {
    const game = await playHall({ task: 22, items: { 1: 6_000_000 } });
    for (const button of ['btnGoout', 'btnCircle', 'BuyCompanyView/btnSign']) {
      await game.tap(button);
      await run(1);
    }
    await until(() => !isShown('BuyCompanyView'));
    expect(qel.BuyCompanyMgr.hadBuyCompany('ThrowCircleView')).toBe(true);
    await run(1);
    if (!isShown('ThrowCircleView')) await game.tap('btnCircle');
    await run(1);
    expect([isShown('ThrowCircleViewOwner'), isShown('btnPlay')]).toEqual([true, true]);
  });

  test.for([
    [24, [517]],
    [29, [532, 533, 534, 535]],
  ] as const)('five rings bring what task %i lacks, one a play', async ([task, items]) => {
    const game = await playHall({ task });
    await game.tap('btnGoout');
    await run(1);
    // The helper throws an error once it has made as many plays as there are items, so in task 29
    // four plays must bring four different ones.
    await winAtRingToss(...items);
    await restart(game);
    for (const id of items) expect(qel.ItemGameMgr.isItemEngouht(id, 1)).toBe(true);
    if (task === 24) expect(qel.MainTaskMgr.getCurrMainTaskId()).toBeGreaterThan(24);
  });
});

describe('a throw', () => {
  test.for([
    [30, 750, 1334],
    [60, 390, 844],
    [120, 820, 1180],
  ])('hits each of the nine places at %i frames a second on %i × %i', async ([rate, width, height]) => {
    const game = await openBooth();
    screen.resize(width, height);
    for (let place = 1; place <= 9; place++) {
      await takeRings(1);
      // Read before the throw: the ring's node is destroyed once it hits, and only the box still
      // shows the colour.
      const { color } = rings()[0].find('sprCircle1')!;
      await throwAt(place, 1 / rate);
      await run(1.1, 1 / rate);
      expect([marked(), rings().length]).toEqual([[place], 0]);
      expect(find(`place${place}/sprCircle1`)!.color).toBe(color);
      await accept(game);
      // Each round adds one prize, so the sum equals the place number. Paying also unmarks the box
      // and lays the next ring.
      expect([prizes(), marked(), rings().length]).toEqual([place, [], 1]);
    }
    expect(qel.ThrowCircleMgr.getTotalHitTimes()).toBe(9);
  });

  // Power 10 starts at 500 a second: 500² / 3000 is 83, and steps of 1/60 s add about 4, hence 88.
  // Power 100 starts at 1920 and gets 1229 + 16 = 1245, which at 45 degrees is 880 each way. A
  // finger below the ring has 180 added to its negative angle, so -135 becomes 45.
  test.for([
    ['the least power', 0, 200, 10, 0, 88],
    ['the most, from straight below', 0, -60, 100, 0, 1245],
    ['a finger to the lower left', -60, -60, 100, 880, 880],
  ] as const)('with %s misses, lies a second and pays nothing', async ([, x, y, power, toX, toY]) => {
    await openBooth();
    await takeRings(1);
    await throwRings(fromRing(x, y), power, 1 / 60);
    // The flight lasts 500 / 1500 = 0.33 s at power 10 and 1920 / 1500 = 1.28 s at power 100,
    // where the drop of 0.25 s behind the booth has to end as well.
    await run(power === 10 ? 0.5 : 1.6, 1 / 60);
    const [{ worldPosition }] = rings();
    // A precision of -0.5 allows a difference of 10^0.5 / 2, about 1.6 units.
    expect(worldPosition.x).toBeCloseTo(fromRing(toX, toY).x, -0.5);
    expect(worldPosition.y).toBeCloseTo(fromRing(toX, toY).y, -0.5);
    // beyond the booth it doesn't hang in the sky
    expect(find('nodeFloor/nodeLook')!.opacity).toBe(power === 10 ? 255 : 0);
    expect(isShown('btnPlay')).toBe(false);
    await run(1);
    expect([isShown('btnPlay'), isShown(popup), rings().length]).toEqual([true, false, 1]);
  });

  // The sums run on: one box and one more, doubled, make 4; three boxes and one more make 8; a
  // play without a hit still pays the one, which makes 9.
  test('of five pays each box once and one more, twice over for a video', async () => {
    const game = await openBooth();
    await takeRings(5);
    // the middle three come down on one snowman
    await throwAt(8);
    await run(1);
    expect(marked()).toEqual([8]);
    await run(1.5);
    await game.tap(`${popup}/btnDouble`);
    await run(0.5);
    expect([prizes(), rings().length, isShown('btnAdPlay')]).toEqual([4, 0, true]);

    await takeRings(5);
    await throwAt(2);
    await run(1.1);
    expect(marked()).toEqual([1, 2, 3]);
    await accept(game);
    expect(prizes()).toBe(8);

    await takeRings(5);
    await throwRings(fromRing(0, 100), 10);
    await accept(game);
    expect(prizes()).toBe(9);
  });

  test('needs a play, half a second and a finger that charged', async () => {
    const game = await openBooth();
    const thrown = vi.fn();
    qel.EventLemb.eventOn('ThrowCircleThrowCircleSuc', thrown);
    const hold = async (seconds: number) => {
      const finger = touch.press(fromRing(0, 100));
      await run(seconds, 0.01);
      finger.release();
    };
    // No play is taken yet, so even a full second throws nothing.
    await hold(1);
    await takeRings(1);
    await hold(0.49);
    expect([thrown.mock.calls.length, isShown('nodeTips')]).toEqual([0, true]);
    const power = find('sprPower')!;
    expect([power.getComponent(Sprite)!.fillRange, find('sprNeedle')!.y]).toEqual([0, power.y - power.height / 2]);
    await hold(0.51);
    await hold(0.6);
    // This finger goes down before the next ring lies ready and stays there. It never began a
    // charge, so letting go must not throw.
    const resting = touch.press(fromRing(0, 100));
    await until(() => isShown('btnPlay'));
    resting.release();
    // The hold of 1.2 s falls within the flourish, so the count stays at the one throw, that of
    // 0.51 s.
    await game.tap('btnAdPlay');
    await hold(1.2);
    expect(thrown).toHaveBeenCalledTimes(1);
  });

  test('of a ring that lies ready needs no button; where none lies a press does nothing', async () => {
    const game = await openBooth();
    const charging = vi.fn();
    qel.EventLemb.eventOn('ThrowCircleTouchStart', charging);
    const foot = () => ['btnPlay', 'btnAdPlay', 'nodeTips'].map(isShown);
    const choice = [true, true, false];
    const nothing = [false, false, false];
    const pressAndLetGo = async () => {
      const finger = touch.press(fromRing(0, 100));
      await run(0.3);
      const meanwhile = foot();
      finger.release();
      return [meanwhile, foot()];
    };
    expect(await pressAndLetGo()).toEqual([choice, choice]);
    await takeRings(1);
    expect(await pressAndLetGo()).toEqual([nothing, [false, false, true]]);

    // The first throw uses the play that btnPlay took, the second the ring that was laid by itself
    // after the first was paid.
    for (const won of [1, 2]) {
      await throwAt(5);
      expect(foot()).toEqual(nothing);
      await run(1.5);
      expect(foot()).toEqual(nothing);
      await accept(game);
      expect([prizes(), foot(), rings().length]).toEqual([won, choice, 1]);
      // Here a ring lies ready without a play being taken, so a short press brings back the choice
      // and not the hint.
      expect(await pressAndLetGo()).toEqual([nothing, choice]);
    }

    await takeRings(5);
    await throwAt(5);
    await accept(game);
    charging.mockClear();
    expect(await pressAndLetGo()).toEqual([choice, choice]);
    expect(charging).not.toHaveBeenCalled();
  });

  test.for([
    [50, [50]],
    [5, []],
  ] as const)('leaves by itself at a tester’s power of %i, if the gauge gets there', async ([fixed, expected]) => {
    const game = await playHall({ task: 25 });
    // The gauge reads whether a power is fixed when it is built, so the key has to be set before
    // btnCircle opens the booth.
    override(GMConstKeyConfig.CircleFixSpeed, fixed);
    for (const button of ['btnGoout', 'btnCircle', 'btnPlay']) {
      await game.tap(button);
      await run(1);
    }
    const [powers, thrown]: number[][] = [[], []];
    qel.EventLemb.eventOn('ThrowCirclePowerChange', power => powers.push(power));
    // The gauge announces a power before it asks for the throw, so the last one collected belongs
    // to the throw.
    qel.EventLemb.eventOn('ThrowCircleThrowCircleSuc', () => thrown.push(powers.at(-1)!));
    touch.press(fromRing(0, 100));
    await run(2);
    // The finger never lets go; the gauge must reach its top twice and then fall to 50, which
    // takes longer than these 2 seconds. It turns at 10, so a power of 5 is not reached.
    expect(thrown).toEqual([]);
    await run(2);
    expect(thrown).toEqual(expected);
  });
});

describe('in the middle of things', () => {
  test.for([
    ['in the air are lost', 0.1, 0],
    ['that lie are paid over the street', 1.2, 1],
  ] as const)('on leaving, rings %s', async ([, seconds, paid]) => {
    const game = await openBooth();
    await takeRings(1);
    await throwAt(2);
    await run(seconds);
    await game.tap('btnBack');
    await run(2);
    // A popup comes up on the street only for the ring that had landed after 1.2 s.
    if (isShown(popup)) await accept(game);
    await game.tap('btnCircle');
    await run(1);
    expect([prizes(), isShown('btnPlay')]).toEqual([paid, true]);
  });

  test('a prize that was not taken when the page closed is in the bag at the next start', async () => {
    const game = await openBooth();
    await takeRings(1);
    await throwAt(2);
    await until(() => isShown(popup));
    await restart(game);
    expect(prizes()).toBe(1);
  });

  test('the count waits with the game, and so cannot outlive it', async () => {
    await openBooth();
    await takeRings(1);
    await throwAt(2);
    await run(1.2);
    const draw = vi.spyOn(qel.ThrowCircleMgr, 'requireThrow');
    // The clock moves on while the game gets no frames, so the draw must wait for the run that
    // follows.
    clock.advance(5000);
    expect(draw).not.toHaveBeenCalled();
    await run(1);
    expect(draw.mock.calls).toEqual([[false, 1]]);
  });

  test.for([
    ['flies', 0.3],
    ['waits for its pay', 3],
  ] as const)('the finds of a search may be taken while a ring %s, which is paid all the same', async ([, seconds]) => {
    const game = await openBooth();
    await takeRings(1);
    await throwAt(5);
    // Both prizes use the same popup. The finds are taken first and leave prizes() at 0; accept
    // then waits for a second popup, the one of the ring.
    qel.FishMgr.requireOpen(true);
    await run(seconds);
    await press(`${popup}/btnSure`);
    expect(prizes()).toBe(0);
    await accept(game);
    expect([prizes(), isShown('btnPlay'), rings().length]).toEqual([1, true, 1]);
  });

  test('senseless touches leave a booth that can be played', { timeout: 60_000 }, async () => {
    await openBooth(29);
    // Seeded dice make the same run come out each time, also for code that calls Math.random.
    const random = dice(3);
    vi.spyOn(Math, 'random').mockImplementation(random);
    const monkey = new Monkey(random);
    for (let round = 0; round < 30; round++) {
      await monkey.play(10, 'btnBack');
      // the monkey has no patience to charge
      const finger = touch.press(fromRing(0, 0)).moveTo(fromRing(random() * 300 - 150, 300));
      await run(0.5 + random());
      finger.release();
    }
    // Without a single hit the round of touches would have proved little about throwing.
    expect(qel.ThrowCircleMgr.getTotalHitTimes()).toBeGreaterThan(0);
    await monkey.leave();
    expect(monkey.faults).toEqual([]);
    await winAtRingToss(532);
  });
});

describe('five rings whose video ends late', () => {
  const goBack = async () => {
    await press('btnBack');
    expect(isShown('ThrowCircleView')).toBe(false);
  };
  const throwOne = async (seconds: number) => {
    await takeRings(1);
    await throwAt(2);
    await run(seconds);
  };

  // Here before sets the scene in which the video ends, after leads back to the booth, and won
  // counts the prizes picked up on the way.
  test.for<{ where: string; before?: () => unknown; after?: (game: Game) => unknown; won?: number }>([
    { where: 'over an aim', before: () => takeRings(1) },
    { where: 'over a flight', before: () => throwOne(0.2), after: accept, won: 1 },
    { where: 'over the count', before: () => throwOne(1.2), after: accept, won: 1 },
    { where: 'on the street', before: goBack, after: () => press('btnCircle') },
    {
      where: 'on the street, after a ring in the air was left',
      before: () => throwOne(0.2).then(goBack),
      after: () => press('btnCircle'),
    },
    {
      where: 'in a level',
      before: () => goBack().then(() => enterLevel('LevelBare')),
      after: async () => {
        await press('btnClose');
        await until(() => isShown('OfficeView'));
        await press('btnClose', 'btnCircle');
      },
    },
    {
      where: 'just before the page closes',
      before: goBack,
      after: async game => {
        await run(0.1);
        await restart(game);
        await press('btnGoout', 'btnCircle');
      },
    },
  ])('$where lie ready as soon as they can be thrown', async ({ before, after, won = 0 }) => {
    const game = await openBooth();
    const answers = holdVideos();
    await game.tap('btnAdPlay');
    await before?.();
    answers[0](true);
    await after?.(game);
    await run(2);
    expect([prizes(), rings().length, isShown('btnPlay')]).toEqual([won, 5, false]);
    await throwAt(8);
    await accept(game);
    // The throw at place 8 hits one box and so pays 2, on top of what was won before.
    expect([prizes(), rings().length, isShown('btnPlay')]).toEqual([won + 2, 0, true]);
  });

  test('are paid for each video that was watched, and for none that was refused', async () => {
    const game = await openBooth();
    const answers = holdVideos();
    for (let i = 0; i < 3; i++) await takeRings(5);
    // The first video is refused and the other two are watched, which makes two plays. After the
    // first play five more rings lie ready, after the second the choice returns, and two plays of
    // 2 prizes make 4.
    for (const [i, answer] of answers.entries()) answer(i > 0);
    for (const left of [5, 0]) {
      await run(2);
      await throwAt(8);
      await accept(game);
      await run(2);
      expect([rings().length, isShown('btnPlay')]).toEqual([left, !left]);
    }
    expect(prizes()).toBe(4);
  });
});

describe('the manager', () => {
  // Returns the item ids of each draw. The popup is stubbed, so nothing has to be accepted between
  // draws, and the ids are read from its arguments. Seeded dice and a clock that stands still make
  // the result repeatable.
  const draws = (times: number, isFive: boolean, count: number): number[][] => {
    vi.spyOn(Math, 'random').mockImplementation(dice(7));
    // the dice also read the clock
    vi.spyOn(clock, 'now').mockReturnValue(0);
    const shown = vi.spyOn(qel.PopupLemb, 'showView').mockImplementation(() => {});
    for (let i = 0; i < times; i++) qel.ThrowCircleMgr.requireThrow(isFive, count);
    return shown.mock.calls.map(([, args]) => (args as [{ id: number }[]])[0].map(({ id }) => id));
  };

  // In task 24 item 517 joins the single-ring draw with a weight of 500: 6305 + 500 = 6805, so the
  // share of 171 sinks from 31.7 to 29.4 percent. With five rings 517 displaces all else.
  test.for<[number, boolean, Record<number, number>]>([
    [25, false, { 171: 2000 / 6305, 172: 200 / 6305, 517: 0, 532: 0 }],
    [24, false, { 171: 2000 / 6805, 517: 500 / 6805, 532: 0 }],
    [25, true, { 171: 0, 173: 100 / 210, 176: 40 / 210, 517: 0 }],
    [24, true, { 517: 1 }],
  ])('draws by weight in task %i, five rings: %s', async ([task, isFive, shares]) => {
    await playHall({ task });
    const ids = draws(8000, isFive, 1).flat();
    expect(ids).toHaveLength(8000);
    // Precision 1.5 lets a share be off by about 0.016, some three standard deviations at 8000
    // draws. A share of 0 gets precision 9, so not one such item may turn up.
    for (const [id, share] of Object.entries(shares))
      expect(ids.filter(own => own === Number(id)).length / 8000).toBeCloseTo(share, share ? 1.5 : 9);
  });

  test('sells, prices and restocks', async () => {
    const game = await playHall({ task: 25, items: { 1: 15 } });
    const mgr = qel.ThrowCircleMgr;
    mgr.requirePayToAddPlayTimes();
    mgr.requirePayToAddPlayTimes();
    mgr.requireSellItem(new GBigNum(20), 3);
    // 15 + 3 × 20 is 75, so the two purchase calls together have cost 10.
    expect(qel.ItemGameMgr.getItemAmount(1).formatString()).toBe('65');

    override(GMConstKeyConfig.CirclePrice, 2);
    expect(mgr.getPriceByItemId(2).formatString()).toBe('4');
    expectErrors('弃用价格基数', '没有这个奖品 99', '不能放进背包');
    const picked = vi.fn();
    mgr.requireBoxRandomReardId([99, 9], picked);
    expect(picked.mock.calls).toEqual([[9]]);
    mgr.requirePutIntoBag(1);

    mgr._removeContainerInfoByPlace(4);
    expect(mgr.getAwardInfoList().map(({ place }) => place)).toEqual([1, 2, 3, 5, 6, 7, 8, 9]);
    await run(0.1);
    await restart(game);
    // The box removed from place 4 is back after the restart.
    expect([qel.ThrowCircleMgr.getAwardInfoList().length, qel.ThrowCircleMgr.getFreePlayTimes()]).toEqual([9, 5]);
  });
});
