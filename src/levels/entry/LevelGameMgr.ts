/*
 * Takes the player from the hall into a level and back. An entry first registers with
 * qel.LevelResultMgr what a win, a loss and the way back lead to, then has qel.MiniGameMgr open
 * the level as a scene or as a view. #row remembers the level last entered, while #play is a new
 * object with each enterGame, so that late callbacks can tell by identity whether their play is
 * still on. Closing drops the win and loss actions and loads the hall, but leaves the way back
 * registered, since it has still to be gone.
 */
import { clock } from '#engine';
import { canvasOf, EventSingleton, Log, qel, type UIData, ViewDisplaySttgRightNow, ViewInfo, WEvent } from '#framework';
import { type Placement, watchVideo } from '#host';
import { type LevelRow, MiniPanleConfig, topBars } from './MiniGameConfig.ts';
import { MiniGameConst, type TopBarArgs } from './MiniGameConst.ts';

declare global {
  interface GameEvents {
    /** The merge game has no panels: it goes on with its next stage, or with the same anew. */
    ContinueComposeNumberGame: [];
    ContinueComposeNumberReplayGame: [];
  }
}

const { MiniGameWinPnl, MiniGameFailPnl, MiniGameTipsPnl, MiniGameTimeOutPnl, MiniGameRevivePnl } = MiniPanleConfig;
const isInLevel = () => !!canvasOf()?.getComponent('Level');

/** The road from the hall into a level, and back. */
export class LevelGameMgr extends EventSingleton {
  /** It outlives the level. */
  #row: LevelRow | null = null;
  /**
   * Counted from 1. Entering a level doesn't touch it; requireReplayGameReload puts it back to 1.
   */
  #subLevel = 1;
  #hasResult = false;
  /** Another with each entry and each replay, and none once the player is on his way home. */
  #play: { row: LevelRow } | null = null;

  onMade(): void {
    // The check matters: cancelEntry also forgets the way back, which must outlast the scene load
    // that brings the player home.
    const cancel = () => void (qel.MiniGameMgr.isOpening && this.cancelEntry());
    this.eventOn('SceneLoad', cancel);
    this.eventOn(WEvent.ClearUserData, cancel);
    this.eventOn(WEvent.ShowViewBegin, row => {
      // Inside a level, opening a view leaves a running load alone; in the hall, going to another
      // place or screen means that the player has changed his mind.
      if (!isInLevel() && qel.PopupLemb.isPlaceOrScreen(row)) cancel();
    });
  }

  requireEnterLevelScence(row: LevelRow): void {
    this.#enter(row, () => this.closeLevelWithGoOutsideAndOpenTargetView(ViewInfo.OfficeView, { levelName: row.name }));
  }
  requireEnterVeRuvAr(row: LevelRow): void {
    this.#enter(row, () => this.closeLevelWithGoRichAndOpenTargetView());
  }
  /**
   * Its win and loss only emit events, so #showResult is not reached and #hasResult stays false
   * for this game.
   */
  requireEnterComposeNumber(row: LevelRow): void {
    this.#enter(
      row,
      () => this.closeLevelWithGoRichAndOpenTargetView(),
      () => qel.EventLemb.emit('ContinueComposeNumberGame'),
      () => qel.EventLemb.emit('ContinueComposeNumberReplayGame'),
    );
  }
  #enter(
    row: LevelRow,
    back: () => void,
    win = () => this.#showResult(MiniGameWinPnl),
    lose = () => this.#showResult(MiniGameFailPnl),
  ): void {
    // Has to come before the registrations, or a second request during a load would replace the
    // actions of the level that is already on its way.
    if (qel.MiniGameMgr.isOpeningAndWarn()) return;
    qel.LevelResultMgr.registerWin(win);
    qel.LevelResultMgr.registerLose(lose);
    qel.LevelResultMgr.registerCloseGameAfterCallback(back);
    this.clearGameData();
    this.enterGame(row);
  }
  enterGame(row: LevelRow): void {
    this.#row = row;
    this.#play = { row };
    qel.LevelTipsMgr.setTmpTipsImageUrl(null);
    if (row.isScene) qel.MiniGameMgr.OpenGameWithScene(row, () => this.#turnBack(row));
    else qel.MiniGameMgr.OpenGame(row);
  }
  /**
   * A replay can fail while the old level is still on screen, and then the hall must be loaded;
   * from the hall it is enough to forget the entry.
   */
  #turnBack({ name }: LevelRow): void {
    Log.error('LevelGameMgr has no scene for', name);
    if (isInLevel()) this.requireCloseGame();
    else this.cancelEntry();
  }
  /** The player stays in the hall after all. */
  cancelEntry(): void {
    qel.MiniGameMgr.stopOpening();
    qel.LevelResultMgr.reuqireClearAllCallback();
    qel.LevelResultMgr.registerCloseGameAfterCallback(null);
  }

  showTopBar(args: TopBarArgs | null = null): void {
    const key = this.#row?.TopBar;
    if (!key) return Log.error('LevelGameMgr 未配置topbar ,', this.getLevelName());
    const bar = MiniPanleConfig[key];
    if (!bar) return Log.error('LevelGameMgr topBarPnlConfig == null,config =  ', JSON.stringify(this.#row));
    // Lets the next result through; nothing else in this class sets it back to false.
    this.#hasResult = false;
    qel.MiniGameMgr.OpenPanle(bar, args, { sttg: new ViewDisplaySttgRightNow() });
  }

  /** A play has one result, whatever the level still reports. */
  get hasResult(): boolean {
    return this.#hasResult;
  }
  /** For this play: its reward is of no use after the result, nor to another one. */
  watchVideo(video: Placement, reward: () => void): void {
    // Taken before the video starts. If the player replays the same level meanwhile, #play is
    // another object although the row is the same, and the reward is dropped.
    const play = this.#play;
    watchVideo(video, () => {
      if (play === this.#play && !this.#hasResult) reward();
    });
  }
  #showResult(panel: UIData): void {
    // The first result wins: a loss reported after a win opens no second panel.
    if (this.#hasResult) return;
    this.#hasResult = true;
    for (const other of [MiniGameTipsPnl, MiniGameTimeOutPnl, MiniGameRevivePnl]) qel.MiniGameMgr.closePnl(other);
    qel.MiniGameMgr.OpenPanle(panel);
  }

  /**
   * Goes past #enter, so the registered actions and the scratch values stay. Once #play is null it
   * does nothing.
   */
  requireReplayGame(): void {
    if (this.#play) this.enterGame(this.#play.row);
  }
  /** For a level that is a view. */
  requireReplayGameReload(): void {
    Log.warn('LevelGameMgr 请求重玩');
    this.#subLevel = 1;
    // Emitted while the bar, the scratch values and the view are still there for listeners to use.
    qel.EventLemb.emit(MiniGameConst.Event.GameReplayBefore);
    this.requireClearReplayResource();
    // #play is looked at again after the wait, because requireCloseGame may have run in between;
    // then nothing is opened.
    clock.after(100, () => this.#play && qel.MiniGameMgr.OpenGame(this.#play.row));
  }
  requireClearReplayResource(): void {
    this.closeLevelTopBar();
    this.clearGameData();
    this.clearGameResource();
  }
  closeLevelTopBar(): void {
    for (const key of topBars) qel.MiniGameMgr.closePnl(MiniPanleConfig[key]);
  }
  clearGameData(): void {
    qel.LevelTmpDataMgr.clear();
  }
  clearGameResource(): void {
    if (this.#row) qel.MiniGameMgr.closeGame(this.#row);
  }

  requireCloseGame(): void {
    // Comes first, so that pending video rewards and a delayed replay find their play gone.
    this.#play = null;
    qel.MiniGameMgr.stopOpening();
    this.closeLevelTopBar();
    this.clearGameData();
    qel.LevelResultMgr.reuqireClearAllCallback();
    qel.LevelTipsMgr.clearMarkMyTipsImageHadUseAd();
    qel.EventLemb.emit(MiniGameConst.Event.GameCloseBefore);
    qel.SceneMgr.loadHallScene();
  }
  closeLevelWithGoOutsideAndOpenTargetView(view?: UIData | null, args?: unknown): void {
    qel.HallViewMgr.requireGoOutside();
    land(view, args);
  }
  closeLevelWithGoRichAndOpenTargetView(view?: UIData | null, args?: unknown): void {
    qel.HallViewMgr.requireGoRich();
    land(view, args);
  }

  getLevelName(): string {
    return this.#row?.name ?? '';
  }
  getLevelStateInfo() {
    return qel.LevelStateMgr.getStateInfo(this.getLevelName());
  }
  setSubLevel(subLevel: number): void {
    this.#subLevel = subLevel;
  }
  getSubLevel(): number {
    return this.#subLevel;
  }
  /** Never: the town's day goes on while a level is played. */
  isInnerLevel(): boolean {
    return false;
  }
}

/**
 * Sets the hall's buttons for a player who is away from home, skipping a button that isn't found,
 * and opens the target view if there is one.
 */
const land = (view?: UIData | null, args?: unknown): void => {
  for (const [name, active] of Object.entries({ btnBackHome: true, btnGoout: false })) {
    const button = qel.PopupLemb.getViewBtnNode(ViewInfo.HallTopUIView, name);
    if (button) button.active = active;
  }
  if (view) qel.PopupLemb.showView(view, args);
};
