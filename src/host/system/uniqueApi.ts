import { Log, Toast } from '#framework';
import type { Answers } from '#sdk';
import { type HostRuntime, runtime } from '../runtime.ts';

type Reply<Result> = (error: Error | null, result: Result | null) => void;
type Call = 'checkShortcut' | 'addShortcut' | 'addCommonUse';

/** Desktop shortcuts, as far as the host has them. */
export interface ShortcutApi {
  checkShortcut(reply?: Reply<{ exist: boolean }>): void;
  addShortcut(reply?: Reply<object>): void;
}

/** The host's answer was that it has no such feature. */
export const isUnsupported = ({ cause }: Error): boolean => (cause as { code?: number } | undefined)?.code === -10005;

/** Asks the host, and answers with an error that carries the host's own as its cause. */
const ask = <Result>(
  host: 'tt' | 'ks',
  name: Call,
  reply: Reply<Result> | undefined,
  read: (answer: any) => Result,
): void => {
  const call = runtime(host)![name] as (this: HostRuntime, options: Answers) => void;
  call.call(runtime(host)!, {
    success: answer => reply?.(null, read(answer)),
    fail: cause => {
      const error = new Error(`调用 ${host}.${name} 回调失败`, { cause });
      Log.error(error.message, cause);
      if (isUnsupported(error)) Log.error('异常错误码code==-10005:暂不支持该功能');
      reply?.(error, null);
    },
  });
};
const nothing = () => ({});
const tell = (name: string): Answers => ({
  success: answer => Log.log(`${name}成功 `, answer),
  fail: error => Log.log(`${name}失败 `, error),
});

export const UniqueAPITTUtils = {
  /** Only some of the host's apps have shortcuts. */
  hadShortcut: (): boolean => ['Douyin', 'douyin_lite'].includes(runtime('tt')!.getSystemInfoSync().appName ?? ''),
  checkShortcut(reply?: Reply<{ exist: boolean }>): void {
    if (!UniqueAPITTUtils.hadShortcut()) return reply?.(new Error('APP不支持'), null);
    ask('tt', 'checkShortcut', reply, answer => ({ exist: answer.status.exist, '.ext.tt': answer }));
  },
  addShortcut(reply?: Reply<object>): void {
    if (!UniqueAPITTUtils.hadShortcut()) return reply?.(new Error('APP不支持'), null);
    ask('tt', 'addShortcut', reply, nothing);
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

export const UniqueAPIKSUtils = {
  checkShortcut: (reply?: Reply<{ exist: boolean }>): void =>
    ask('ks', 'checkShortcut', reply, answer => ({ exist: answer.installed, '.ext.ks': answer })),
  addShortcut: (reply?: Reply<object>): void => ask('ks', 'addShortcut', reply, nothing),
  /** To the host's list of the player's common games. */
  addButtonToSideBar: (reply?: Reply<object>): void => ask('ks', 'addCommonUse', reply, nothing),
  shareAppMessage: (): void =>
    runtime('ks')!.shareAppMessage({ templateId: '', query: '', ...tell('shareAppMessage') }),
};

const refuse = (reply?: Reply<never>): void => reply?.(new Error('不支持添加桌面'), null);

/** For a preview, which has no desktop. */
export const UniqueAPIPreviewUtils: ShortcutApi = { checkShortcut: refuse, addShortcut: refuse };
