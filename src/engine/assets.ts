import type { AssetKind, AssetTypes, SpriteFrame } from './assetTypes.ts';
import { Component, type ComponentClass } from './component.ts';
import { isLastPictureKept } from './display/lastPicture.ts';
import { unpackShown } from './display/page.ts';
import { Missing } from './files.ts';
import type { Tree } from './jsx.ts';
import { complain } from './log.ts';
import { loop } from './loop.ts';
import type { Bundles, Manifest, Sheet } from './manifest.ts';
import { assetsOf } from './prefab.ts';
import { screen } from './screen.ts';
import { sound } from './sound.ts';
import { dropPictureRequest, holdPicture, loadFrame, loadPicture } from './textures.ts';

/** Answers on a later frame: an error, which is then not logged, or what was asked for. */
export type Done<T> = (error: Error | null, result: T | null) => void;

/** One folder of `assets/`: what it holds is fetched singly, on first use. */
export class Bundle {
  readonly name: string;
  readonly manifest: Manifest;
  /** What its script exports. */
  readonly exports: Record<string, unknown>;
  #held = new Map<string, AssetTypes[AssetKind]>();
  #coming = new Map<string, Promise<AssetTypes[AssetKind]>>();

  constructor(name: string, manifest: Manifest, exports: Record<string, unknown>) {
    this.name = name;
    this.manifest = manifest;
    this.exports = exports;
  }

  /** What is already loaded, at once. */
  get<K extends AssetKind>(path: string, kind: K): AssetTypes[K] | null {
    return (this.#held.get(`${kind} ${path}`) as AssetTypes[K]) ?? null;
  }

  has(path: string, kind: AssetKind): boolean {
    return path in this.manifest[`${kind}s`];
  }

  /** The paths of a kind that lie in a folder. */
  list(folder: string, kind: AssetKind): string[] {
    return Object.keys(this.manifest[`${kind}s`]).filter(path => !folder || path.startsWith(`${folder}/`));
  }

  load<K extends AssetKind>(path: string, kind: K, done?: Done<AssetTypes[K]>): void {
    assets.answer(this.fetch(path, kind), done);
  }

  loadFolder<K extends AssetKind>(folder: string, kind: K, done?: Done<AssetTypes[K][]>): void {
    assets.answer(Promise.all(this.list(folder, kind).map(path => this.fetch(path, kind))), done);
  }

  /** Who shows a prefab asks again himself; that counts for all it names, too. */
  fetch<K extends AssetKind>(path: string, kind: K, isPatient = kind !== 'prefab'): Promise<AssetTypes[K]> {
    const key = `${kind} ${path}`;
    const held = this.#held.get(key);
    if (held) return Promise.resolve(held as AssetTypes[K]);
    let coming = this.#coming.get(key);
    if (!coming) {
      const make = () => this.#make(path, kind);
      coming = (isPatient ? patiently(make) : make())
        .then(asset => {
          this.#held.set(key, asset);
          return asset;
        })
        .finally(() => this.#coming.delete(key));
      this.#coming.set(key, coming);
    }
    return coming as Promise<AssetTypes[K]>;
  }

  async #make(path: string, kind: AssetKind): Promise<AssetTypes[AssetKind]> {
    const assetPath = `${this.name}/${path}`;
    if (!this.has(path, kind)) throw new Missing(`There is no ${kind} "${assetPath}"`);
    if (kind === 'frame') return loadFrame(assetPath, this.manifest.frames[path], this.manifest.pages);
    if (kind === 'sound') return { assetPath, ...this.manifest.sounds[path] };
    const source: Manifest['skeletons'][string] = this.manifest[`${kind}s`][path];
    const { default: data, sheet } = await read(`The ${kind} "${assetPath}"`, source);
    if (kind === 'prefab') await Promise.all(assetsOf(data as Tree).map(([name, its]) => assets.want(name, its)));
    if (kind === 'skeleton' && sheet) await this.#loadSheet(path, sheet);
    return { assetPath, data } as AssetTypes[AssetKind];
  }

  #loadSheet(folder: string, { frames, pages }: Sheet): Promise<unknown> {
    return Promise.all(
      Object.entries(frames).map(async ([name, data]) =>
        this.#held.set(`frame ${folder}/${name}`, await loadFrame(`${this.name}/${folder}/${name}`, data, pages)),
      ),
    );
  }
}

class Assets {
  /** Set once at the start, from the packer's module. */
  bundles: Bundles = {};
  readonly classes = new Map<string, ComponentClass>();
  #loaded = new Map<string, Bundle>();
  #coming = new Map<string, Promise<Bundle>>();
  #pictures = new Map<string, SpriteFrame>();
  #working = new Set<Promise<unknown>>();
  /** Loads whose answers have not been given yet. */
  #unanswered = new Set<unknown>();
  #told = new Set<string>();

  /** A bundle that is already loaded. */
  bundle(name: string): Bundle | null {
    return this.#loaded.get(name) ?? null;
  }
  get loaded(): Bundle[] {
    return [...this.#loaded.values()];
  }

  loadBundle(name: string, done?: Done<Bundle>): void {
    this.answer(this.fetchBundle(name), done);
  }

  /** `<bundle>/<path>`, if it is loaded. */
  get<K extends AssetKind>(assetPath: string, kind: K): AssetTypes[K] | null {
    const [bundle, path] = split(assetPath);
    return this.#loaded.get(bundle)?.get(path, kind) ?? null;
  }

  load<K extends AssetKind>(assetPath: string, kind: K, done?: Done<AssetTypes[K]>): void {
    this.answer(this.fetch(assetPath, kind), done);
  }

  async fetch<K extends AssetKind>(assetPath: string, kind: K, isPatient?: boolean): Promise<AssetTypes[K]> {
    const [bundle, path] = split(assetPath);
    return (await this.fetchBundle(bundle)).fetch(path, kind, isPatient);
  }

  /** For what a prefab names: a missing picture costs one log line, not the screen. One that is out of reach fails. */
  async want(assetPath: string, kind: AssetKind): Promise<void> {
    try {
      await this.fetch(assetPath, kind, false);
    } catch (error) {
      if (!(error instanceof Missing)) throw error;
      // all pictures of a page fail together
      if (!this.#told.has(error.message)) complain(error);
      this.#told.add(error.message);
    }
  }

  /** A picture from an address; the same address is fetched once. */
  loadPicture(url: string, done?: Done<SpriteFrame>): void {
    this.answer(
      loadPicture(url).then(frame => {
        this.#pictures.set(url, frame);
        return frame;
      }),
      done,
    );
  }
  /** The next load of this address no longer waits for the one under way. */
  readonly dropPictureRequest = dropPictureRequest;
  picture(url: string): SpriteFrame | null {
    return this.#pictures.get(url) ?? null;
  }

  /**
   * Tells the budgets what will be needed again, like a level's pictures, figures and sounds: they are made ready ahead and freed
   * last. Answers how to release it.
   */
  hold(asset: AssetTypes[AssetKind]): () => void {
    if ('texture' in asset) return holdPicture(asset);
    if ('url' in asset) return sound.hold(asset);
    const attachments = this.get(asset.assetPath, 'skeleton')?.data.attachments ?? {};
    const frames = Object.values(attachments).flatMap(
      ({ picture }) => this.get(`${asset.assetPath}/${picture}`, 'frame') ?? [],
    );
    const releases = frames.map(holdPicture);
    return () => {
      for (const release of releases) release();
    };
  }

  /** The answer to a load comes at the beginning of a later frame. */
  answer<T>(work: Promise<T>, done?: Done<T>): void {
    const give: Done<T> = (error, result) =>
      loop.next(() => {
        this.#unanswered.delete(give);
        done?.(error, result);
      });
    const settled = work.then(
      result => give(null, result),
      error => {
        if (!done) complain(error);
        give(error, null);
      },
    );
    this.#unanswered.add(give);
    this.#working.add(settled);
    settled.finally(() => this.#working.delete(settled));
  }

  /** The loads that have not been answered yet. */
  underWay(): unknown[] {
    return [...this.#unanswered];
  }

  /** Calls in the first frame in which nothing is being loaded and the picture is whole: what is fetched ahead then holds up nothing. */
  afterLoads(fn: () => void): void {
    const stop = loop.everyFrame(() => {
      if (this.#unanswered.size || isLastPictureKept()) return;
      stop();
      fn();
    });
  }

  /** For tests and tools: when all loads under way have come in, and what is shown can be drawn. */
  async idle(): Promise<void> {
    while (this.#working.size) await Promise.all(this.#working);
    if (!screen.isDrawn) return;
    loop.settle();
    await unpackShown(loop.root.view);
  }

  fetchBundle(name: string): Promise<Bundle> {
    const loaded = this.#loaded.get(name);
    if (loaded) return Promise.resolve(loaded);
    let coming = this.#coming.get(name);
    if (!coming) {
      coming = this.#makeBundle(name).finally(() => this.#coming.delete(name));
      this.#coming.set(name, coming);
    }
    return coming;
  }

  async #makeBundle(name: string): Promise<Bundle> {
    const source = this.bundles[name];
    if (!source) throw new Missing(`There is no bundle "${name}"`);
    const manifest = (await read(`The bundle "${name}"`, source)).default;
    const exports = manifest.script ? await read(`The script of the bundle "${name}"`, manifest.script) : {};
    for (const [key, value] of Object.entries(exports))
      if (typeof value === 'function' && value.prototype instanceof Component)
        this.classes.set(key, value as ComponentClass);
    const bundle = new Bundle(name, manifest, exports);
    this.#loaded.set(name, bundle);
    return bundle;
  }

  /** For tests: forgets what was loaded. */
  reset(): void {
    this.#loaded.clear();
    this.#pictures.clear();
    this.classes.clear();
    this.#told.clear();
    this.#unanswered.clear();
  }
}

/** A module may be out of reach, or throw while it is read. */
const read = <T>(what: string, load: () => Promise<T>): Promise<T> =>
  load().catch(cause => {
    throw new Error(`${what} can't be read: ${cause}`, { cause });
  });

/** A phone's network comes and goes: some seconds more for what failed, real ones also while time goes by hand. */
const patiently = <T>(load: () => Promise<T>, end = performance.now() + 15_000): Promise<T> =>
  load().catch(async error => {
    if (error instanceof Missing || performance.now() >= end) throw error;
    await new Promise(done => setTimeout(done, 1000));
    return patiently(load, end);
  });

const split = (assetPath: string): [string, string] => {
  const [bundle, ...path] = assetPath.split('/');
  return [bundle, path.join('/')];
};

export const assets = new Assets();
