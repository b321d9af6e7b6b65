/*
 * Holds the phone now on the screen and its open apps by name. Each phone view registers itself
 * with initPhone, which also forgets the apps of the one before; after that, apps are placed in
 * its nodeAppLayer and removed by their row. Without a valid phone the calls that need one log an
 * error and do nothing more.
 */
import { animate, type Node, to } from '#engine';
import { BasePopup, Log, qel, Singleton, ViewDisplaySttgScale, WEvent } from '#framework';
import { type PrefabRow, placePage } from './prefabs.ts';

const openMask = 1500;

/** Opens and closes apps in the phone that is on the screen. */
export class PhoneAppMgr extends Singleton {
  #phone: Node | null = null;
  #apps = new Map<string, Node>();

  initPhone(node: Node): void {
    this.#phone = node;
    this.#apps.clear();
  }
  closePhone(): void {
    this.#shown?.getComponent(BasePopup)?.closeSelf();
  }
  get #shown(): Node | null {
    // A closed phone may still be held here, so validity is checked and not just null.
    if (this.#phone?.isValid) return this.#phone;
    Log.error('PhoneAppMgr there is no phone');
    return null;
  }

  openApp(app: PrefabRow, ...args: unknown[]): void {
    const layer = this.#shown?.find('nodeAppLayer');
    if (layer) placePage(app, layer, args, node => this.#apps.set(app.name, node));
  }
  removeApp(app: PrefabRow): void {
    const node = this.#apps.get(app.name);
    if (!node?.isValid) return Log.warn('PhoneAppMgr phoneApp ==null');
    // Forgotten before the closing starts, so a second call meanwhile only warns.
    this.#apps.delete(app.name);
    new ViewDisplaySttgScale(0.12).closeViewSttg(node, () => node.destroy());
    qel.EventLemb.emit(WEvent.PhoneAppExit);
  }

  /** The screen closes like an iris; `ready` gets the function that opens it again. */
  playTransition(ready: (open: () => void) => void): void {
    const mask = this.#shown?.find('phoneAnimationMask');
    if (!mask) return;
    const resize = (side: number, done: () => void) =>
      void animate(mask, to(1, { width: side, height: side }, 'sineOut'), done);
    mask.active = true;
    // The mask stays active at size 0 for as long as the caller waits, and is hidden only when it
    // is back at 1500.
    resize(0, () => ready(() => resize(openMask, () => (mask.active = false))));
  }
}
