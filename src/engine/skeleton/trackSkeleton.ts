import { settings } from '../component.ts';
import { report } from '../log.ts';
import { Skeleton, type SkeletonEvent } from './skeleton.ts';

/** The kind with one track, skins, attachments by name and a single listener for the end of an animation. */
export class TrackSkeleton extends Skeleton {
  static settings = settings('skins');

  /** Hears the end of every animation and of every loop. */
  onComplete: ((animation: string) => void) | null = null;
  #skins = ['default'];

  setAnimation(animation: string, loops = false): void {
    this.begin(animation, loops ? 0 : 1);
  }
  /** Plays it once, and goes on with a loop. */
  interject(animation: string, then = 'idle'): void {
    this.setAnimation(animation);
    this.onComplete = ended => {
      if (ended === animation) this.setAnimation(then, true);
    };
  }

  /** Worn together; the later one wins where both dress a slot. "default" is what the skeleton wears by itself. */
  get skins(): string[] {
    return this.#skins;
  }
  set skins(skins: string[]) {
    this.#skins = skins;
    this.dress();
  }
  get skinNames(): string[] {
    return ['default', ...Object.keys(this.skeleton?.data.skins ?? {})];
  }
  protected dress(): void {
    if (!this.pose) return;
    for (const skin of this.#skins)
      if (!this.skinNames.includes(skin)) report.error(`${this.skeleton!.assetPath} has no skin "${skin}"`);
    this.pose.wear(this.#skins);
  }

  /** All slots as the skeleton has them, also those that a script has set. */
  setUp(): void {
    this.pose?.reset(true);
  }

  /** Every attachment of every skin with its slot, in the order of the data. */
  get attachments(): { skin: string; slot: string; name: string }[] {
    const data = this.skeleton?.data;
    if (!data) return [];
    const own = Object.fromEntries(data.slots.map(({ name, displays }) => [name, displays]));
    return Object.entries({ default: own, ...data.skins }).flatMap(([skin, slots]) =>
      Object.entries(slots).flatMap(([slot, displays]) =>
        displays.flatMap(name => (name === null ? [] : { skin, slot, name })),
      ),
    );
  }

  protected tell({ kind, animation }: SkeletonEvent): void {
    if (kind === 'complete' || kind === 'loop-complete') this.onComplete?.(animation);
  }
}
