/*
 * Finds a curtain in the level or loads one as a prefab, and passes the calls of a scene change on
 * to it. A loaded prefab may arrive after the first call; until then the field is null and done
 * runs directly, so no step gets stuck waiting for a curtain that isn't there.
 */
import type { Component, Node } from '#engine';
import { Loader2DUtils } from '#framework';
import type { Done } from './configs.ts';
import type { Curtain } from './curtains.ts';
import { StoryPlotPnlInfo } from './StoryPlotConst.ts';

/** Works the scene's own curtain, or fetches one. Without any, what waits for it happens at once. */
export class StoryPlotCrossSceneCtrl {
  #curtain: Curtain | null = null;

  constructor(level: Component, parent: Node, row = StoryPlotPnlInfo.BlackPagePnl) {
    const hang = (panel: Node) => {
      Object.assign(panel, { active: false, parent, position: { x: 0, y: 0 } });
      // A panel without the named component leaves this null, which counts as having no curtain.
      this.#curtain = panel.getComponent(row.componentName) as Curtain | null;
      this.#curtain?.initCorssSceneData();
    };
    const own = level.node.find(row.name);
    if (own) hang(own);
    else Loader2DUtils.loadPrefabSucCallbackNode(row.bundleName, row.path, hang, parent);
  }

  showCrossSceneAnim(seconds: number, done?: Done): void {
    if (this.#curtain) this.#curtain.showCrossSceneAnim(seconds, done);
    else done?.();
  }
  hideCrossSceneAnim(seconds: number, delay: number, done?: Done): void {
    if (this.#curtain) this.#curtain.hideCrossSceneAnim(seconds, delay, done);
    else done?.();
  }
  showLabBlackText(text: string, isTyped = false, wait = 0, done?: Done): void {
    if (this.#curtain) this.#curtain.showLabBlackText(text, isTyped, wait, done);
    else done?.();
  }
}
