import { guarded, report } from '#engine';
import { DataLemb } from '../saves/DataLemb.ts';
import { memberOrder } from './memberOrder.ts';
import { qel } from './qel.ts';
import { Singleton } from './Singleton.ts';
import { WEvent } from './WEvent.ts';

const registry: Record<string, any> = qel;

/** These end last, since the others still need them while they end. */
const lasting = ['EventLemb', 'EventCtrl', 'TimeLemb', 'UserDataCtrl'];

/** The bootstrap: fills the registry in its one order, and empties it for a data reset. */
export class Dask extends Singleton {
  static #members: Record<string, unknown> = {};

  /** Takes what the features bring. A name may come only once: a forgotten stand-in would hide its manager. */
  static bring(features: object[]): void {
    const names = features.flatMap(Object.keys);
    for (const [i, name] of names.entries()) if (names.indexOf(name) < i) report.error(`Dask got ${name} twice`);
    Dask.#members = Object.assign({}, ...features);
  }

  onMade(): void {
    for (const name of memberOrder) {
      const member = Dask.#members[name];
      if (member) guarded(`Making ${name}`, () => (registry[name] = isMade(member) ? member.getInstance() : member));
    }
    qel.EventLemb.emit(WEvent.DASKGameLembLazyInitializeEvent);
  }

  destroy(): void {
    for (const name of memberOrder) if (!lasting.includes(name)) end(name);
    // the mirror itself stays, without what it mirrored
    qel.UserDataCtrl.setUserData(null);
    end('TimeLemb');
    end('EventLemb');
    Dask.destroyInstance();
  }
}

const isMade = (member: any): member is { getInstance(): unknown } => typeof member?.getInstance === 'function';

const end = (name: string): void => {
  const member = registry[name];
  // a member without an end of its own keeps its state; it must not listen to anything
  if (typeof member?.destroy !== 'function') return;
  guarded(`The end of ${name}`, () => {
    if (member instanceof DataLemb) member.__clearUserData();
    member.destroy();
  });
  member.constructor.destroyInstance?.();
  delete registry[name];
};
