/*
 * Checks the formats of times, numbers, texts and colours against fixed examples. The clock is set
 * by hand before the tests, so that dates come out the same on every run, and the deadline test
 * moves it forward in steps. Tests whose input makes the code log an error name that message at
 * their start.
 */
import { beforeAll, expect, test } from 'vitest';
import { clock } from '#engine';
import { expectErrors } from '../../../tests/log.ts';
import { ColorUtils } from '../nodes/ColorUtils.ts';
import { Time2DUtils } from '../time/Time2DUtils.ts';
import { TimeUtils } from '../time/TimeUtils.ts';
import { ToolOverTime } from '../time/ToolOverTime.ts';
import { NumUtils } from './NumUtils.ts';
import { String2DUtils } from './String2DUtils.ts';
import { StringUtils } from './StringUtils.ts';

// Months count from 0, so 2 is March; the date is taken in the local time zone.
beforeAll(() => clock.byHand(new Date(2026, 2, 1, 5, 4, 3).getTime()));

test.each([
  [0, '0秒'],
  [7200, '2小时'],
  [300, '5分钟'],
  [90, '1分30秒'],
  [3605, '1小时5秒'],
  [3660, '1小时1分'],
  [3661.7, '1小时1分1秒'],
])('%d seconds are %s', (sec, text) => expect(Time2DUtils.getFormatString1(sec)).toBe(text));

test('durations and dates', () => {
  expect(Time2DUtils.getFormatString0(3725)).toBe('01:02:05');
  // Hours run on past 24 and aren't turned into days: 360000 seconds are 100 hours.
  expect(Time2DUtils.getFormatString0(360000)).toBe('100:00:00');
  expect(Time2DUtils.getFormatStringHxx_Mxx(19 * 3600 + 300)).toBe('19:05');
  expect(Time2DUtils.getFormatStringXX_XX(3675)).toBe('01:15');
  expect([0, 59, 3600].map(Time2DUtils.formatTime2)).toEqual(['00:00', '00:59', '01:00:00']);
  expect([65, 600].map(TimeUtils.formatTimeMS)).toEqual(['1:05', '10:00']);
  expect(Time2DUtils.getFormatStringYMDHMS(Time2DUtils.getTimeSec())).toBe('2026-03-01 05:04:03');
  expect(TimeUtils.getTodayInfo()).toEqual({ year: 2026, month: 3, day: 1 });
});

test("the server's day begins at midnight in UTC+8, at every hour", () => {
  // 16:00 UTC is midnight in UTC+8, here the start of 2 March; the division turns milliseconds
  // into seconds.
  const midnight = Date.UTC(2026, 2, 1, 16) / 1000;
  // Hours 7 and 8 lie on the two sides of midnight in UTC (23:00 and 00:00), where a calculation
  // by the UTC date would jump by a day.
  for (const hour of [0, 7, 8, 23]) {
    expect(Time2DUtils.getCurrServerDailyZeroBySec(midnight + hour * 3600)).toBe(midnight);
    expect(Time2DUtils.getNextServerDailyZeroBySec(midnight + hour * 3600)).toBe(midnight + 86400);
  }
});

test('a deadline answers once a period', () => {
  const deadline = new ToolOverTime().setTimeout(2);
  const begun = clock.now();
  // Added up, the clock stands 1999, 2001, 2002 and 4002 ms after the start. The second step
  // crosses 2 seconds and resets the deadline, so the third answers false again.
  const answers = [1999, 2, 1, 2000].map(ms => {
    clock.advance(ms);
    return deadline.isOverTimeAndIfTrueThenAutoReset();
  });
  expect(answers).toEqual([false, true, false, true]);
  // By now 4002 ms have gone by. The limit itself doesn't count as passed: 4.002 is false and
  // 4.001 true.
  expect(TimeUtils.isPassTime(begun, 4.002)).toBe(false);
  expect(TimeUtils.isPassTime(begun, 4.001)).toBe(true);
});

test('numbers', () => {
  // The 'x' given to keepDecimalAI below causes this message.
  expectErrors('传递参数错误');
  // 石 has no entry in the unit table, so it is dropped and doesn't disturb the result.
  expect(NumUtils.stdChineseNumber2String(123456789, ['万', '亿', '石'])).toBe('1亿2345万6789');
  expect(NumUtils.stdChineseNumber2String(-12345, ['万'])).toBe('-1万2345');
  expect([7, 7.5, 1234].map(value => NumUtils.formatOccupyPlace(value, 3))).toEqual(['007', '007.5', '1234']);
  expect([2.99995, 2.5].map(NumUtils.isInteger)).toEqual([true, false]);
  // 1.005 is stored slightly below its value, so Math.round(1.005 * 100) / 100 gives 1; roundTo
  // has to arrive at 1.01.
  expect([NumUtils.keepDecimalAI(1.005, 2), NumUtils.keepDecimalAI('x', 2)]).toEqual([1.01, false]);
  expect([NumUtils.keepDecimalFixed(1.5, 2), NumUtils.keepDecimalFixed(2, 0)]).toEqual(['1.50', '2.']);
});

test('texts and colours', () => {
  expectErrors('颜色长度不对');
  expect(StringUtils.getVersionNumber('12.2.10')).toBe(120210);
  expect(StringUtils.extractNumberArr('a1b2.5')).toEqual(['1', '2.5']);
  const item = String2DUtils.parseStringItem('[1001|5]');
  expect([item?.id, item?.amount.getSimpleNumber()]).toEqual([1001, 5]);
  // The # may be left out, and the three digits fff come out as full white.
  expect(['FF8000', '#FF8000', 'fff'].map(ColorUtils.toStdColor)).toEqual([0xff8000, 0xff8000, 0xffffff]);
});
