import { type AssetTypes, assets, clock, type Done, guarded, loop, make, type Node, report } from '#engine';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';
import { WEvent } from '../core/WEvent.ts';
import { nodeMap } from '../nodes/NodeUtils.ts';
import { BasePopup, PopupInfo } from './BasePopup.ts';
import { canvasOf } from './canvas.ts';
import { keepTrying } from './keepTrying.ts';
import { buildLayers, isBetween, type LayerName, SceneLayerInfoList, SceneLayerMap } from './SceneLayers.ts';
import { TipsUtils } from './TipsUtils.ts';
import { ViewDisplaySttgBackOut, type ViewDisplaySttgRightNow } from './ViewDisplaySttg.ts';
import { type ArgsOf, type UIData, ViewInfo, ViewzIndex, zIndexOf } from './ViewInfo.ts';

export interface ShowOptions {
  sttg?: ViewDisplaySttgRightNow;
  /** Called when all its files have come, right before it is placed. */
  readyCb?: () => void;
  /** Called once the view's node exists. */
  loadFinishCb?: () => void;
  /** Instead of the row's own. */
  isNeeded?: boolean;
}

/** A screen that needs arguments can't be opened without them. */
export type Opening<Row extends UIData> =
  undefined extends ArgsOf<Row>
    ? [args?: ArgsOf<Row> | null, extData?: ShowOptions]
    : [args: ArgsOf<Row>, extData?: ShowOptions];

type Prefab = AssetTypes['prefab'];

/** Milliseconds that a player waits for a screen and can do nothing else. */
const longestBlock = 20_000;

/** They may stand open while the hall's queue goes on. */
const ignored: UIData[] = [ViewInfo.MainTaskView, ViewInfo.UIDView, ViewInfo.TipsBlueView];

/** Opens and closes the screens: one instance of a name at a time, each step announced on the bus. */
export class PopupLemb extends Singleton {
  /** Rows from the moment their show was accepted until their close begins or their load is given up. */
  #showing = new Map<string, UIData>();
  #nodes = new Map<string, Node>();
  #layers = new Map<LayerName, Node>();

  onMade(): void {
    this.reloadLayer();
  }

  show<Row extends UIData>(row: Row | null | undefined, ...[args, extData]: Opening<Row>): void {
    if (!row) return Log.error('PopupLemb uiData == null');
    const { name, path } = row;
    if (this.isViewShowing(row)) return Log.warn('界面已经显示:', name);
    this.#showing.set(name, row);
    const sttg = extData?.sttg ?? row.sttg ?? new ViewDisplaySttgBackOut();
    qel.SBMgr.addBlock(path);
    try {
      this.#load(row, extData?.isNeeded ?? row.isNeeded, prefab => {
        extData?.readyCb?.();
        this.#place(make(prefab.data), row, args, sttg, extData);
      });
    } catch (error) {
      Log.error('PopupLemb 捕获到异常 ', error);
      TipsUtils.showTips('程序错误');
      qel.SBMgr.removeBlock(path);
    }
  }
  showView<Row extends UIData>(row: Row, ...opening: Opening<Row>): void {
    this.show(row, ...opening);
  }
  showAtOnce<Row extends UIData>(row: Row, ...[args]: Opening<Row>): void {
    Log.warn('PopupLemb 弃用接口,看到就改了吧,全部使用show');
    this.show<UIData>(row, args);
  }
  /** For a screen that the game may not have. */
  showByName(name: string, args?: unknown): void {
    this.show<UIData>((ViewInfo as Record<string, UIData>)[name], args);
  }

  /** Input stays blocked until the view is there, or the player is told that it doesn't come. */
  #load(row: UIData, isNeeded: boolean | undefined, done: (prefab: Prefab) => void): void {
    const { scene } = loop;
    // a data reset may come between
    const { SBMgr } = qel;
    const unblock = () => {
      callOff();
      SBMgr.removeBlock(row.path);
    };
    // nothing has failed, its files only come slowly
    const callOff = clock.after(longestBlock, () => {
      tell();
      unblock();
    });
    /** The player may ask again, and what waits for its end goes on. */
    const giveUp = () => {
      this.#showing.delete(row.name);
      qel.PopupQueueLemb.next(row);
    };
    const tell = keepTrying(
      again =>
        this.#loadPrefab(row, (error, prefab) => {
          // the request goes with its scene
          const isWanted = scene?.isValid;
          if (!error || !isWanted) unblock();
          if (!isWanted) return;
          if (prefab) return done(prefab);
          if (error) {
            Log.error('PopupLemb uiData = ', JSON.stringify(row));
            Log.error('PopupLemb error = ', error);
            return again();
          }
          Log.error(`PopupLemb There is no prefab "${row.bundleName}/${row.path}"`);
          giveUp();
        }),
      () => {
        unblock();
        if (isNeeded) return;
        Log.error('PopupLemb showUIReal tryTime <= 0,不在尝试 uiData.name = ', row.name);
        giveUp();
        return false;
      },
    );
  }
  /** With its bundles. Without an error and a prefab when the game doesn't have it: then no other try would bring it. */
  #loadPrefab(row: UIData, done: Done<Prefab>): void {
    const { bundleName, path, relyBundleList = [] } = row;
    const missing = [...relyBundleList, bundleName].find(name => !assets.bundle(name));
    const bundle = assets.bundle(bundleName);
    if (missing) assets.loadBundle(missing, error => (error ? done(error, null) : this.#loadPrefab(row, done)));
    else if (bundle?.has(path, 'prefab')) qel.BundleLemb.loadBundleInnerRes(bundle, path, 'prefab', done);
    else done(null, null);
  }

  #place(root: Node, row: UIData, args: unknown, sttg: ViewDisplaySttgRightNow, extData?: ShowOptions): void {
    const { name, parentName } = row;
    root.name = name;
    root.addComponent(PopupInfo, { uiData: row, args });
    sttg.initShowPos(root);
    const layer = parentName && this.getParentLayer(parentName);
    if (parentName && !layer) Log.warn('PopupLemb 找不到父节点,可能场景更换了', parentName, ',使用zIndex');
    if (!layer) root.zIndex = row.zIndex ?? ViewzIndex.MidPlate;
    (layer || canvasOf())?.addChild(root);
    qel.EventLemb.emit(WEvent.ShowViewBegin, row);
    sttg.showViewSttg(root, () => {
      if (!root.getComponent(BasePopup)) Log.error('PopupLemb viewCom == null,name = ', name, ',找不到组件BaseView');
      callHook(root, 'onDisplay');
      callHook(root, 'onShow');
      qel.EventLemb.emit(WEvent.ShowViewFinish, row);
      if (row.isFullMidWindow) this.#setHallVisible(false);
    });
    this.#nodes.set(name, root);
    Log.log('PopupLemb 显示界面 ', name);
    qel.EventLemb.emit(WEvent.ShowView, row);
    extData?.loadFinishCb?.();
  }

  closeView(row: UIData, sttg = row.sttg ?? new ViewDisplaySttgBackOut()): void {
    const { name } = row;
    if (!this.isViewShowing(row)) return Log.warn('PopupLemb 界面没有显示中,无法关闭界面', name);
    const node = this.#nodes.get(name);
    if (!node) return Log.warn('PopupLemb node == null');
    qel.EventLemb.emit(WEvent.TouchInputBlockSec, sttg.getCloseTime(), `关闭界面:${name}`);
    this.#showing.delete(name);
    this.#nodes.delete(name);
    // what is closing takes no more taps, so nothing is paid or bought twice
    node.isTouchable = false;
    qel.EventLemb.emit(WEvent.HideViewBegin, row);
    callHook(node, 'onHide');
    sttg.closeViewSttg(node, () => {
      qel.EventLemb.emit(WEvent.HideViewFinish, row);
      callHook(node, 'finalize');
      node.destroy();
      qel.EventLemb.emit(WEvent.CloseViewBefore, row);
      qel.EventLemb.emit(WEvent.CloseView, row);
      qel.EventLemb.emit(WEvent.CloseViewLazy, row);
    });
    if (row.isFullMidWindow) this.#setHallVisible(true);
  }

  /** The key F3 asks for it; no view goes that way. */
  hideCurrent(): void {}

  #setHallVisible(active: boolean): void {
    for (const name of this.getLayerNameListByRange('Bottom', 'BottomEnd')) this.#layers.get(name)!.active = active;
  }

  /** From the moment a show was accepted until the close begins; a view that still loads counts. */
  isViewShowing(row: UIData): UIData | undefined {
    return this.#showing.get(row.name);
  }
  getViewNameList(): string[] {
    return [...this.#showing.keys()];
  }

  preloadView(row: UIData, callback?: () => void): void {
    this.loadAllRely(row, false, () => this.#loadPrefab(row, () => callback?.()));
  }

  loadAllRely(row: Pick<UIData, 'path' | 'relyBundleList'>, showBlock: boolean, callback: () => void): void {
    const reason = `${row.path}-relyBundle`;
    if (!row.relyBundleList?.length) return callback();
    if (showBlock) qel.SBMgr.addBlock(reason);
    qel.BundleLemb.loadBundleListOneByOne(row.relyBundleList, 0, () => {
      if (showBlock) qel.SBMgr.removeBlock(reason);
      callback();
    });
  }

  getViewNode(row: UIData): Node | null {
    const { name, parentName } = row;
    const layer = (parentName && this.getParentLayer(parentName)) || canvasOf();
    // one that is just being placed is found by its name; by then an earlier one may still be closing
    if (this.isViewShowing(row)) return this.#nodes.get(name) ?? layer?.find(name) ?? null;
    Log.log(`没有找到 ${name} 界面`);
    return null;
  }
  getViewComp(row: UIData): BasePopup | null {
    const view = this.getViewNode(row);
    const comp = view?.getComponent(row.name) ?? null;
    if (view && !comp) Log.log(`没有找到 ${row.name} 界面脚本`);
    return comp as BasePopup | null;
  }
  /** A node inside a shown view; the guide finds the buttons that it points at this way. */
  getViewBtnNode(row: UIData, nodeName = ''): Node | null {
    return (
      (this.getViewComp(row)?.dd as Record<string, Node> | undefined)?.[nodeName] ??
      this.getViewBtnNodeByViewNode(row, nodeName)
    );
  }
  getViewBtnNodeByViewNode(row: UIData, nodeName = ''): Node | null {
    const view = this.getViewNode(row);
    const node = view && nodeMap<string>(view)[nodeName];
    if (!node) Log.log(`没有找到 ${row.name} 界面下的节点 ${nodeName}`);
    return node ?? null;
  }
  /** Wherever under the canvas it lies, and whoever put it there. */
  getViewNodeWithOtherTypeUIData(row: { name?: string }, nodeName: string): Node | null {
    return (row.name && canvasOf()?.find(row.name)?.find(nodeName)) || null;
  }

  getParentLayer(name: LayerName): Node | null {
    const layer = this.#layers.get(name);
    // a scene that another way than ours replaced took its layers along
    return layer?.isValid ? layer : null;
  }
  getLayerNameListByRange(from: LayerName, to: LayerName): LayerName[] {
    return SceneLayerInfoList.filter(layer => isBetween(layer.zIndex, from, to)).map(layer => layer.name);
  }
  getLayerZIndex(name: LayerName): number {
    return SceneLayerMap[name].zIndex;
  }
  isLayerZIndexBelongTo(layer: LayerName, low: LayerName, high: LayerName): boolean {
    return isBetween(this.getLayerZIndex(layer), low, high);
  }
  /** What a player turns to, unlike a notice. */
  isPlaceOrScreen({ parentName }: UIData): boolean {
    return !!parentName && this.isLayerZIndexBelongTo(parentName, 'Bottom', 'Guide');
  }

  /** Looks at the layers themselves: sees what is closing, not what still loads. */
  isHadLevel2View(): boolean {
    const names = [...this.getLayerNameListByRange('Mid00', 'MidMiniGameEnd'), 'TopSpecial' as const];
    return names.some(name => this.#layers.get(name)?.children.some(child => child.isValid));
  }
  /** Looks at the accepted requests: sees what still loads, not what is closing. */
  isHadLevel2ViewIgnoreSomeView(): boolean {
    return !!this.getWhoIsTheLevel2ViewIgnoreSomeView();
  }
  getWhoIsTheLevel2ViewIgnoreSomeView(ignore = ignored): UIData | null {
    const rows = [...this.#showing.values()];
    return rows.find(row => isBetween(zIndexOf(row), 'Mid00', 'Guide') && !ignore.includes(row)) ?? null;
  }

  /** After a scene change: the old views went with their scene, without closing events. */
  clearUIData(): void {
    this.#showing.clear();
    this.#nodes.clear();
  }
  reloadLayer(): void {
    const canvas = canvasOf();
    if (canvas) this.#layers = buildLayers(canvas);
    else report.error('There is no canvas for the layers');
  }
}

/** A view whose hook fails can still be closed. */
const callHook = (root: Node, name: 'onDisplay' | 'onShow' | 'onHide' | 'finalize'): void => {
  const view = root.getComponent(BasePopup);
  if (view) guarded(`${view.constructor.name}.${name}`, () => view[name]());
};
