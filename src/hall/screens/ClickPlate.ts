/*
 * Listens on the canvas in the capture phase, so a touch is noticed here on its way to the node
 * that it is meant for. A spark hangs under nodeShowing while it plays and under nodeHiding
 * afterwards, which makes the latter a pool to draw from before anything is copied.
 */
import { copy, type TouchEvent } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { BasePopup, canvasOf, WEvent } from '#framework';

/** Seconds between two sparks. */
const coolDown = 0.1;

/** A spark wherever a finger comes down. */
export class ClickPlate extends BasePopup {
  declare dd: Nodes<'ClickPlate'>;
  readonly #canvas = canvasOf()!;
  #waiting = coolDown;

  onStart(): void {
    this.autoSearchNode();
    this.#canvas.on('touch-start-capture', this.#press, this);
    this.#canvas.on('touch-end-capture', () => this.emit(WEvent.UserClick), this);
  }
  onDestroy(): void {
    this.#canvas.offReceiver(this);
  }
  fupdateData(dt: number): void {
    this.#waiting -= dt;
  }

  #press({ touch }: TouchEvent): void {
    this.emit(WEvent.UserClick);
    // Counted down in fupdateData. A press that comes too early still counts as a click, but gets
    // no spark.
    if (this.#waiting > 0) return;
    this.#waiting = coolDown;
    const { nodeHiding, nodeShowing, cloneSke } = this.dd;
    const spark = nodeHiding.children[0] ?? copy(cloneSke);
    Object.assign(spark, { parent: nodeShowing, active: true, position: nodeShowing.toLocal(touch.current) });
    const figure = spark.getComponent(SlotSkeleton)!;
    // A reused spark still carries the listener of its last run.
    figure.off('complete');
    figure.on('complete', () => (spark.parent = nodeHiding));
    figure.play('play');
  }
}
