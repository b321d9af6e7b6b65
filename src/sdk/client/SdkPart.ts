import { ask, type Fields, type HostCall } from './host.ts';
import type { SdkCore } from './SdkCore.ts';

/** One concern of the client. */
export class SdkPart {
  protected core: SdkCore;

  constructor(core: SdkCore) {
    this.core = core;
  }

  protected ask(name: HostCall, options?: Fields): Promise<Fields> {
    return ask(this.core.host, name, options);
  }
}
