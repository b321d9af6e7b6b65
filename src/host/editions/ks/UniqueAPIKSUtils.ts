/*
 * Offers the shortcut, side bar and sharing functions of ks under the names that the game uses for
 * every host.
 */
import { tellHost } from '../../runtime.ts';
import type { Reply } from '../../system/uniqueApi.ts';
import { askHost, nothing } from '../shared/askHost.ts';

export const UniqueAPIKSUtils = {
  // A missing installed counts as false, and the host's whole answer goes along under '.ext.ks'.
  checkShortcut: (reply?: Reply<{ exist: boolean }>): void =>
    askHost('ks', 'checkShortcut', reply, answer => ({ exist: !!answer.installed, '.ext.ks': answer })),
  addShortcut: (reply?: Reply<object>): void => askHost('ks', 'addShortcut', reply, nothing),
  addButtonToSideBar: (reply?: Reply<object>): void => askHost('ks', 'addCommonUse', reply, nothing),
  shareAppMessage: (): void => tellHost('ks', 'shareAppMessage', { templateId: '', query: '' }),
};
