import { Toast } from '#framework';
import { runtime } from '../../runtime.ts';
import type { Reply } from '../../system/uniqueApi.ts';
import { askHost, nothing, tell } from '../shared/askHost.ts';

export const UniqueAPITTUtils = {
  /** Only some of the host's apps have shortcuts. */
  hadShortcut: (): boolean => ['Douyin', 'douyin_lite'].includes(runtime('tt')!.getSystemInfoSync().appName ?? ''),
  checkShortcut(reply?: Reply<{ exist: boolean }>): void {
    if (!UniqueAPITTUtils.hadShortcut()) return reply?.(new Error('APP不支持'), null);
    askHost('tt', 'checkShortcut', reply, answer => ({ exist: answer.status.exist, '.ext.tt': answer }));
  },
  addShortcut(reply?: Reply<object>): void {
    if (!UniqueAPITTUtils.hadShortcut()) return reply?.(new Error('APP不支持'), null);
    askHost('tt', 'addShortcut', reply, nothing);
  },
  showFavoriteGuide(): void {
    runtime('tt')!.showFavoriteGuide({
      type: 'customize',
      success: ({ isFavorited }) => {
        if (!isFavorited) return;
        Toast.show('收藏成功', 2);
        UniqueAPITTUtils.showRevisitGuide();
      },
      fail: () => Toast.show('已收藏', 2),
    });
  },
  showFavoriteGuideBottom(): void {
    runtime('tt')!.showFavoriteGuide({ type: 'bar', content: '一键添加到我的小程序', position: 'bottom' });
  },
  showRevisitGuide(): void {
    if (runtime('tt')!.canIUse('showRevisitGuide')) runtime('tt')!.showRevisitGuide(tell('showRevisitGuide'));
  },
  shareAppMessage(): void {
    const words = { title: '这关怎么过关呢？快来帮帮我吧！', desc: '点此加入游戏' };
    runtime('tt')!.shareAppMessage({ ...words, ...tell('shareAppMessage 喊人') });
  },
};
