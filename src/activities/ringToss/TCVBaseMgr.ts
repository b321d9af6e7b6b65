import type { ThrowCircleView } from './ThrowCircleView.ts';

/** One concern of the ring toss's screen. What it listens to ends with the screen. */
export class TCVBaseMgr {
  readonly view: ThrowCircleView;
  readonly dd: ThrowCircleView['dd'];

  constructor(view: ThrowCircleView) {
    this.view = view;
    this.dd = view.dd;
    this.on('ThrowCircleGameStart', playType => this.handlerThrowCircleGameStart(playType));
    this.on('ThrowCircleGameReady', () => this.handlerThrowCircleGameReady());
  }

  handlerThrowCircleGameStart(_playType: number): void {}
  handlerThrowCircleGameReady(): void {}

  protected on<Name extends keyof GameEvents>(name: Name, heard: (...args: GameEvents[Name]) => void): void {
    this.view.eventOn(name, heard, this);
  }
}
