import { make, type Node } from '#engine';
import { Log, qel } from '#framework';
import type { PlotPanelRow } from './StoryPlotConst.ts';

/** Puts a panel under the parent, hidden. When it doesn't come, the plot goes on without it. */
export const loadPanel = (row: PlotPanelRow, parent: Node, failure: string, done: (panel: Node) => void): void =>
  qel.BundleLemb.loadBundleInnerResByBundleName(row.bundleName, row.path, 'prefab', (error, prefab) => {
    if (!prefab) return Log.error(`${failure} error = `, error);
    if (!parent.isValid) return;
    const panel = make(prefab.data);
    panel.active = false;
    panel.parent = parent;
    done(panel);
  });
