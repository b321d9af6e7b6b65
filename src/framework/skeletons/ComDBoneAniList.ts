/*
 * The end of each animation starts the next by its index, through operations that first drop the
 * figure's earlier listeners.
 */
import { Component, settings } from '#engine';
import { DragonBonesUtils } from './DragonBonesUtils.ts';

/** Plays a figure's animations one after the other, from its start on. */
export class ComDBoneAniList extends Component {
  static settings = settings('aniNameList', 'isLastAnimationLoop');
  aniNameList: string[] = [];
  isLastAnimationLoop = true;

  start(): void {
    this.#play(0);
  }
  #play(index: number): void {
    const name = this.aniNameList[index];
    if (name === undefined) return;
    // With a and b in the list, a plays once and b loops. With the flag off b plays once too, and
    // index 2 finds no name and ends the chain.
    if (index === this.aniNameList.length - 1 && this.isLastAnimationLoop) DragonBonesUtils.playLoopX(this.node, name);
    else DragonBonesUtils.playOnceX(this.node, name, () => this.#play(index + 1));
  }
}
