import { assets } from './assets.ts';
import type { DataAsset } from './assetTypes.ts';
import { Component, withSettings } from './component.ts';
import type { Tree } from './jsx.ts';
import { complain } from './log.ts';
import { loop } from './loop.ts';
import { design } from './manifest.ts';
import { make } from './prefab.ts';
import { type Fit, screen } from './screen.ts';

/** On the node "Canvas" of every scene: it fills the visible area, its place is the middle. */
export class Canvas extends withSettings(Component, { fit: 'all' as Fit }) {
  changed(): void {
    if (this.stage.loaded) screen.fit = this.fit;
  }

  onLoad(): void {
    loop.events.on('resize', this.fill, this);
    screen.fit = this.fit;
  }
  onDestroy(): void {
    loop.events.offReceiver(this);
  }
  fill(): void {
    this.node.setSize(screen.width, screen.height);
    this.node.position = { x: screen.width / 2, y: screen.height / 2 };
  }
}

/** A scene is a prefab `<name>.scene.tsx` in any loaded bundle: a tree with the node "Canvas". */
export const scenes = {
  get current(): string {
    return loop.scene?.name ?? '';
  },

  /** Whether a loaded bundle holds it. */
  has: (name: string): boolean => !!pathOf(name),

  async fetch(name: string): Promise<DataAsset<Tree>> {
    const path = pathOf(name);
    if (!path) throw new Error(`There is no scene "${name}" in a loaded bundle`);
    return assets.fetch(path, 'prefab');
  },

  preload(name: string, done?: (error: Error | null) => void): void {
    assets.answer(scenes.fetch(name), error => {
      if (error) complain(error);
      done?.(error);
    });
  },

  /** Never changes within the call. `launched` runs after the load hooks and before the first start hook. */
  load(name: string, launched?: () => void): void {
    assets.answer(scenes.fetch(name), (error, scene) => {
      if (!scene) return complain(error!);
      loop.changeScene(() => {
        const node = make(scene.data);
        node.name = name;
        // for whoever times the start
        assets.afterLoads(() => performance.mark(`${name} stands`));
        return node;
      }, launched);
    });
  },
};

/** Where it lies, as `<bundle>/<path>`. */
const pathOf = (name: string): string | undefined =>
  assets.loaded
    .flatMap(bundle => bundle.list('', 'prefab').map(path => `${bundle.name}/${path}`))
    .find(path => path.endsWith(`/${name}.scene`));

/** The root of a scene's tree, around its Canvas and whatever else stands in the world. */
export const sceneRoot = { anchor: [0, 0] as [number, number], ...design };
