import { animate, by, type Component, type Node } from '#engine';
import { canvasOf, Log } from '#framework';
import { find_node } from '../../mixins/nodes/find_node.ts';
import { LevelOxlo_CCC_showTipsMgr, type ShownTip } from './LevelOxlo_CCC_showTipsMgr.ts';

const defaults = {
  isSetBgSize: true,
  /** What the ground is larger by than the text. */
  bg_w: 30,
  bg_h: 30,
  /** Of the rise in which it fades. */
  duration: 0.3,
  moveY: 100,
};

/** Tips whose ground fits their text, and that rise and fade at their end. */
export class LevelOxlo_CCC_showTipsMgrWrapper extends LevelOxlo_CCC_showTipsMgr {
  readonly #level: Component;
  #look = defaults;

  constructor(level: Component) {
    super();
    this.#level = level;
  }

  setUiConfig(look: Partial<typeof defaults>): void {
    this.#look = { ...defaults, ...look };
  }

  show(shown?: () => void): ShownTip {
    const tip = super.show(shown);
    const { isSetBgSize, bg_w, bg_h, duration, moveY } = this.#look;
    if (isSetBgSize) tip.bgNode.setSize(tip.labelNode.width + bg_w, tip.labelNode.height + bg_h);
    animate(tip.node, Math.max(0, tip.duration - duration - 0.1), by(duration, { opacity: -255, y: moveY }));
    return tip;
  }

  /** A plain one, once the game's own toast has gone. */
  show2(shown?: () => void): void {
    this.#level.scheduleOnce(() => {
      const toast = this.getToast();
      if (!toast) return void super.show(shown);
      Log.pLog('检测到当前正在显示 Toast ，等待Toast关闭');
      toast.once('active-changed', () => this.#level.scheduleOnce(() => super.show(shown)));
    });
  }
  getToast(): Node | null {
    return find_node('Toast', canvasOf(), false);
  }
}
