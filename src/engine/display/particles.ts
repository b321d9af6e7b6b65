/*
 * Keeps a shower of small pictures moving and hands it over as pieces to draw. Each update moves
 * the flying particles on by one step and adds births; those whose life is over go to an idle
 * list, from which later births are served first. Drawing derives size, opacity and colour from
 * the share of life that has passed, so none of these is stored in a particle.
 */
import type { SpriteFrame } from '../assetTypes.ts';
import { settings, withSettings } from '../component.ts';
import { Drawn } from './drawn.ts';
import { Piece } from './view.ts';

type Range = readonly [least: number, most: number];

interface Particle {
  piece: Piece;
  age: number;
  life: number;
  x: number;
  y: number;
  speedX: number;
  speedY: number;
  angle: number;
  spin: number;
}

/** Many small pictures that fly and fade. Lists over life (sizes, opacities, colours) are spread evenly from birth to end. */
export class Particles extends withSettings(Drawn, {
  frame: null as SpriteFrame | null,
  /** Births a second. */
  rate: 10,
  /** Born all at once at the start. */
  burst: 0,
  /** Seconds until births end; 0: never. */
  seconds: 0,
  life: [1, 1] as Range,
  speed: [100, 100] as Range,
  /** Direction of flight in degrees. */
  direction: [0, 360] as Range,
  gravity: [0, 0] as readonly [x: number, y: number],
  /** Degrees a second. */
  spin: [0, 0] as Range,
  sizes: [20] as readonly number[],
  /** 0 to 255. */
  opacities: [255, 255, 0] as readonly number[],
  colors: [0xffffff] as readonly number[],
  /** Starts by itself. */
  plays: true,
  /** Begins as if it had been running for long. */
  warm: false,
}) {
  static settings = settings({ frame: 'frame' });

  #flying: Particle[] = [];
  #idle: Particle[] = [];
  #pieces: Piece[] = [];
  #time = 0;
  #owed = 0;
  #isBearing = false;

  start(): void {
    if (this.plays) this.restart();
  }

  restart(): void {
    // What still flies goes to the idle list first, so that the burst below can reuse its pieces.
    this.#idle.push(...this.#flying.splice(0));
    this.#time = this.#owed = 0;
    this.#isBearing = true;
    for (let i = 0; i < this.burst; i++) this.#bear();
    // Runs one longest life ahead in 30 steps: with life [1, 2] that is 2 seconds in steps of
    // 1/15. This time counts towards `seconds` too.
    if (this.warm) for (let i = 0; i < 30; i++) this.#move(this.life[1] / 30);
    this.changed();
  }
  /** No more births; what flies ends its life. */
  stop(): void {
    this.#isBearing = false;
  }
  get isFlying(): boolean {
    return this.#isBearing || this.#flying.length > 0;
  }

  update(dt: number): void {
    // The step in which the last particle dies still passes this check, so changed() is called
    // once more after it.
    if (!this.isFlying) return;
    this.#move(dt);
    this.changed();
  }

  #move(dt: number): void {
    this.#time += dt;
    if (this.seconds && this.#time > this.seconds) this.#isBearing = false;
    // The fraction of a birth is carried over: at rate 10 and steps of 0.016 each adds 0.16, so
    // the seventh reaches 1.12, bears one and keeps 0.12.
    if (this.#isBearing) for (this.#owed += this.rate * dt; this.#owed >= 1; this.#owed--) this.#bear();
    const [gravityX, gravityY] = this.gravity;
    for (let i = this.#flying.length; i--; ) {
      const one = this.#flying[i];
      one.age += dt;
      if (one.age >= one.life) {
        this.#idle.push(one);
        // The last particle fills the gap. Going backwards, it has already been moved in this
        // step, so none is skipped or moved twice.
        this.#flying[i] = this.#flying.at(-1)!;
        this.#flying.pop();
        continue;
      }
      one.speedX += gravityX * dt;
      one.speedY += gravityY * dt;
      one.x += one.speedX * dt;
      one.y += one.speedY * dt;
      one.angle += one.spin * dt;
    }
  }

  #bear(): void {
    // A new particle has only its piece, and a reused one has old values, so all other fields must
    // be set below.
    const one = this.#idle.pop() ?? ({ piece: new Piece() } as Particle);
    const { x, y, width, height } = this.node.ownBox;
    const speed = within(this.speed);
    const direction = (within(this.direction) * Math.PI) / 180;
    one.age = 0;
    one.life = within(this.life);
    one.x = x + Math.random() * width;
    one.y = y + Math.random() * height;
    one.speedX = speed * Math.cos(direction);
    one.speedY = speed * Math.sin(direction);
    one.spin = within(this.spin);
    // Without spin the picture stays upright; with it, it starts at a random angle.
    one.angle = one.spin && Math.random() * 360;
    this.#flying.push(one);
  }

  protected measure(): void {}

  protected draw(): readonly Piece[] {
    const texture = this.frame?.texture;
    if (!texture) return [];
    // resting ones stay in the batch without a size, so that it is built anew only when there are more than ever
    const all = this.#flying.length + this.#idle.length;
    // Particles are never dropped, so an equal count means the same pieces. Keeping the same array
    // matters: View.show() takes another one as a reason to rebuild.
    if (all !== this.#pieces.length) this.#pieces = [...this.#flying, ...this.#idle].map(one => one.piece);
    for (const one of this.#idle) one.piece.turned(texture, 0, 0, 0, 0, 0);
    const { sizes, opacities, colors } = this;
    const shape = this.frame!.height / this.frame!.width;
    for (const { piece, age, life, x, y, angle } of this.#flying) {
      const size = over(sizes, age / life);
      // Particles count y upwards and angles counter-clockwise, pieces the other way, hence both
      // signs.
      piece.turned(texture, x, -y, size, size * shape, -angle);
      piece.opacity = over(opacities, age / life) / 255;
      piece.tint = mixed(colors, age / life);
    }
    return this.#pieces;
  }
}

const within = ([least, most]: Range): number => least + Math.random() * (most - least);

const over = (values: readonly number[], share: number): number => {
  // For [255, 255, 0] at share 0.75 this is 1.5: halfway from the second value to the third,
  // 127.5.
  const at = share * (values.length - 1);
  const i = Math.floor(at);
  return i + 1 < values.length ? values[i] + (values[i + 1] - values[i]) * (at - i) : values[i];
};

/**
 * Blends red, green and blue apart, as blending the whole number would carry between them. Halfway
 * from 0xff0000 to 0x0000ff gives 0x7f007f.
 */
const mixed = (colors: readonly number[], share: number): number =>
  colors.length === 1
    ? colors[0]
    : [16, 8, 0].reduce(
        (sum, bits) =>
          sum |
          (over(
            colors.map(color => (color >> bits) & 255),
            share,
          ) <<
            bits),
        0,
      );
