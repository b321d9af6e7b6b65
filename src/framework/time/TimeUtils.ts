import { clock } from '#engine';

export interface DayInfo {
  year: number;
  month: number;
  day: number;
}

const DAY = 86_400_000;

const getTime = (): number => clock.now();
const getTotalTimeMill = (): number => clock.elapsed();
const getDayInfo = (date: Date): DayInfo => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
});
/** Whole, with a leading zero below 10. */
export const twoDigits = (value: number): string => String(Math.floor(value)).padStart(2, '0');

/** The device's clock and the local calendar. */
export const TimeUtils = {
  getTime,
  getTimeMill: getTime,
  getTimeSec: (): number => clock.now() / 1000,
  /** Since the game started; whatever is done to the date, it only goes forward. */
  getTotalTimeMill,
  getTotalTimeSec: (): number => getTotalTimeMill() / 1000,
  getTotalTime: (): number => Math.floor(getTotalTimeMill() / 1000),
  isPassTime: (startMs: number, seconds: number): boolean => clock.now() - startMs > seconds * 1000,
  isSameDay: (aMs: number, bMs: number): boolean => new Date(aMs).toDateString() === new Date(bMs).toDateString(),
  /** How many midnights of UTC lie between two instants. */
  getDiffStdDay: (aSec: number, bSec: number): number => Math.floor(bSec / 86400) - Math.floor(aSec / 86400),
  getDayInfo,
  getTodayInfo: (): DayInfo => getDayInfo(new Date(clock.now())),
  getOnDayTimeStamp: (): number => DAY,
  getOffsetDayInfo: (ms: number, days: number): DayInfo => getDayInfo(new Date(ms + days * DAY)),
  time2TimeStamp: (text: string): number => new Date(text).getTime(),
  /** 65 gives 1:05. */
  formatTimeMS: (sec: number): string => `${Math.floor(sec / 60)}:${twoDigits(sec % 60)}`,
  toLocaleTimeString: (ms: number): string => new Date(ms).toLocaleTimeString(),
  getCurTimeStr: (): string => new Date(clock.now()).toLocaleString(),
};
