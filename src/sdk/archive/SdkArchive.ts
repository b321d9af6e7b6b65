import type { Archive } from '../client/replies.ts';
import type { ArchiveUpdate } from '../client/SdkApi.ts';
import { SdkPart } from '../client/SdkPart.ts';
import { elapsed, now, parsedAs, unanswered } from '../client/values.ts';
import { asSent } from '../ZindoSDK.ts';

/** Seconds between two uploads that nobody forces. */
const limitArchiveTime = 30;

/** The service's copy of a save. The last update also stays on the device. */
export class SdkArchive extends SdkPart {
  #lastArchiveTime = Number.NEGATIVE_INFINITY;

  getUserArchive = async ({ assets }: { assets?: Archive }): Promise<Archive> =>
    this.merge(assets ?? (await this.core.api.infoFetch({})));

  /** A newer copy on the device is written into the service's, and goes up again. */
  merge(archive: Archive): Archive {
    const { util, api } = this.core;
    const local = this.#localCopy;
    if (!local || (archive.version && !(local.version! > archive.version))) return archive;
    const last_update_timestamp = Math.floor(util.getStorage('last_update_timestamp') ?? 0);
    Object.assign(archive, { version: local.version, ext: local.ext, last_update_timestamp });
    util.inBackground('infoUpdate', api.infoUpdate(archive));
    return archive;
  }

  updateUserArchive = (update: ArchiveUpdate & { force?: boolean }): Promise<unknown> => {
    const { util, userData } = this.core;
    util.saveStorage('archiveInfo', JSON.stringify({ ...update, hashed_uid: userData.hashed_uid }));
    util.saveStorage('last_update_timestamp', now());
    return update.force || elapsed() - this.#lastArchiveTime >= limitArchiveTime ? this.#upload(update) : unanswered();
  };

  /** When the game leaves the screen. */
  uploadLastCopy(): void {
    const local = this.#localCopy;
    if (local && this.core.config.hasSession) this.core.util.inBackground('infoUpdate', this.#upload(local));
  }

  /** Hands the host's profile to the service, and gives what the service then knows of the player. */
  getUserInfo = async (): Promise<unknown> => {
    const { util, api } = this.core;
    const askHost = () => this.ask('getUserInfo', { withCredentials: true });
    const profile = await askHost().catch(async () => {
      if (!(await this.ask('openSetting', {})).authSetting?.['scope.userInfo']) throw { m: '用户未同意授权' };
      return askHost();
    });
    await util.inBackground('userInfo', api.userInfo(profile));
    return api.getUserInfo({});
  };

  /** What another player left on this device must never reach this one's account. */
  get #localCopy(): ArchiveUpdate | undefined {
    const shape = asSent<ArchiveUpdate & { hashed_uid: string }>();
    const copy = parsedAs(this.core.util.getStorage('archiveInfo'), shape);
    return copy?.hashed_uid === this.core.userData.hashed_uid ? copy : undefined;
  }
  #upload(update: ArchiveUpdate): Promise<unknown> {
    this.#lastArchiveTime = elapsed();
    return this.core.api.infoUpdate(update);
  }
}
