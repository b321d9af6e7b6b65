import type { SpriteFrame } from '../assetTypes.ts';
import { settings } from '../component.ts';
import { Drawn, looks } from './drawn.ts';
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
export class Particles extends Drawn {
  static settings = settings({ frame: 'frame' });

  declare frame: SpriteFrame | null;
  /** Births a second. */
  declare rate: number;
  /** Born all at once at the start. */
  declare burst: number;
  /** Seconds until births end; 0: never. */
  declare seconds: number;
  declare life: Range;
  declare speed: Range;
  /** Direction of flight in degrees. */
  declare direction: Range;
  declare gravity: readonly [x: number, y: number];
  /** Degrees a second. */
  declare spin: Range;
  declare sizes: readonly number[];
  /** 0 to 255. */
  declare opacities: readonly number[];
  declare colors: readonly number[];
  /** Starts by itself. */
  declare plays: boolean;
  /** Begins as if it had been running for long. */
  declare warm: boolean;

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
    this.#idle.push(...this.#flying.splice(0));
    this.#time = this.#owed = 0;
    this.#isBearing = true;
    for (let i = 0; i < this.burst; i++) this.#bear();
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
    if (!this.isFlying) return;
    this.#move(dt);
    this.changed();
  }

  #move(dt: number): void {
    this.#time += dt;
    if (this.seconds && this.#time > this.seconds) this.#isBearing = false;
    if (this.#isBearing) for (this.#owed += this.rate * dt; this.#owed >= 1; this.#owed--) this.#bear();
    const [gravityX, gravityY] = this.gravity;
    for (let i = this.#flying.length; i--; ) {
      const one = this.#flying[i];
      one.age += dt;
      if (one.age >= one.life) {
        this.#idle.push(one);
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
    one.angle = one.spin && Math.random() * 360;
    this.#flying.push(one);
  }

  protected measure(): void {}

  protected draw(): readonly Piece[] {
    const texture = this.frame?.texture;
    if (!texture) return [];
    // resting ones stay in the batch without a size, so that it is built anew only when there are more than ever
    const all = this.#flying.length + this.#idle.length;
    if (all !== this.#pieces.length) this.#pieces = [...this.#flying, ...this.#idle].map(one => one.piece);
    for (const one of this.#idle) one.piece.turned(texture, 0, 0, 0, 0, 0);
    const shape = this.frame!.height / this.frame!.width;
    for (const { piece, age, life, x, y, angle } of this.#flying) {
      const size = over(this.sizes, age / life);
      piece.turned(texture, x, -y, size, size * shape, -angle);
      piece.opacity = over(this.opacities, age / life) / 255;
      piece.tint = mixed(this.colors, age / life);
    }
    return this.#pieces;
  }
}
looks(Particles, {
  frame: null,
  rate: 10,
  burst: 0,
  seconds: 0,
  life: [1, 1],
  speed: [100, 100],
  direction: [0, 360],
  gravity: [0, 0],
  spin: [0, 0],
  sizes: [20],
  opacities: [255, 255, 0],
  colors: [0xffffff],
  plays: true,
  warm: false,
});

const within = ([least, most]: Range): number => least + Math.random() * (most - least);

const over = (values: readonly number[], share: number): number => {
  const at = share * (values.length - 1);
  const i = Math.floor(at);
  return i + 1 < values.length ? values[i] + (values[i + 1] - values[i]) * (at - i) : values[i];
};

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
