import { type Brought, type Made, qel, ViewInfo } from '#framework';

export const members = {
  // stands in until it is written
  LevelLemb: { getCurGameId: (): number => 1, getCurLevel: (): number => 0 },
  // stands in until it is written
  LevelGameMgr: { isInnerLevel: () => false },
  // stands in until it is written
  LevelResultMgr: { reuqireCloseGameAfterCallback(): void {} },
  // stands in until it is written
  GraduateSchoolMgr: {
    getPassCount: (): number => 0,
    requireGoToLevel: (): void => qel.PopupLemb.showView(ViewInfo.ComingView, '实验中心'),
  },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
