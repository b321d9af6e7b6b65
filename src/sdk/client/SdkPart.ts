/*
 * Gives its subclasses the shared core and a typed, awaitable way to make the host's calls on the
 * core's host.
 */
import { ask } from '../ask.ts';
import type { Answer, Asked, HostCall } from './host.ts';
import type { SdkCore } from './SdkCore.ts';

/** One concern of the client. */
export class SdkPart {
  protected core: SdkCore;

  constructor(core: SdkCore) {
    this.core = core;
  }

  protected ask<Name extends HostCall>(name: Name, options: Asked<Name>): Promise<Answer<Name>> {
    return ask(this.core.host, name, options);
  }
}
