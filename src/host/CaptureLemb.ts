import type { SpriteFrame } from '#engine';

/** Stands in until it is written: answers as a host does that can't take a picture of the screen. */
export class CaptureLemb {
  capture(done: (picture: SpriteFrame | null) => void): void {
    done(null);
  }
}
