import { Log } from '#framework';
import type { Answers } from '#sdk';
import { type HostRuntime, runtime } from '../../runtime.ts';
import { isUnsupported, type Reply } from '../../system/uniqueApi.ts';

type Call = 'checkShortcut' | 'addShortcut' | 'addCommonUse';

/** Asks the host, and answers with an error that carries the host's own as its cause. */
export const askHost = <Result>(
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
export const nothing = () => ({});
export const tell = (name: string): Answers => ({
  success: answer => Log.log(`${name}成功 `, answer),
  fail: error => Log.log(`${name}失败 `, error),
});
