import type { AssetKind } from './assetTypes.ts';
import { callHook, refreshEnabled } from './life.ts';
import type { Node } from './node.ts';
import { type Timer, timers } from './timers.ts';

/**
 * How a setting is written in a prefab: as it is, or as the name of a node in the same tree,
 * or as the path `<bundle>/<path>` of an asset. A list holds several of its kind.
 */
export type SettingKind = 'value' | 'node' | AssetKind;

export type ComponentClass<T extends Component = Component> = (new () => T) & { settings: Record<string, SettingKind> };

/** The settings of a component class: plain ones by name, the others with their kinds. */
export const settings = (...all: (string | Record<string, SettingKind>)[]): Record<string, SettingKind> =>
  Object.assign({}, ...all.map(own => (typeof own === 'string' ? { [own]: 'value' } : own)));

/** What a node can do. Plain class fields are safe: everything that belongs to the making runs in `onMade`. */
export class Component {
  /** The settings that a prefab may give and that a copy takes along; those of the base classes count too. */
  static settings = settings();

  /** Set right after `new`; a component made by hand has none. */
  declare readonly node: Node;
  isValid = true;
  /** What the engine has already done with it. */
  readonly stage = { loaded: false, enabled: false, started: false };
  #enabled = true;

  onMade?(): void;
  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(dt: number): void;
  lateUpdate?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;
  /** A setting of `withSettings` has another value, or the component was switched on or off. */
  changed?(): void;

  get enabled(): boolean {
    return this.#enabled;
  }
  set enabled(on: boolean) {
    if (on === this.#enabled) return;
    this.#enabled = on;
    if (this.node) refreshEnabled(this);
    this.changed?.();
  }

  /** True while timers run: on an active node, or without any. */
  get isRunning(): boolean {
    return this.isValid && (!this.node || this.node.activeInHierarchy);
  }

  getComponent<T extends Component>(type: abstract new () => T): T | null;
  getComponent(type: string): Component | null;
  getComponent(type: any): Component | null {
    return this.node?.getComponent(type) ?? null;
  }

  /** Calls every `interval` seconds (0: every frame), `repeat` times more after the first; one pending call per function. */
  schedule(fn: (dt: number) => void, interval = 0, repeat = Number.POSITIVE_INFINITY, delay = interval): Timer {
    return timers.add(this, fn, interval, repeat, delay);
  }
  /** 0 means the next frame. */
  scheduleOnce(fn: (dt: number) => void, delay = 0): Timer {
    return timers.add(this, fn, 0, 0, delay);
  }
  unschedule(fn: (dt: number) => void): void {
    timers.remove(this, fn);
  }
  unscheduleAll(): void {
    timers.remove(this);
  }

  /** Ends the component alone; its node stays. */
  destroy(): void {
    if (this.node) this.node.removeComponent(this);
    else this.end();
  }

  /** The engine's: after it nothing calls the component any more. */
  end(): void {
    if (!this.isValid) return;
    this.isValid = false;
    timers.remove(this);
    if (this.stage.loaded || !this.node) callHook(this, 'onDestroy');
  }
}

/**
 * A base class with these settings and their defaults. Each component has lists and records of its own, hears of every
 * other value by `changed`, and where it is given nothing keeps to the default. Whoever changes a list or a record
 * itself calls that.
 */
export const withSettings = <Base extends Component, Own extends object>(base: abstract new () => Base, own: Own) => {
  abstract class Settled extends (base as abstract new () => Component) {
    static settings = settings(...Object.keys(own));
    #values: Record<string, unknown> = {};

    static {
      for (const [name, fallback] of Object.entries(own))
        Object.defineProperty(this.prototype, name, {
          get(this: Settled) {
            return (this.#values[name] ??= ownValue(fallback));
          },
          set(this: any, value: unknown) {
            if (value === this[name]) return;
            this.#values[name] = value;
            this.changed?.();
          },
        });
    }
  }
  return Settled as unknown as (abstract new () => Base & Own) & { settings: Record<string, SettingKind> };
};

/** All settings of a class with those of its bases. */
export const settingsOf = (type: ComponentClass): Record<string, SettingKind> => {
  const known = allSettings.get(type);
  if (known) return known;
  const base = Object.getPrototypeOf(type);
  const all = { ...(base.settings && settingsOf(base)), ...type.settings };
  allSettings.set(type, all);
  return all;
};
const allSettings = new Map<ComponentClass, Record<string, SettingKind>>();

/** Lists and records are copied, so that a component may change its own. */
export const ownValue = (value: any): any => {
  if (typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.map(ownValue);
  if (value?.constructor !== Object) return value;
  return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, ownValue(part)]));
};
