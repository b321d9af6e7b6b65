/** A count-down that its owner ticks; it stays due until it is reset. */
export class BreakTimeTool {
  readonly name: string;
  #origin: number | null = null;
  #left = 0;

  constructor(name = '') {
    this.name = name;
  }
  initialize(seconds: number): void {
    this.#origin = seconds;
    this.#left = seconds;
  }
  onTick(dt: number): void {
    this.#left -= dt;
  }
  check(callback: () => void): void {
    if (this.#origin !== null && this.#left < 0) callback();
  }
  resetBreakTime(): void {
    this.#left = this.#origin ?? 0;
  }
}

/** The same, due once a period. */
export class BreakTimeCounterTool extends BreakTimeTool {
  check(callback: () => void): void {
    super.check(() => {
      callback();
      this.resetBreakTime();
    });
  }
}
