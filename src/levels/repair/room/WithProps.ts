import type { Node } from '#engine';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { propOf } from './LevelQEL30PoWu_BGViewProp.ts';
import type { PropRule } from './PropCarrier.ts';

/** A level with props: their rules, and the lock on all touches while one plays out. */
export const WithProps = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    _bgViewPropList: Node[] = [];
    /** By the name of the prop's node. */
    _bgViewPropData: Record<string, PropRule[]> = {};
    #canAllTouch = false;

    /** For levels: after each rule of a prop. */
    checkResult(): void {}
    /** What a rule calls when it is over. */
    readonly ruleDone = (): void => {
      this.openAllTouch();
      this.checkResult();
    };

    getBgViewPropList = (): Node[] => this._bgViewPropList;
    getBGViewPropData = (name: string): PropRule[] | undefined => this._bgViewPropData[name];

    canAllTouch(): boolean {
      return this.#canAllTouch && !this.isGameFinish();
    }
    openAllTouch(): void {
      this.#canAllTouch = true;
    }
    closeAllTouch(): void {
      this.#canAllTouch = false;
    }
    propCloseCanTouch(prop: Node): void {
      propOf(prop)?.closeCanTouch();
    }
    propCloseCanMove(prop: Node): void {
      propOf(prop)?.closeCanMove();
    }
    propOpenCanMove(prop: Node): void {
      propOf(prop)?.openCanMove();
    }
  };

export type PropLevel = LevelJeftBase & InstanceType<ReturnType<typeof WithProps<typeof LevelJeftBase>>>;
