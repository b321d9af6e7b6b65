import { LOEventName, named } from './LevelOutside_Const.ts';

declare global {
  interface GameEvents {
    MiniGameConstEventGameWin: [];
    MiniGameConstEventGameFail: [code?: number];
    MiniGameConstEventGameReplay: [];
    MiniGameConstEventGameReplayBefore: [];
    MiniGameConstEventGameCloseBefore: [];
    /** A tester wants the clock to have this much left. */
    MiniGameConstEventCountDelayTime: [seconds?: number];
    /** All step tips, a numbered line each. */
    MiniGameConstEventLevelDynamicTipsAllTexts: [answer: (text: string) => void];
    MiniGameConstEventLevelAnswercTips: [answer?: (text: string | null) => void];
    MiniGameConstEventSlotBrokenGlassFinish: [];
    LevelStopCountDown: [];
    LevelStartCountDown: [];
    LevelSetCountDown: [seconds: number];
    TestWinBtnCallback: [];
    TestLoseBtnCallback: [];
    LevelShowImageTips: [address?: string | null];
    LevelShowTextTips: [text?: string | null];
    LevelTmpDataChange: [key: string, value: unknown];
  }
}

const prefixed = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, `MiniGameConstEvent${name}`])) as {
    [Key in Name]: `MiniGameConstEvent${Key}`;
  };

// biome-ignore format: many on a line
export const MiniGameConst = {
  Event: {
    ...prefixed(
      'GameWin', 'GameFail', 'GameReplay', 'GameReplayBefore', 'GameCloseBefore', 'CloseGame', 'ShowTips',
      'CountDelayTime', 'LevelDynamicTipsAllTexts', 'LevelAnswercTips', 'SlotBrokenGlassFinish',
    ),
    TimeOut: LOEventName.LevelTimeOut,
    AddTime: LOEventName.LevelRequireAddTime,
    PauseTime: LOEventName.LevelRequirePause,
    ResumeTime: LOEventName.LevelRequireGoOn,
  },
};

// biome-ignore format: many on a line
export const LevelEvent = named(
  'LevelStopCountDown', 'LevelStartCountDown', 'LevelSetCountDown', 'TestWinBtnCallback', 'TestLoseBtnCallback',
  'LevelShowImageTips', 'LevelShowTextTips', 'LevelTmpDataChange',
);

/** Seconds on a level's clock at its start, and what a video adds. */
export interface TimeCfg {
  init: number;
  video: number;
}

/** What a level tells its top bar. */
export interface TopBarArgs {
  level: unknown;
  gameData?: { timeCfg?: Partial<TimeCfg>; answerList?: readonly string[] } | null;
}
