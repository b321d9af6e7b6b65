import { assets, scenes } from '#engine';
import { AudioManager } from '../audio/AudioManager.ts';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';
import { keepTrying } from '../ui/keepTrying.ts';
import { Toast } from '../ui/Toast.ts';
import { SceneEvent, ScenePlotConst, type ScenePlotRow } from './SceneConst.ts';

/** Every change of scene goes this way, so that the screens of the old one are forgotten and the new one has layers. */
export class SceneMgr extends Singleton {
  #asked = 0;

  loadHallScene(done?: () => void): void {
    this.loadSceneWithBundle('LoadingScene', 'Main2Scene', done);
  }
  loadLegWashingScene(done?: () => void): void {
    this.loadSceneWithBundle('StoryScene', 'LegWashingScene', done);
  }
  loadStoryPlotScene(row: ScenePlotRow, done?: () => void): void {
    if (!row) return Log.error('SceneMgr >>>>>>>> 加载剧情场景失败，参数有误');
    qel.BundleLemb.loadBundleListOneByOne(row.relyBundleList, 0, () =>
      this.loadSceneWithBundle(row.bundle, row.name, done),
    );
  }

  loadSceneWithBundle(bundle: string, scene: string, done?: () => void): void {
    qel.BundleLemb.loadBundle(bundle, () => this.loadScene(scene, done));
  }

  preloadScene(bundle: string, scene: string, done?: () => void): void {
    qel.BundleLemb.loadBundle(bundle, () => scenes.preload(scene, () => done?.()));
  }

  /** A scene whose files don't come is asked for again, until another is asked for. */
  loadScene(scene: string, done?: () => void): void {
    const asked = ++this.#asked;
    const load = (tries = 0): void =>
      scenes.preload(scene, error => {
        if (asked !== this.#asked) return;
        if (!error) scenes.load(scene, () => this.#begin(done));
        else if (scenes.has(scene)) keepTrying(tries, load);
      });
    load();
  }
  #begin(done?: () => void): void {
    AudioManager.Instance.holdMusic(scenes.current in ScenePlotConst);
    qel.PopupQueueLemb.clearUIData();
    qel.PopupLemb.clearUIData();
    qel.PopupLemb.reloadLayer();
    this.tryShowFeedBackBtnView();
    assets.afterLoads(Toast.prepare);
    qel.EventLemb.emit(SceneEvent.SceneLoad);
    done?.();
  }

  tryShowFeedBackBtnView(): void {
    if (qel.FeedBackLemb.isFeedBackVisible()) qel.FeedBackLemb.showFlyBtn();
  }
}
