import { guarded } from '#engine';
import { DataLemb } from './DataLemb.ts';
import { type Qel, qel } from './qel.ts';
import { Singleton } from './Singleton.ts';
import { WEvent } from './WEvent.ts';

/** These end last, since the others still need them while they end. */
const lasting = ['EventLemb', 'EventCtrl', 'TimeLemb', 'UserDataCtrl'];

/** The bootstrap: fills the registry in its one order, and empties it for a data reset. */
export class Dask extends Singleton {
  /** The ordered list of all members, given by the game's own start. */
  static members: Record<string, unknown> = {};

  onMade(): void {
    const registry = qel as Record<string, unknown>;
    for (const [name, member] of Object.entries(Dask.members))
      registry[name] = isMade(member) ? member.getInstance() : member;
    qel.EventLemb.emit(WEvent.DASKGameLembLazyInitializeEvent);
  }

  destroy(): void {
    for (const name of Object.keys(Dask.members)) if (!lasting.includes(name)) end(name);
    // the mirror itself stays, without what it mirrored
    qel.UserDataCtrl.setUserData(null);
    end('TimeLemb');
    end('EventLemb');
    Dask.destroyInstance();
  }
}

const isMade = (member: any): member is { getInstance(): unknown } => typeof member?.getInstance === 'function';

const end = (name: string): void => {
  const registry = qel as Record<string, any>;
  const member = registry[name];
  // a member without an end of its own keeps its state; it must not listen to anything
  if (typeof member?.destroy !== 'function') return;
  guarded(`The end of ${name}`, () => {
    if (member instanceof DataLemb) member.__clearUserData();
    member.destroy();
  });
  member.constructor.destroyInstance?.();
  delete registry[name as keyof Qel];
};
