import { assets } from '../assets.ts';
import type { DataAsset } from '../assetTypes.ts';
import { settings } from '../component.ts';
import { Drawn } from '../display/drawn.ts';
import type { Piece } from '../display/view.ts';
import { report } from '../log.ts';
import type { BoneData, SkeletonData } from './data.ts';
import { Pose, type Slot } from './pose.ts';
import type { Motion } from './rig.ts';

/** One animation as it plays. */
interface Run {
  name: string;
  /** 0 is endless. */
  plays: number;
  played: number;
  time: number;
  speed: number;
  fade: number;
  faded: number;
  /** Absent when the skeleton lacks it. */
  motion?: Motion;
  from: string;
  isNew: boolean;
  isOver: boolean;
}

/** Plays a jointed figure. Everything may be changed while the node sleeps; animations go on when it is awake. */
export abstract class Skeleton extends Drawn {
  static settings = settings('timeScale', 'loop', 'animation', { skeleton: 'skeleton' });

  /** Below 0 animations run backward. */
  timeScale = 1;
  isPaused = false;
  #asset: DataAsset<SkeletonData> | null = null;
  #pose: Pose | null = null;
  #run: Run | null = null;
  /** What played when the frame began: an animation counts from the frame after its start. */
  #counted: Run | null = null;
  #loops = true;

  /** Hears what happens to the animation. */
  protected abstract tell(event: SkeletonEvent): void;

  get skeleton(): DataAsset<SkeletonData> | null {
    return this.#asset;
  }
  set skeleton(asset: DataAsset<SkeletonData> | null) {
    if (asset === this.#asset) return;
    this.#asset = asset;
    this.#pose = null;
    if (asset) {
      const { data, assetPath } = asset;
      const frameOf = (picture: string) => assets.get(`${assetPath}/${picture}`, 'frame');
      this.#pose = new Pose(data, frameOf, () => this.changed());
      const [left, bottom, width, height] = data.box;
      this.node.setAnchor(-left / width, -bottom / height);
      this.node.setSize(width, height);
      this.dress();
      if (this.#run) this.begin(this.#run.name, this.#run.plays);
    }
    this.changed();
  }
  /** Puts on what the new skeleton is to wear. */
  protected dress(): void {}
  protected get pose(): Pose | null {
    return this.#pose;
  }

  /** For prefabs: what plays from the start, endlessly unless `loop` is off. */
  get animation(): string {
    return this.#run?.name ?? '';
  }
  set animation(name: string) {
    if (name) this.begin(name, this.#loops ? 0 : 1);
  }
  get loop(): boolean {
    return this.#loops;
  }
  set loop(loops: boolean) {
    this.#loops = loops;
    if (this.#run?.isNew) this.#run.plays = loops ? 0 : 1;
  }

  /** Seconds into the animation. */
  get time(): number {
    return this.#run?.time ?? 0;
  }
  set time(seconds: number) {
    const run = this.#run;
    if (!run) return;
    run.time = seconds;
    run.isOver = false;
    this.#show(run);
  }

  /** Only this animation: the next one runs as the figure does. */
  reverse(): void {
    if (this.#run) this.#run.speed *= -1;
  }

  get animations(): string[] {
    return Object.keys(this.#asset?.data.animations ?? {});
  }
  /** Seconds; 0 for an unknown animation. */
  duration(animation: string): number {
    return this.#asset?.data.animations[animation]?.duration ?? 0;
  }
  slot(name: string): Slot | null {
    return this.#pose?.slots.find(slot => slot.name === name) ?? null;
  }
  /** As the skeleton has it at rest. */
  bone(name: string): BoneData | null {
    return this.#asset?.data.bones.find(bone => bone.name === name) ?? null;
  }

  protected measure(): void {}
  protected draw(): readonly Piece[] {
    return this.#pose?.draw(this.node.color) ?? [];
  }

  protected begin(name: string, plays: number, fade = 0, keeps = false): void {
    const motion = this.#pose?.rig.motions.get(name);
    if (this.#pose && !motion) report.error(`${this.#asset!.assetPath} has no animation "${name}"`);
    const from = this.animation;
    this.#run = { name, plays, played: 0, time: 0, fade, faded: 0, motion, from, speed: 1, isNew: true, isOver: false };
    if (!motion) return;
    this.#pose!.begin(keeps);
    this.#show(this.#run);
  }

  #show({ motion, time, fade, faded }: Run): void {
    if (motion) this.#pose?.take(motion, time, faded < fade ? faded / fade : 1);
    this.changed();
  }

  update(): void {
    this.#counted = this.#run;
  }

  lateUpdate(dt: number): void {
    const run = this.#run;
    if (run && run === this.#counted && !this.isPaused && !run.isOver)
      this.#advance(run, dt * this.timeScale * run.speed);
  }

  #advance(run: Run, dt: number): void {
    const tell = (kind: EventKind, animation = run.name, name?: string) => {
      if (this.#run === run && this.isValid) this.tell({ kind, animation, name });
    };
    const { motion, isNew, plays, from } = run;
    // one that the skeleton lacks ends at once, so that nobody waits for it in vain
    const duration = motion?.duration ?? 0;
    if (isNew) {
      run.isNew = false;
      if (dt < 0 && run.time === 0) run.time = duration;
      if (from) tell('fade-out', from);
      tell('fade-in');
      tell('start');
    }
    const before = isNew ? -1 : run.time;
    const time = run.time + dt;
    // sums of frames fall a little short of the end
    const rounds = duration ? Math.floor((dt < 0 ? duration - time : time) / duration + 1e-6) : 1;
    run.played += rounds;
    run.isOver = rounds > 0 && (!duration || (plays > 0 && run.played >= plays));
    if (run.isOver) run.time = dt < 0 ? 0 : duration;
    else run.time = Math.max(0, time - Math.sign(dt) * rounds * duration);

    const wasFading = isNew || run.faded < run.fade;
    run.faded = run.isOver ? run.fade : run.faded + Math.abs(dt);
    this.#show(run);

    if (motion && dt > 0)
      for (const event of motion.events)
        if ((event.time > before && event.time <= time) || (rounds > 0 && !run.isOver && event.time <= run.time))
          tell('frame-event', run.name, event.name);
    if (wasFading && run.faded >= run.fade) {
      if (from) tell('fade-out-complete', from);
      tell('fade-in-complete');
    }
    if (rounds > 0) tell(run.isOver && plays > 0 ? 'complete' : 'loop-complete');
  }
}

export type EventKind =
  | 'start'
  | 'loop-complete'
  | 'complete'
  | 'fade-in'
  | 'fade-in-complete'
  | 'fade-out'
  | 'fade-out-complete'
  | 'frame-event'
  | 'sound-event';

export interface SkeletonEvent {
  kind: EventKind;
  animation: string;
  /** Of a frame event. */
  name?: string;
}
