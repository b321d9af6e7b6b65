import { type AssetTypes, assets, make, type Node } from '#engine';
import { BaseComponent, keepTrying, Log, qel, WEvent } from '#framework';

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

/**
 * Makes a prefab, at once if it is loaded, and hands over the script on its root. One that fails is asked for again for
 * as long as its owner lives.
 */
export const makePrefab = (row: PrefabRow, owner: Node, made: (script: BaseComponent) => void): void => {
  const path = `${row.bundleName}/${row.path}`;
  const finish = ({ data }: AssetTypes['prefab']) => made(make(data).getComponent(BaseComponent)!);
  keepTrying(again => {
    if (!owner.isValid) return;
    const held = assets.get(path, 'prefab');
    if (held) return finish(held);
    assets.load(path, 'prefab', (error, prefab) => {
      if (!owner.isValid) return;
      if (prefab) return finish(prefab);
      Log.error('ChatApp', error);
      again();
    });
  });
};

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
