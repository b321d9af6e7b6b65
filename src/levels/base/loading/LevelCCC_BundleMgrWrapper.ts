/*
 * Turns short asset names into paths and hands them to the bundle manager together with one fixed
 * bundle name. Success and failure go to separate callbacks here, whereas loadSpriteFrame takes
 * its bundle from the caller and keeps the manager's own callback form.
 */
import type { Done, SpriteFrame } from '#engine';
import { BundleConst } from '#framework';
import type { LevelAssetKind, LevelAssets, LevelCCC_BundleMgr } from './LevelCCC_BundleMgr.ts';

/** Loads from the levels' own bundle. Sounds and figures have numbered names, and lie in folders of a hundred. */
export class LevelCCC_BundleMgrWrapper {
  readonly #mgr: LevelCCC_BundleMgr;
  readonly #bundleName: string;

  constructor(mgr: LevelCCC_BundleMgr, bundleName: string = BundleConst.Name.LevelsExtRes) {
    this.#mgr = mgr;
    this.#bundleName = bundleName;
  }

  /** "7552_click" is among 7500 to 7599. */
  getAssetNum(name: string): [folder: string, first: number, last: number] {
    // parseInt stops at the underscore: "7552_click" gives 7552, then 75 whole hundreds, so first
    // is 7500. A name must start with its number, or the path holds NaN.
    const first = Math.floor(Number.parseInt(name, 10) / 100) * 100;
    return ['serialNumber', first, first + 99];
  }
  #hundred(name: string): string {
    // Drops the folder and joins the rest, as in "7500-7599".
    return this.getAssetNum(name).slice(1).join('-');
  }

  loadSpriteFrame(bundleName: string, path: string, done?: Done<SpriteFrame>): void {
    this.#mgr.loadTexture2D(bundleName, path, done);
  }

  #loader<K extends LevelAssetKind>(type: K, pathOf = (name: string) => name) {
    // The fields below are set before the constructor's body runs; that works because #mgr and
    // #bundleName are read only when a load is asked for.
    return (name: string, done?: (asset: LevelAssets[K]) => void, failed?: (error: Error) => void): void =>
      this.#mgr.loadAssets(this.#bundleName, pathOf(name), type, (error, asset) =>
        asset ? done?.(asset) : failed?.(error!),
      );
  }
  readonly loadExReSpriteFrame = this.#loader('frame');
  readonly loadExReSpriteAtlas = this.#loader('atlas');
  readonly loadExReJson = this.#loader('json');
  readonly loadExRePrefab = this.#loader('prefab');
  readonly loadExReAudioClip = this.#loader('sound');
  readonly loadExtMp3 = this.#loader('sound', name => `sound/serialNumber/${this.#hundred(name)}/${name}`);
  /**
   * No slash follows serialNumber here, unlike in the sound path: "7552_a" lies in
   * LevelGroup/serialNumber7500-7599/7552_a.
   */
  readonly loadExtSpine = this.#loader('skeleton', name => `LevelGroup/serialNumber${this.#hundred(name)}/${name}`);
  readonly loadExtDragonBones = this.#loader(
    'skeleton',
    name => `LevelGroup/serialNumber${this.#hundred(name)}/${name}/${name}_ske`,
  );
}
