/*
 * Turns seconds into the texts of countdowns and dates, finds where the server's day begins, and
 * measures how long a piece of code takes. Small helpers split a duration into its parts, and the
 * exported object offers them under several names. Dates and times of day follow the device's time
 * zone, whereas the server's midnight is plain arithmetic and the same on each device.
 */
import { clock } from '#engine';
import { Log } from '../core/Log.ts';
import { TimeUtils, twoDigits } from './TimeUtils.ts';

const { getTime, getTimeSec, isPassTime, isSameDay } = TimeUtils;

const hms = (h: number, m: number, s: number): string => [h, m, s].map(twoDigits).join(':');
/**
 * May return a fraction, as 3661 gives about 1.02; those who print it have to round down.
 */
const minute = (sec: number): number => (sec / 60) % 60;

const getFormatStringYMD = (sec: number): string => {
  const { year, month, day } = TimeUtils.getDayInfo(new Date(sec * 1000));
  return [String(year).padStart(4, '0'), twoDigits(month), twoDigits(day)].join('-');
};
const getFormatStringOnlyShowHMS = (sec: number): string => {
  const date = new Date(sec * 1000);
  return hms(date.getHours(), date.getMinutes(), date.getSeconds());
};
/**
 * Hours are not wrapped at 24: 90000 gives 25:00:00.
 */
const getFormatString0 = (sec: number): string => hms(sec / 3600, minute(sec), sec % 60);
/**
 * Drops full hours, so 3661 gives 01:01; formatTime2 turns to the longer form from 3600 on.
 */
const getFormatStringXX_XX = (sec: number): string => `${twoDigits(minute(sec))}:${twoDigits(sec % 60)}`;

// the server's day begins at midnight in UTC+8
const getCurrServerDailyZeroBySec = (sec: number): number => sec - ((sec + 8 * 3600) % 86400);
/**
 * For 0 the current day began at -28800, so the next one begins at 57600, which is 16:00 in UTC.
 */
const getNextServerDailyZeroBySec = (sec: number): number => getCurrServerDailyZeroBySec(sec) + 86400;

/** Durations and dates as the screens write them; seconds, unless a name says otherwise. */
export const Time2DUtils = {
  getTime,
  getTimeMill: getTime,
  getLocalTimeMill: getTime,
  getTimeSec,
  getLocalTimeSec: getTimeSec,
  getTimeSec0: (): number => Math.floor(getTimeSec()),
  getDayStr: (): string => getFormatStringYMD(getTimeSec()),
  isPassTime,
  isSameDay,
  getFormatStringYMD,
  getFormatStringYMDHMS: (sec: number): string => `${getFormatStringYMD(sec)} ${getFormatStringOnlyShowHMS(sec)}`,
  getFormatStringOnlyShowHMS,
  getFormatString0,
  /** 3661 gives 1小时1分1秒. */
  getFormatString1(sec: number): string {
    const [h, m, s] = [Math.floor(sec / 3600), Math.floor(minute(sec)), Math.floor(sec % 60)];
    // Minutes that stand alone get the longer unit: 120 gives 2分钟, but 125 gives 2分5秒.
    const minutes = m ? m + (h || s ? '分' : '分钟') : '';
    // The sum is made before the || is tried, so the fallback appears when all three parts are
    // empty.
    return (h ? `${h}小时` : '') + minutes + (s ? `${s}秒` : '') || '0秒';
  },
  getFormatStringHxx_Mxx: (sec: number): string => `${twoDigits(sec / 3600)}:${twoDigits(minute(sec))}`,
  getFormatStringXX_XX,
  TimecFormat: (sec: number, withHours = false): string =>
    withHours ? getFormatString0(sec) : getFormatStringXX_XX(sec),
  /** With hours from the first on. */
  formatTime2(sec: number): string {
    // Written as a negation so that NaN is refused too; sec < 0 would let it through.
    if (!(sec >= 0)) throw new Error('Input should be a non-negative number representing seconds.');
    return sec < 3600 ? getFormatStringXX_XX(sec) : getFormatString0(sec);
  },
  // A first value of 0 counts as the same day, whatever the second is.
  isSameDayWithSec: (aSec: number, bSec: number): boolean => aSec === 0 || isSameDay(aSec * 1000, bSec * 1000),
  // Measures a span, not a change of date: 23:00 to 1:00 is not enough by default. A last time of
  // 0 gives false.
  isNextDay: (lastSec: number, nowSec: number, span = 86400): boolean => lastSec !== 0 && nowSec >= lastSec + span,

  timeTb: {} as Record<string, number>,
  TimeBegin(name: string): void {
    Time2DUtils.timeTb[name] = clock.elapsed();
  },
  /** Warns of what took longer than half a frame. */
  TimeEnd(name: string): void {
    const seconds = (clock.elapsed() - Time2DUtils.timeTb[name]) / 1000;
    // A name that was never begun yields undefined, and the subtraction turns that into NaN.
    if (Number.isNaN(seconds)) Log.warn('Time2DUtils TimeEnd without TimeBegin', name);
    else if (seconds > 0.008) Log.warn('name = ', name, ',time = ', seconds);
  },

  getCurrServerDailyZeroWithCurrTime: (): number => getCurrServerDailyZeroBySec(getTimeSec()),
  // Rounds up to a whole second before looking for the midnight.
  getCurrServerDailyZero: (ms: number): number => getCurrServerDailyZeroBySec(Math.ceil(ms / 1000)),
  getCurrServerDailyZeroBySec,
  getNextServerDailyZero: (ms: number): number => getNextServerDailyZeroBySec(Math.ceil(ms / 1000)),
  getNextServerDailyZeroBySec,
};
