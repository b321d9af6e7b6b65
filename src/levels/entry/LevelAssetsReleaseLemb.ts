import { type AssetKind, type AssetTypes, assets } from '#engine';
import { canvasOf, EventSingleton, Log, type ResRequirer } from '#framework';

/** Tells the memory's budget what a level holds, until another level is ready. */
export class LevelAssetsReleaseLemb extends EventSingleton {
  /** By level and by asset, so that a replay holds nothing twice. */
  #releases = new Map<string, Map<unknown, () => void>>();

  onMade(): void {
    this.eventOn('LevelOnReady', ready => {
      // a board is ready under its own name; the level around it stays
      const staying = [ready, (canvasOf()?.getComponent('Level') as ResRequirer | null)?.className];
      for (const [name, releases] of this.#releases) {
        if (staying.includes(name)) continue;
        for (const release of releases.values()) release();
        this.#releases.delete(name);
      }
    });
  }

  pushAssetsProxy(name: string | null, asset: AssetTypes[AssetKind] | null | undefined, imgUrl = ''): void {
    if (!name) return Log.error('LevelAssetsReleaseLemb name == null');
    if (!asset) return Log.error('LevelAssetsReleaseLemb assets == null,name = ', name, ',imgUrl = ', imgUrl);
    const releases = this.#releases.get(name) ?? new Map();
    this.#releases.set(name, releases);
    if (!releases.has(asset)) releases.set(asset, assets.hold(asset));
  }
}
