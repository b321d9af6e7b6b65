import type { Node } from '#engine';
import { Log } from '#framework';
import type { Class } from '../mixin.ts';
import { type Binding, failIfTap, type GestureHost, type Heard, isTap, listen, loseAt, playClick } from './touches.ts';

interface TapOptions extends Binding {
  endCallback?: Heard;
  /** A finger that has moved counts too. */
  isCanMoveClick?: boolean;
}

interface SeriesOptions extends Binding {
  winCount?: number;
  /** Taps after the last one count on instead of failing. */
  repeat?: boolean;
  showLose?: boolean;
  music_click?: boolean;
  endCallback?: Heard;
  /** The series broke off, or a tap came too many. */
  errorCallback?: Heard;
}

type Phase = 'start' | 'move' | 'end' | 'cancel';

/** Seconds within which the next tap of a series has to come. */
const seriesPause = 0.22;

/** Single taps, and quick series of them. */
export const Taps = <B extends Class<GestureHost>>(Base: B) =>
  class extends Base {
    /** What happens unless the next tap comes in time; one for all series of the level. */
    tapFun: (() => void) | null = null;

    clickCallBack({ elementNode = this.node, stopPropagation, endCallback, isCanMoveClick }: TapOptions = {}): void {
      listen(elementNode, {
        stopPropagation,
        end: event => {
          if (this.gameOver || !(isCanMoveClick || isTap(event))) return;
          if (!isCanMoveClick) Log.pLog('点击');
          playClick();
          endCallback?.(event);
        },
      });
    }
    clickCallback(options?: TapOptions): void {
      this.clickCallBack(options);
    }

    /** A tap here is a wrong move. */
    clickError({ elementNode = this.node, stopPropagation }: Binding = {}): void {
      listen(elementNode, { stopPropagation, end: event => this.gameOver || failIfTap(this, event) });
    }

    tapMoreTarget(options: SeriesOptions = {}): void {
      const { elementNode = this.node, stopPropagation, winCount = 5, showLose = true, music_click = true } = options;
      const series = elementNode.data;
      series.tapIsWin = false;
      series.tapCount_RUSK = 0;
      const broken: Heard = event => {
        options.errorCallback?.(event);
        if (showLose) loseAt(this, event);
      };
      listen(elementNode, {
        stopPropagation,
        end: event => {
          if (this.gameOver) return;
          if (music_click) playClick();
          if (series.tapIsWin && !options.repeat) return broken(event);
          if (this.tapFun) this.unschedule(this.tapFun);
          this.tapFun = () => {
            if (series.tapIsWin) return;
            series.tapCount_RUSK = 0;
            broken(event);
          };
          this.scheduleOnce(this.tapFun, seriesPause);
          if (++series.tapCount_RUSK! < winCount) return;
          series.tapIsWin = true;
          options.endCallback?.(event);
        },
      });
    }

    /** Whoever added the listeners. */
    offTouchEvent({
      elementNode,
      eventArr = ['start', 'move', 'end', 'cancel'],
    }: {
      elementNode: Node;
      eventArr?: Phase[];
    }): void {
      for (const phase of eventArr) for (const kind of ['', '-capture']) elementNode.off(`touch-${phase}${kind}`);
    }
  };
