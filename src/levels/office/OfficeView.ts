/*
 * Shows the cases in pages of four, with picture, tick, lock and name, and either enters a case or
 * offers to unlock it. onStart picks the page of the level it was given and calls #fill, which
 * cuts the list into pages and has #showCard set up the slots. The unlock events call #fill again,
 * and #page carries the current page across such a refill. The same view serves in the hall and
 * over a level scene, and its two buttons act accordingly.
 */
import type { OfficeRow } from '#data';
import type { Node } from '#engine';
import {
  Adapt2DUtils,
  BasePopupView,
  ComPageViewQueue,
  LabelUtils,
  nodeMap,
  qel,
  ScenePlotConst,
  Sprite2DUtils,
  StdBool,
} from '#framework';
import { loadLevelBundles, sceneOf, thumbnailOf } from '../entry/levelFiles.ts';
import { MiniGameConfig } from '../entry/MiniGameConfig.ts';
import { OfficeConst } from '../entry/OfficeMgr.ts';

const perPage = 4;

/** The town's cases on a board, four to a page. */
export class OfficeView extends BasePopupView<{ levelName?: string } | undefined> {
  declare dd: Nodes<'OfficeView'>;
  #page = 0;

  onStart(): void {
    this.autoSearchNode();
    const { btnClose, btnTheme, nodeTop } = this.dd;
    Adapt2DUtils.adaptSpecialNodeUseMaxScaleToFullToScreen(nodeTop);
    this.onClick(btnClose, () => {
      // A case that was tapped may still be loading; without the cancelling, the player would be
      // taken into it after leaving.
      if (qel.MiniGameMgr.isOpening) qel.LevelGameMgr.cancelEntry();
      if (isOverPrologue()) backToPrologue();
      else this.closeSelf();
    });
    this.onClick(btnTheme, () => {
      const leadsHere = qel.RemoteMgr.getValueBy3Key('CommonConfig', 'StroyPlotToOffice', 'isOpen') === StdBool.True;
      if (leadsHere && isOverPrologue()) backToPrologue();
    });
    this.eventOn(OfficeConst.Event.ChangUnLockLevelState, this.#fill);
    this.eventOn(OfficeConst.Event.UnLockLevelWithLimitedTime, this.#fill);
    // The row index becomes a page, so index 5 gives page 1, counted from 0; a negative index
    // falls back to the first page.
    this.#page = Math.floor(Math.max(0, qel.OfficeMgr.getVOByLevelNameWithIndex(this.args?.levelName)) / perPage);
    this.#fill();
  }

  #fill(): void {
    const { pageView, btnLeft, btnRight, labPageIndex } = this.dd;
    const rows = qel.OfficeMgr.getOfficeVOList();
    const pages = Array.from({ length: Math.ceil(rows.length / perPage) }, (_, i) =>
      rows.slice(i * perPage, (i + 1) * perPage),
    );
    pageView.getComponent(ComPageViewQueue)!.initialize(
      pages,
      (page, its) => {
        // Goes through all four slots even on a short page: nine rows make pages of 4, 4 and 1,
        // and the last one passes undefined for three slots to hide them.
        for (let slot = 0; slot < perPage; slot++) this.#showCard(page, slot, its[slot]);
      },
      index => {
        this.#page = index;
        LabelUtils.setString(labPageIndex, `${index + 1}/${pages.length}`);
      },
      { selectIndex: this.#page, btnLeftNode: btnLeft, btnRightNode: btnRight },
    );
  }

  /** A page has a layer for each part of a card, so that equal parts are drawn together. */
  #showCard(page: Node, slot: number, row?: OfficeRow): void {
    const { ItemBgLayer, ItemIconLayer, ItemFinishedLayer, ItemLockLayer, ItemNameLayer } = nodeMap(page);
    const layers = [ItemBgLayer, ItemIconLayer, ItemFinishedLayer, ItemLockLayer, ItemNameLayer];
    // The parts of a card are matched by position alone, so the children of the five layers have
    // to stand in the same order.
    const parts = layers.map(layer => layer.children[slot]);
    for (const part of parts) part.active = !!row;
    if (!row) return;
    const [card, thumbnail, tick, lock, name] = parts;
    const { OfficeMgr, LevelGameMgr } = qel;
    const level = MiniGameConfig[row.levelName];
    tick.active = OfficeMgr.isFinishedLevelById(row.id);
    // A finished case shows the tick and no lock, whatever its unlock state is.
    lock.active = !tick.active && !OfficeMgr.isUnLockLevelById(row.id);
    LabelUtils.setString(name, row.name);
    LabelUtils.setString(nodeMap(name).labNumber, row.id);
    // a case without a scene keeps the plain picture
    loadLevelBundles(level.relyBundleList, () => {
      if (sceneOf(level.name)) Sprite2DUtils.setNetPicture(thumbnailOf(level.name), thumbnail);
    });
    this.onClick(card, () => {
      // Asked at the tap and not when the card is drawn, so an unlock that has run out or been
      // gained meanwhile counts.
      if (OfficeMgr.isUnLockLevelById(row.id)) LevelGameMgr.requireEnterLevelScence(level);
      else this.showPnl(OfficeConst.Panel.OfficeUnLockLevelPnl, { levelId: row.id });
    });
  }
}

/**
 * True while a level scene is loaded, which is how the view tells whether leaving means going back
 * to the story. Both helpers stand below the class because they run only from its handlers, after
 * the module has loaded.
 */
const isOverPrologue = () => qel.SceneLemb.isSceneInLevel();
const backToPrologue = () => qel.SceneMgr.loadStoryPlotScene(ScenePlotConst.StoryPlot1);
