/*
 * Lets several callers wait for a bundle that one of them loads. They queue up with
 * `addLoadingBundleCallback`, and the one who loads must report the outcome through
 * `loadFinishBundleWithCallbackArray`, since nothing here starts a load.
 */
import { assets, type Bundle, type Done } from '#engine';
import { BundleConst } from './BundleConst.ts';
import { Singleton } from './Singleton.ts';

const { UnLoaded, Loading, LoadFinish } = BundleConst.State;

/** A waiting list for each bundle, for whoever loads one by himself. */
export class BundleLoadStateLemb extends Singleton {
  readonly #lists: Record<string, { state: string | null; callbackArray: Done<Bundle>[] } | undefined> = {};

  initLoadBundleState(name: string) {
    return (this.#lists[name] ??= { state: UnLoaded, callbackArray: [] });
  }
  addLoadingBundleCallback(name: string, cb: Done<Bundle>): void {
    const bundle = assets.bundle(name);
    // A bundle that is already there needs no queue.
    if (bundle) return cb(null, bundle);
    const list = this.initLoadBundleState(name);
    if (list.state === LoadFinish) return;
    list.state = Loading;
    list.callbackArray.push(cb);
  }
  loadFinishBundleWithCallbackArray(name: string, error: Error | null, bundle: Bundle | null): void {
    const list = this.#lists[name];
    if (!list) return;
    list.state = LoadFinish;
    // `splice(0)` empties the list before the first callback runs, so each is called once even if
    // the finish is reported again.
    for (const cb of list.callbackArray.splice(0)) cb(error, bundle);
  }
  removeLoadingBunddleCallback(name: string): void {
    // Those who waited are dropped without an answer; the state stays.
    this.#lists[name]?.callbackArray.splice(0);
  }
}
