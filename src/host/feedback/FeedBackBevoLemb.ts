import { type Point, screen } from '#engine';
import { qel, Singleton } from '#framework';
import type { FeedbackRequest, ImageRequest } from '../torva/BaseTorvaPlatformLemb.ts';

export const FeedBackEvent = { TopUIBtnFeedBackPosRefresh: 'TopUIBtnFeedBackPosRefresh' } as const;

declare global {
  interface GameEvents {
    /** The top strip's button has told where it stands. */
    TopUIBtnFeedBackPosRefresh: [];
  }
}

/** Sends feedback, and remembers from scene to scene where the floating button is. */
export class FeedBackBevoLemb extends Singleton {
  /** In parts of the window, whose size may change. */
  #place: Point | null = null;

  feedbackBevo(request: FeedbackRequest): void {
    qel.TorvaLemb.feedbackBevo(request);
  }
  chooseFeedbackImageBevo(request: ImageRequest): void {
    qel.TorvaLemb.chooseFeedbackImageBevo(request);
  }

  recordFlyBtnPos({ x, y }: Point): void {
    this.#place = { x: x / screen.width, y: y / screen.height };
  }
  recordTopUIBtnPos(worldPos: Point): void {
    this.recordFlyBtnPos(worldPos);
    qel.EventLemb.emit(FeedBackEvent.TopUIBtnFeedBackPosRefresh);
  }
  getFlyBtnPos(): Point | null {
    return this.#place && { x: this.#place.x * screen.width, y: this.#place.y * screen.height };
  }
}
