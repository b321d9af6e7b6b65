const instances = new Map<unknown, Singleton>();

/** A class with at most one instance, made on first request. What belongs to the making runs in `onMade`. */
export class Singleton {
  onMade(): void {}

  static getInstance<T extends Singleton>(this: new () => T): T {
    let instance = instances.get(this) as T | undefined;
    if (!instance) {
      instance = new this();
      instance.onMade();
      instances.set(this, instance);
    }
    return instance;
  }

  /** Forgets the instance; the next request makes a new one. */
  static destroyInstance(): void {
    instances.delete(this);
  }
}

/** For tests: the next game starts without any. */
export const forgetInstances = (): void => instances.clear();
