/*
 * Listens for the step to the next main task and starts the loads listed under that task's id. The
 * table holds functions instead of started loads, so nothing is fetched, and no manager on `qel`
 * is touched, until the event comes. Nothing here waits for the loads to end.
 */
import { EventSingleton } from '../core/EventSingleton.ts';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { ViewInfo, type ViewKey } from '../ui/ViewInfo.ts';

const view = (name: ViewKey) => () => qel.PopupLemb.preloadView(ViewInfo[name]);
type Room = keyof typeof qel.HomeMgr.homes;
const home = (name: Room) => () => qel.HomeMgr.preloadHomePrefab(qel.HomeMgr.homes[name]);
const furnishing = (name: Room) => () => qel.HomeMgr.preloadHomeRely(qel.HomeMgr.homes[name]);
/**
 * The chat prefabs share one bundle, so the path is enough and the table can `map` over paths.
 */
const chat = (path: string) => () => qel.BundleLemb.preloadBundleInnerResByBundleName('ChatApp', path, 'prefab');

/** What each main task is about to open, by its id. */
const preloads: Record<number, [what: string, ...loads: (() => void)[]]> = {
  2: ['商店界面', view('StoreView'), () => qel.StoreMgr.preloadIcon()],
  3: ['手机', view('PhoneView'), ...['ChatApp', 'Panel/ChatFriendPanel', 'Panel/ChatDialogPanel'].map(chat)],
  4: ['地摊', view('StreetStallView')],
  6: ['反垃圾', view('RubbishView')],
  8: ['小卖部,包扎', view('StoreView'), home('Home2')],
  11: ['山脉', view('HuntingView')],
  13: ['承包', view('BuyCompanyView')],
  20: ['装修', home('Home3'), home('Home4'), furnishing('Home3'), furnishing('Home4'), furnishing('Home5')],
  25: ['修脚', () => qel.SceneMgr.preloadScene('StoryScene', 'LegWashingScene')],
  31: ['丢失宝宝', home('Home41')],
};

/** Loads ahead what the next main task introduces, so that it opens without a wait. */
export class PreloadLemb extends EventSingleton {
  onMade(): void {
    this.eventOn('MainTaskNextTask', () => {
      // A missing task id becomes 0, which has no row; the empty list then gives no log line and
      // no loads.
      const [what, ...loads] = preloads[qel.MainTaskMgr.getCurrMainTaskId() ?? 0] ?? [];
      if (what) Log.log('PreloadConst 预加载', what);
      for (const load of loads) load();
    });
  }
}
