/*
 * Turns a host call that answers by promise into a reply with an error first and a result second.
 * The raw answer passes through `read`, and a failure of the call or of `read` takes the same
 * error path.
 */
import { guarded } from '#engine';
import { Log } from '#framework';
import { type Answer, ask } from '#sdk';
import { type HostName, runtime } from '../../runtime.ts';
import { isUnsupported, type Reply } from '../../system/uniqueApi.ts';

type Call = 'checkShortcut' | 'addShortcut' | 'addCommonUse';

/** Asks the host, and answers with an error that carries the host's own as its cause. */
export const askHost = <Name extends Call, Result>(
  host: HostName,
  name: Name,
  reply: Reply<Result> | undefined,
  read: (answer: Answer<Name>) => Result,
): void => {
  const answer = (...args: Parameters<Reply<Result>>) => guarded(name, () => reply?.(...args));
  // Both handlers sit in one `then`, so a throw while delivering a result cannot bring a second,
  // failing answer.
  ask(runtime(host), name, {})
    .then(read)
    .then(
      result => answer(null, result),
      cause => {
        const error = new Error(`调用 ${host}.${name} 回调失败`, { cause });
        Log.error(error.message, cause);
        if (isUnsupported(error)) Log.error('异常错误码code==-10005:暂不支持该功能');
        answer(error, null);
      },
    );
};
export const nothing = () => ({});
