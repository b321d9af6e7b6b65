import { type Brought, type Made, qel, ViewInfo } from '#framework';

export const members = {
  // stands in until it is written
  ComposeNumberMgr: {
    getScore: (): number => 0,
    runToComposeNumberGame: (): void => qel.PopupLemb.showView(ViewInfo.ComingView, '科研中心'),
  },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
