/*
 * Turns ids and names into a bundle and a path, and lets `Sprite2DUtils` put that picture on a
 * node. Methods that take an id look up a table row first; those that take a name add the folder
 * themselves. A missing row or name is logged rather than thrown, and `done` isn't called then, so
 * callers must not wait for it.
 */
import type { Node } from '#engine';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';
import { tbl } from '../core/tbl.ts';
import { Sprite2DUtils } from './Sprite2DUtils.ts';

type Done = (node: Node) => void;

/**
 * Both are called without their object from here on, so neither may come to rely on `this`.
 */
const { setNetPicture, setSpriteFrameByBundleInnerRes: setFrame } = Sprite2DUtils;

/** Puts the icons of items, people and features on sprites. */
export class IconMgr extends Singleton {
  loadItemIcon(node: Node, itemId: number, done?: Done): void {
    this.#loadRowIcon(node, itemId, tbl.ItemTable.findById(itemId), 'Texture', 'Icon', done);
  }
  loadThrowCircleItemIcon(node: Node, id: number): void {
    this.#loadRowIcon(node, id, tbl.TCRewardTable.findById(id), 'AllView', 'ThrowCircleRes/Texture/ThrowCircleView');
  }
  /**
   * Shared by the icons that a table row names. A row with the icon 'gem', the bundle 'Texture'
   * and the folder 'Icon' asks for 'Icon/gem' in 'Texture'.
   */
  #loadRowIcon(
    node: Node,
    id: number,
    row: { icon?: string } | undefined,
    bundleName: string,
    folder: string,
    done?: Done,
  ): void {
    // An unknown id leaves the node's present picture alone.
    if (!row) return Log.error(`IconMgr 找不到道具:${id}`);
    if (row.icon) return setFrame(node, bundleName, `${folder}/${row.icon}`, done);
    Log.error(`IconMgr 道具: ${id} 没有Icon`);
    // The row exists but has no picture, so the one from an earlier item must not stay on a reused
    // node.
    Sprite2DUtils.clear(node);
  }
  preloadIcon(itemId: number): void {
    const row = tbl.ItemTable.findById(itemId);
    if (!row) Log.error(`IconMgr 找不到道具:${itemId}`);
    else if (!row.icon) Log.error(`IconMgr 道具: ${itemId} 没有Icon`);
    else this.preloadIconByName(`Icon/${row.icon}`);
  }
  /**
   * Takes the path inside the bundle with its folder, such as 'Icon/gem', whereas `loadIconByName`
   * takes 'gem' and adds the folder.
   */
  preloadIconByName(path: string): void {
    qel.BundleLemb.preloadBundleInnerResByBundleName('Texture', path, 'frame');
  }

  loadIconByName(node: Node, name: string, done?: Done): void {
    if (name) setFrame(node, 'Texture', `Icon/${name}`, done);
    else Log.error('IconMgr loadIconByName name == null');
  }
  loadHeadIconByName(node: Node, name: string, done?: Done): void {
    if (node && name) setFrame(node, 'Texture', `IconHead/${name}`, done);
    else Log.error('IconMgr loadHeadIconByName 找不到头像图标: node, sprName', node, name);
  }
  loadChatRoleHead(node: Node, chatRoleId: number): void {
    const role = tbl.ChatRoleTable.findById(chatRoleId);
    // A role without an icon passes this check and is logged by `loadHeadIconByName` instead.
    if (role) this.loadHeadIconByName(node, role.icon);
    else Log.error(`IconMgr loadChatRoleHead 找不到角色:${chatRoleId}`);
  }
  loadRoleIcon(node: Node, roleId: number): void {
    const role = tbl.RoleTable.findById(roleId);
    if (role) this.loadIconByName(node, role.icon);
    else Log.error('IconMgr loadRoleIcon 找不到角色:', roleId);
  }
  loadAreaBuildIcon(node: Node, name: string): void {
    this.loadIconByName(node, name);
  }

  /** A plot without a picture hides the node. */
  loadStoryPlotIcon(node: Node | null, bundleName?: string | null, path?: string | null, done?: Done): void {
    if (!node) return;
    if (node.isValid && bundleName && path) setFrame(node, bundleName, path, done);
    else node.active = false;
  }
  /**
   * The path comes before the bundle name here, the other way round than in `loadStoryPlotIcon`
   * and `setFrame`.
   */
  loadMiniGameLevelTipsSprite(node: Node, path: string, bundleName: string, done?: Done): void {
    if (node && path && bundleName) setFrame(node, bundleName, path, done);
    else Log.error('IconMgr loadMiniGameLevelSprite 找不到打螺丝提示图: ', bundleName, path);
  }

  loadExchangeHallIcon(node: Node, name: string): void {
    this.#loadFeatureIcon(node, 'ExchangeHallRes/Texture/Icon', name);
  }
  loadLotteryItemIcon(node: Node, name: string, done?: Done): void {
    this.#loadFeatureIcon(node, 'LotteryRes/Texture/LotteryIcon', name, done);
  }
  loadAreaRankIcon(node: Node, name: string): void {
    this.#loadFeatureIcon(node, 'AreaBuildRes/Texture/AreaBuildView', name);
  }
  loadFriendItemIcon(node: Node, name: string, done?: Done): void {
    this.#loadFeatureIcon(node, 'FriendRes/Texture/FriendView', name, done);
  }
  /**
   * Shared by the features whose pictures lie in the bundle 'AllView', each in a folder of its
   * own. Unlike `#loadRowIcon`, an empty name doesn't clear the node.
   */
  #loadFeatureIcon(node: Node, folder: string, name: string, done?: Done): void {
    if (node && name) setFrame(node, 'AllView', `${folder}/${name}`, done);
    else Log.error(`IconMgr 找不到图标: ${folder}/`, name);
  }
  loadAreaRankUserIcon(node: Node, url: string, done?: Done): void {
    // The wrapper makes `done` get the node, as with the other icons, whatever `setNetPicture`
    // passes to its callback.
    if (node && url) setNetPicture(url, node, () => done?.(node));
    else Log.error('IconMgr loadAreaBuildIcon 找不到用户头像: ', url);
  }
}
