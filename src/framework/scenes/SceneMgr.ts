import { assets, keepLastPicture, scenes } from '#engine';
import { AudioManager } from '../audio/AudioManager.ts';
import { EventSingleton } from '../core/EventSingleton.ts';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import { keepTrying } from '../ui/keepTrying.ts';
import { Toast } from '../ui/Toast.ts';
import { SceneEvent, ScenePlotConst, type ScenePlotRow } from './SceneConst.ts';

const hall = 'Main2Scene';
type Leave = (go: () => void) => void;

/** Every change of scene goes this way, so that the screens of the old one are forgotten and the new one has layers. */
export class SceneMgr extends EventSingleton {
  #asked = 0;
  /** The latest request that the player may turn away from. */
  #leisurely = 0;

  onMade(): void {
    // who turns to something else in the hall while he waits stays there
    this.eventOn(WEvent.ShowViewBegin, row => {
      if (this.#leisurely === this.#asked && scenes.current === hall && qel.PopupLemb.isPlaceOrScreen(row))
        this.#asked++;
    });
  }

  loadHallScene(done?: () => void): void {
    this.loadSceneWithBundle('LoadingScene', hall, done);
  }
  /** `leave` says goodbye to the hall, once the scene can begin. */
  loadLegWashingScene(done?: () => void, leave?: Leave): void {
    const asked = (this.#leisurely = ++this.#asked);
    qel.BundleLemb.loadBundle('StoryScene', () => this.#load('LegWashingScene', asked, done, leave));
  }
  loadStoryPlotScene(row: ScenePlotRow, done?: () => void): void {
    if (!row) return Log.error('SceneMgr >>>>>>>> 加载剧情场景失败，参数有误');
    const asked = (this.#leisurely = ++this.#asked);
    qel.BundleLemb.loadBundleListOneByOne([...(row.relyBundleList ?? []), row.bundle], 0, () =>
      this.#load(row.name, asked, done),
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
    this.#load(scene, ++this.#asked, done);
  }
  #load(scene: string, asked: number, done?: () => void, leave: Leave = go => go()): void {
    keepTrying(again => {
      if (asked !== this.#asked) return;
      scenes.preload(scene, error => {
        if (asked !== this.#asked) return;
        if (!error)
          leave(() => {
            keepLastPicture();
            scenes.load(scene, () => this.#begin(done));
          });
        else if (scenes.has(scene)) again();
      });
    });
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
