import { type AssetTypes, make, type Node } from '#engine';
import { BaseComponent } from '#framework';

export type Prefab = AssetTypes['prefab'] | null;

/** Lays a panel over a screen's scene, under its bars and buttons, and hands its script these arguments. */
export const addPanel = (pnlMain: Node, prefab: Prefab, ...args: unknown[]): Node => {
  const panel = make(prefab!.data);
  pnlMain.child('nodePanels')!.addChild(panel);
  panel.getComponent(BaseComponent)!.initialize(...args);
  return panel;
};
