import type { Fields } from '../client/host.ts';
import { SdkPart } from '../client/SdkPart.ts';
import { now, parsed, unanswered } from '../client/values.ts';

/** Seconds between two uploads that nobody forces. */
const limitArchiveTime = 30;

/** The service's copy of a save: a `version`, and the save itself as `ext`. The last update also stays on the device. */
export class SdkArchive extends SdkPart {
  #lastArchiveTime = Number.NEGATIVE_INFINITY;

  getUserArchive = async ({ assets }: Fields): Promise<Fields> =>
    this.merge(assets ?? (await this.core.api.infoFetch()));

  /** A newer copy on the device is written into the service's, and goes up again. */
  merge(archive: Fields): Fields {
    const { util, api } = this.core;
    const local = this.#localCopy;
    if (!local || (archive.version && !(local.version > archive.version))) return archive;
    const last_update_timestamp = Math.floor(util.getStorage('last_update_timestamp'));
    Object.assign(archive, { version: local.version, ext: local.ext, last_update_timestamp });
    util.inBackground('infoUpdate', api.infoUpdate(archive));
    return archive;
  }

  updateUserArchive = (update: Fields): Promise<unknown> => {
    const { util, userData } = this.core;
    util.saveStorage('archiveInfo', JSON.stringify({ ...update, hashed_uid: userData.hashed_uid }));
    util.saveStorage('last_update_timestamp', now());
    return update.force || now() - this.#lastArchiveTime >= limitArchiveTime ? this.#upload(update) : unanswered();
  };

  /** When the game leaves the screen. */
  uploadLastCopy(): void {
    const local = this.#localCopy;
    if (local && this.core.config.hasSession) this.core.util.inBackground('infoUpdate', this.#upload(local));
  }

  /** Hands the host's profile to the service, and gives what the service then knows of the player. */
  getUserInfo = async (): Promise<Fields> => {
    const { util, api } = this.core;
    const askHost = () => this.ask('getUserInfo', { withCredentials: true });
    const profile = await askHost().catch(async () => {
      if (!(await this.ask('openSetting')).authSetting?.['scope.userInfo']) throw { m: '用户未同意授权' };
      return askHost();
    });
    await util.inBackground('userInfo', api.userInfo(profile));
    return api.getUserInfo();
  };

  /** What another player left on this device must never reach this one's account. */
  get #localCopy(): Fields | undefined {
    const copy = parsed(this.core.util.getStorage('archiveInfo'));
    return copy?.hashed_uid === this.core.userData.hashed_uid ? copy : undefined;
  }
  #upload(update: Fields): Promise<unknown> {
    this.#lastArchiveTime = now();
    return this.core.api.infoUpdate(update);
  }
}
