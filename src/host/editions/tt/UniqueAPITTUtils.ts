/*
 * Gathers the shortcut, favourite, revisit and share calls of the TT host. The shortcut methods
 * first consult `hadShortcut`, which goes by the app's name, and then answer through `askHost`.
 * Favouriting leads on to the revisit guide once the host says that the player agreed, and the
 * remaining calls give their caller no answer.
 */
import { guarded } from '#engine';
import { Toast } from '#framework';
import { ask, systemInfoOf } from '#sdk';
import { runtime, tellHost } from '../../runtime.ts';
import type { Reply } from '../../system/uniqueApi.ts';
import { askHost, nothing } from '../shared/askHost.ts';

export const UniqueAPITTUtils = {
  /** Only some of the host's apps have shortcuts. */
  hadShortcut: (): boolean => ['Douyin', 'douyin_lite'].includes(systemInfoOf(runtime('tt')).appName ?? ''),
  checkShortcut(reply?: Reply<{ exist: boolean }>): void {
    if (!UniqueAPITTUtils.hadShortcut()) return reply?.(new Error('APP不支持'), null);
    // An answer without `status` throws here, inside the promise chain of `askHost`, so the reply
    // then receives an error instead of a result.
    askHost('tt', 'checkShortcut', reply, answer => ({ exist: answer.status!.exist, '.ext.tt': answer }));
  },
  addShortcut(reply?: Reply<object>): void {
    if (!UniqueAPITTUtils.hadShortcut()) return reply?.(new Error('APP不支持'), null);
    askHost('tt', 'addShortcut', reply, nothing);
  },
  showFavoriteGuide(): void {
    ask(runtime('tt'), 'showFavoriteGuide', { type: 'customize' }).then(
      ({ isFavorited }) => {
        if (!isFavorited) return;
        Toast.show('收藏成功', 2);
        UniqueAPITTUtils.showRevisitGuide();
      },
      () => Toast.show('已收藏', 2),
    );
  },
  showFavoriteGuideBottom(): void {
    tellHost('tt', 'showFavoriteGuide', { type: 'bar', content: '一键添加到我的小程序', position: 'bottom' });
  },
  showRevisitGuide(): void {
    guarded('canIUse', () => runtime('tt')!.canIUse('showRevisitGuide') && tellHost('tt', 'showRevisitGuide', {}));
  },
  shareAppMessage(): void {
    const words = { title: '这关怎么过关呢？快来帮帮我吧！', desc: '点此加入游戏' };
    tellHost('tt', 'shareAppMessage', words, 'shareAppMessage 喊人');
  },
};
