import { settings } from '#engine';
import { Adapt2DUtils, type Clip, LComponent } from '#framework';
import { ComTitleTips } from './ComTitleTips.ts';
import type { AnswerCfg, GuideCfg, SayCfg, TipsCfg } from './configs.ts';

/** On the root of a plot's scene: its clips, tips, lines and answers. The game play that it adds acts them. */
export abstract class StoryPlotLevelBase extends LComponent {
  static settings = settings({ audiosClip: 'sound' });
  declare dd: Nodes<'StoryPlotLevelBase'>;

  audiosClip: Clip[] = [];

  floadBefore(): void {
    this.autoSearchNode();
    this.onInitLoad();
  }
  fstartBefore(): void {
    this.onAdapterUI();
    this.showTitleTips();
    this.initGamePlayMgr();
  }

  onInitLoad(): void {}
  onAdapterUI(): void {
    if (!Adapt2DUtils.isIPadScreen()) Adapt2DUtils.adaptNodeUseMaxScaleToFullToScreen(this.dd.level_mainLayer);
  }
  showTitleTips(): void {
    this.dd.titleTips.active = true;
    this.dd.titleTips.getComponent(ComTitleTips)!.showTitleTips();
  }
  /** Adds the plot's game play to this node, and initializes it with this level. */
  abstract initGamePlayMgr(): void;

  createTipsCfg(): TipsCfg {
    return {};
  }
  createSayCfg(): SayCfg {
    return { bgSoundName: '', defaultBubbleNode: null, sayCfg: [] };
  }
  createAnswerCfg(): AnswerCfg {
    return [{}];
  }
  /** Answers for the tips panel, where it shall list others than the plot's. */
  getTotalSceneAnswerCfg(): AnswerCfg | null {
    return null;
  }
  createGuideCfg(): GuideCfg {
    return {};
  }
  /** Whether the tips stand under the headings of their acts. */
  isTipsWithCurtainText(): boolean {
    return false;
  }
}
