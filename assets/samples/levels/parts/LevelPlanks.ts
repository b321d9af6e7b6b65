/*
 * Hosts two boards as sub-levels and turns its own button clicks into the request events that the
 * boards' helps go by. The board in play is looked up afresh through the scene manager, so nothing
 * here holds on to an old one.
 */
import { Toast } from '#framework';
import { LevelOxlo_SubLevelInfoMgr } from '#levels/base/boards/LevelOxlo_SubLevelInfoMgr.ts';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { LevelOxlo42_LSXC_SpaceSceneParnet } from '#levels/screws/LevelOxlo42_LSXC_SpaceSceneParnet.ts';
import type { OlderBoard } from '#levels/screws/older/LevelOxlo42_Parent_veRuvArGame001.ts';
import { screwCommonImage } from '#levels/screws/pictures.ts';

/**
 * Takes two screw pictures under nail names; resUtils then offers them under both.
 */
const { common_screw_1: common_nail_1, common_screw_1_1: common_nail_2 } = screwCommonImage as Record<string, string>;

/** The two older screw boards. No bar asks for their helps, so the level's own buttons do. */
export class LevelPlanks extends WithNodes('LevelPlanks', LevelOxlo42_LSXC_SpaceSceneParnet) {
  static resUtils = { ...screwCommonImage, common_nail_1, common_nail_2 };
  boardNames = { 1: 'LevelOxlo42_115_A', 2: 'LevelOxlo42_115_B' };
  /**
   * Object.assign returns the same manager, with its bundle name set.
   */
  readonly SubLevelPrefabMgr = Object.assign(new LevelOxlo_SubLevelInfoMgr(this), { bundleName: 'samples' });

  get board(): OlderBoard {
    return this.sceneMgr.getCurScene() as OlderBoard;
  }
  showNotRevokeTips(): void {
    Toast.show('没有可以撤回的一步');
  }

  init_onReady(): void {
    this.btnUndo.on('click', () => this.emit('LevelRequireRevoke'));
    this.btnOpen.on('click', () => this.emit('LevelRequireSlotting'));
    this.btnRemove.on('click', () => this.emit('LevelRequireRemoveNail'));
    this.btnAgain.on('click', () => this.emit('LevelRequireRestart'));
    // A plate's own request is passed on as the one the open button sends.
    this.eventOn('LevelSlotPlate', () => this.emit('LevelRequireSlotting'));
    // With no current board the request does nothing; otherwise its clock gains 120.
    this.eventOn('LevelRequireAddTime', () => this.board?.getTimeMgr().getTimeMgr().addTime(120));
  }
}
