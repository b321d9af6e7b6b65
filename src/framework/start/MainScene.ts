import { animate, assets, by, Component, forever, Label, type Node, screen, set, to } from '#engine';
import { BundleLemb } from '../core/BundleLemb.ts';
import type * as framework from '../index.ts';

/** The logo and the registration line of each edition that has them, until its record can be asked. */
const editionMarks: Record<string, string[]> = {
  tt: ['logo_tavik'],
  ks: ['logo_tavik'],
  ks_tavik: ['logo_tavik', 'rz_tavik'],
  ks_lunor: ['logo_lunor', 'rz_lunor'],
  ks_pesk: ['logo_tavik'],
};

/** What the launch needs of its bundle. */
interface Framework
  extends Pick<typeof framework, 'Dask' | 'PlotID' | 'qel' | 'ScenePlotConst' | 'warmHall' | 'warmStart'> {
  homeAt: Parameters<typeof framework.warmStart>[0];
  missingOnPage(): string | undefined;
}

/** The launch picture. It stands alone until the framework's bundle has come, makes the registry and leads on. */
export class MainScene extends Component {
  #isLoaded = false;
  #isShown = false;

  start(): void {
    // what browsers and packages warn of is for developers; the game's own logger goes on
    if (import.meta.env.PROD) console.warn = () => {};
    this.#showEdition();
    BundleLemb.getInstance().loadBundleListOneByOne(['FrameWorkMain', 'StoryScene'], 0, () => {
      this.#isLoaded = true;
      this.#framework.warmStart(this.#framework.homeAt);
      this.checkIntoLoadingScene();
    });
    this.playerAnimation();
    this.adapt();
  }

  get #framework(): Framework {
    return assets.bundle('FrameWorkMain')!.exports as unknown as Framework;
  }

  #showEdition(): void {
    for (const name of editionMarks[import.meta.env.MODE] ?? []) {
      const mark = this.node.find(name)!;
      mark.active = true;
      const line = mark.getComponent(Label);
      if (line) line.text = import.meta.env.VITE_REGISTRATION ?? '';
    }
  }

  playerAnimation(): void {
    const spinner = this.node.find('sprLoad')!;
    spinner.active = false;
    this.fadeIn(this.node.find('sprBg')!, 2, () => {
      this.showSprLoad(spinner);
      this.#isShown = true;
      this.checkIntoLoadingScene();
    });
  }
  fadeIn(node: Node, seconds: number, done: () => void): void {
    animate(node, set({ opacity: 100 }), to(seconds, { opacity: 255 }), done);
  }
  showSprLoad(spinner: Node): void {
    spinner.active = true;
    animate(spinner, forever(by(1, { angle: -270 })));
  }

  adapt(): void {
    const main = this.node.find('nodeMain')!;
    main.scale = Math.min(screen.height / main.height, screen.width / 750);
  }

  /** The later of picture and bundles goes on. */
  checkIntoLoadingScene(): void {
    if (!this.#isLoaded || !this.#isShown) return;
    const { Dask, missingOnPage, PlotID, qel } = this.#framework;
    const missing = missingOnPage();
    if (missing) return this.#refuse(missing);
    Dask.getInstance();
    qel.RecorderLemb.dotRecordLoadingTimeStart();
    qel.LoadingMgr.loadConfig();
    this.initSprLogo();
    this.initNodeRuanZhu();
    qel.RecorderLemb.dotNewerLoadingGuide(1);
    this.loadRemoteConfig(() => {
      qel.RecorderLemb.dotNewerLoadingGuide(11);
      if (qel.StoryPlotDataMgr.isFinishPlot(PlotID.P1)) this.gotoHall();
      else this.loadStoryPlot();
    });
  }

  /** For whoever builds the edition's page. */
  #refuse(missing: string): void {
    this.node.find('sprLoad')!.active = false;
    this.node.find('labHint')!.getComponent(Label)!.text = `这个页面缺少 ${missing}\n进不了小镇`;
  }

  /** The edition's own logo, and the line of its registration. */
  initSprLogo(): void {
    const { logoName } = this.#framework.qel.Platform.getSdkConfig();
    for (const logo of this.node.find('nodeLogo')?.children ?? []) logo.active = logo.name === logoName;
  }
  initNodeRuanZhu(): void {
    const { showRuanZhu = false, ruanZhu = '' } = this.#framework.qel.Platform.getSdkConfig();
    const block = this.node.find('nodeRuanzhu');
    if (!block) return;
    block.active = showRuanZhu;
    block.find('labRuanZhu')!.getComponent(Label)!.text = ruanZhu;
  }

  loadRemoteConfig(done: () => void): void {
    const { RecorderLemb, RemoteMgr } = this.#framework.qel;
    RecorderLemb.dotLoadingAny('LVDotRemoteConfig', 1);
    RemoteMgr.waitLoadRemoteConfigFinish(() => {
      RecorderLemb.dotLoadingAny('LVDotRemoteConfig', 2);
      RecorderLemb.dotRecordLoadingTimeEnd();
      done();
    });
  }

  gotoHall(): void {
    const { LoadingMgr, RecorderLemb, SceneMgr } = this.#framework.qel;
    const dot = (step: number) => RecorderLemb.dotLoadingAny('LVDotOld', step);
    // on its way while the host keeps the player waiting
    LoadingMgr.loadFirstHomePrefab(() => {});
    LoadingMgr.requireListenerSdkFinish(() => {
      dot(1);
      LoadingMgr.loadResourceToHall(() => {
        dot(2);
        SceneMgr.loadHallScene(() => {
          dot(3);
          RecorderLemb.dotRecordLoadingTimeEnd();
        });
      }, false);
    });
  }

  /** A new player does not wait for the gate. */
  loadStoryPlot(): void {
    const { qel, ScenePlotConst, warmHall } = this.#framework;
    const dot = (step: number) => qel.RecorderLemb.dotLoadingAny('LVDotNew', step);
    dot(1);
    qel.RecorderLemb.dotNewerLoadingGuide(12);
    qel.SceneMgr.loadStoryPlotScene(ScenePlotConst.StoryPlot1, () => {
      qel.RecorderLemb.dotNewerLoadingGuide(13);
      dot(2);
      assets.afterLoads(warmHall);
    });
    // they end with this scene, and so tell how long the prologue took to come
    for (const seconds of [2, 4, 6, 8, 10]) this.scheduleOnce(() => dot(10 + seconds), seconds);
  }
}
