/*
 * Looks up a role's name; an unknown id is logged and doesn't throw.
 */
import { Log, tbl } from '#framework';

export const ChatDialogRoleUtils = {
  getRoleName(roleId: number): string {
    const role = tbl.ChatRoleTable.findById(roleId);
    if (!role) Log.error('ChatDialogRoleUtils config == null,id = ', roleId);
    return role?.name ?? '';
  },
};
