import type { Node } from '#engine';
import { BaseComponent, Loader2DUtils, qel, WEvent } from '#framework';

export interface PrefabRow {
  name: string;
  path: string;
  bundleName: string;
}

const rowOf = (name: string, folder = ''): PrefabRow => ({ name, path: folder + name, bundleName: 'ChatApp' });
const rowsOf = <Name extends string>(folder: string, names: Name[]) =>
  Object.fromEntries(names.map(name => [name, rowOf(name, folder)])) as Record<Name, PrefabRow>;

export const PhoneApp = { ChatApp: rowOf('ChatApp') };
export const ChatAppPnl = {
  Friend: rowOf('ChatFriendPanel', 'Panel/'),
  Dialog: rowOf('ChatDialogPanel', 'Panel/'),
  DialogPush: rowOf('ChatDialogPushPanel', 'Panel/'),
  Image: rowOf('ChatImagePanel', 'Panel/'),
};
/** Holders, each of which picks what stands in it from the list below. */
export const ChatDialogItemPb = rowsOf('Prefab/', [
  'ChatDialogItemMePb',
  'ChatDialogItemOtherPb',
  'ChatDialogItemContentPb',
  'ChatDialogPlayerReplayPb',
]);
export const ChatDialogItemPbs = rowsOf('PrefabSub/', [
  'ChatDialogItemMeWordPbs',
  'ChatDialogItemMeUploadRewardPbs',
  'ChatDialogItemOtherWordPbs',
  'ChatDialogItemOtherImagePbs',
  'ChatDialogItemOtherPlacePbs',
  'ChatDialogItemOtherRewardMoneyPbs',
  'ChatDialogItemOtherRewardItemPbs',
  'ChatDialogPlayerReplayWordPbs',
  'ChatDialogPlayerReplaySelectPbs',
  'ChatDialogPlayerReplayFixRelationshipPbs',
  'ChatDialogPlayerFinishWordPbs',
]);

/** Makes a prefab, and hands over the script on its root. */
export const makePrefab = ({ bundleName, path }: PrefabRow, owner: Node, made: (script: BaseComponent) => void): void =>
  Loader2DUtils.loadPrefabSucCallbackNode(bundleName, path, node => made(node.getComponent(BaseComponent)!), owner);

/** Makes a prefab inside a node; its script gets the arguments before it starts. */
export const placePrefab = (row: PrefabRow, parent: Node, args: unknown[], placed?: (node: Node) => void): void =>
  makePrefab(row, parent, script => {
    script.initialize(...args);
    parent.addChild(script.node);
    placed?.(script.node);
  });

/** The same for a whole page, whose loading is told on the bus. */
export const placePage = (row: PrefabRow, parent: Node, args: unknown[], placed?: (node: Node) => void): void => {
  qel.EventLemb.emit(WEvent.TouchInputBlockLoading, row.name);
  placePrefab(row, parent, args, node => {
    qel.EventLemb.emit(WEvent.TouchInputBlockRemoveLoading, row.name);
    placed?.(node);
  });
};
