import { assets } from './assets.ts';
import { Component, settings } from './component.ts';
import type { DataAsset } from './frame.ts';
import type { Tree } from './jsx.ts';
import { complain } from './log.ts';
import { loop } from './loop.ts';
import { make } from './prefab.ts';
import { design, type Fit, screen } from './screen.ts';

/** On the node "Canvas" of every scene: it fills the visible area, its place is the middle. */
export class Canvas extends Component {
  static settings = settings('fit');
  #fit: Fit = 'all';

  get fit(): Fit {
    return this.#fit;
  }
  set fit(fit: Fit) {
    this.#fit = fit;
    if (this.stage.loaded) screen.fit = fit;
  }

  onLoad(): void {
    loop.events.on('resize', this.fill, this);
    screen.fit = this.#fit;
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

  preload(name: string, done?: (error: Error | null) => void): void {
    assets.answer(findScene(name), error => {
      if (error) complain(error);
      done?.(error);
    });
  },

  /** Never changes within the call. `launched` runs after the load hooks and before the first start hook. */
  load(name: string, launched?: () => void): void {
    assets.answer(findScene(name), (error, scene) => {
      if (!scene) return complain(error!);
      loop.changeScene(() => {
        const node = make(scene.data);
        node.name = name;
        return node;
      }, launched);
    });
  },
};

const findScene = (name: string): Promise<DataAsset<Tree>> => {
  for (const bundle of assets.loaded) {
    const path = bundle.list('', 'prefab').find(own => own === `${name}.scene` || own.endsWith(`/${name}.scene`));
    if (path) return bundle.fetch(path, 'prefab');
  }
  return Promise.reject(new Error(`There is no scene "${name}" in a loaded bundle`));
};

/** The root of a scene's tree, around its Canvas and whatever else stands in the world. */
export const sceneRoot = { anchor: [0, 0] as [number, number], ...design };
