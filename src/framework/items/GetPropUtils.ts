/*
 * Opens the view that tells where an item can be had. A request with one id or a list of ids is
 * routed by shape, turned into an info object from the item table, and passed to the popup
 * manager. A request that yields no view name is logged instead of shown.
 */
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { ViewInfo } from '../ui/ViewInfo.ts';
import { Item2DUtils } from './Item2DUtils.ts';

/** Where the player finds an item; what `GetPropView` is opened with. */
export interface GetPropInfo {
  itemId: number;
  desc: string;
  viewName: string;
  skipViewCallback?: () => void;
}
interface OneItem {
  itemIdData: number;
  viewName?: string;
  skipViewCallback?: () => void;
}
interface ItemList {
  itemIdData: number[];
  /**
   * Keyed by item id, not by position in the list.
   */
  viewNameArr?: Record<number, string>;
  skipViewCallback?: () => void;
}

const show = (info?: GetPropInfo): void => {
  if (info?.viewName) qel.PopupLemb.showView(ViewInfo.GetPropView, info);
  else Log.error('GetPropUtils >>>>>>>> 34 没有道具的获取方式：', info);
};

/** Tells the player where a missing item can be had. */
export const GetPropUtils = {
  showGetPropView(options: OneItem | ItemList): void {
    // The casts are needed because testing the property does not narrow the union itself.
    if (Array.isArray(options.itemIdData)) GetPropUtils.showGetPropViewByIdArr(options as ItemList);
    else GetPropUtils.showGetPropViewById(options as OneItem);
  },
  showGetPropViewById: (options: OneItem): void => show(GetPropUtils.getGetPropInfo(options)),
  showGetPropViewByIdArr(options: ItemList): void {
    const info = GetPropUtils.getGetPropInfoByIdArr(options);
    // A failed lookup has already been logged, so calling show here would log it a second time.
    if (info) show(info);
  },
  getGetPropInfo({ itemIdData, viewName, skipViewCallback }: OneItem): GetPropInfo | undefined {
    const row = Item2DUtils.getConfig(itemIdData);
    // An unknown id gives undefined. The caller's view name wins over the table's, and an empty
    // one falls back to the table because of the || operator.
    return row && { itemId: row.id, desc: row.tips, viewName: viewName || row.viewName, skipViewCallback };
  },
  /** The first, from the highest id down, that the table says something about. */
  getGetPropInfoByIdArr({ itemIdData, viewNameArr, skipViewCallback }: ItemList): GetPropInfo | undefined {
    // The sort reorders the caller's own array: [3, 9, 5] is left as [9, 5, 3]. Entries without a
    // row or with an empty description are passed over.
    const info = itemIdData
      .sort((a, b) => b - a)
      .map(id => GetPropUtils.getGetPropInfo({ itemIdData: id, viewName: viewNameArr?.[id], skipViewCallback }))
      .find(found => found?.desc);
    if (!info) Log.error('GetPropUtils >>>>>>>> 57 获取道具信息失败：', itemIdData);
    return info;
  },
};
