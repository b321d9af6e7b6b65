/*
 * Moves, shakes and fades nodes, and lets copies fly, each as a promise that a script awaits. Most
 * methods build steps and hand them to `played`, which settles after the last one. The two flights
 * launch a random copy, await its way and only then launch the next, so their time grows with the
 * number of pieces.
 */
import { animate, BlockInput, by, copy, Layout, Node, type Point, repeat, type Step, to, Widget } from '#engine';
import type { Class } from '../../mixins/mixin.ts';
import type { ScriptTools } from './ScriptTools.ts';

interface OutAndBack {
  node: Node;
  /** Two ways, one after the other, with their seconds and a call after each. */
  pos1?: Point;
  pos2?: Point;
  dt1?: number;
  dt2?: number;
  cd1?: () => void;
  cd2?: () => void;
}

interface Tween {
  tnode: Node;
  time?: number;
  data?: Parameters<typeof to>[1];
  event?: 'to' | 'by';
}

/** Copies that fly, one after the other, from a point of the world. */
interface Flights {
  parentNode: Node;
  nodeArr: Node[];
  startPoint?: Point;
  /** Seconds of each. */
  time?: number;
  nums?: number;
}

interface Heap extends Flights {
  wLeft?: number;
  wRight?: number;
  wTop?: number;
  wBottom?: number;
  spacingX?: number;
  spacingY?: number;
  cb?: (grid: Node) => void;
}

/** Never settles if the node ends first. */
export const played = (node: Node, ...steps: Step[]): Promise<void> =>
  new Promise(done => animate(node, ...steps, () => done()));

/** Movements that a script can wait for. */
export const LevelPirn_animCtr = <B extends Class<ScriptTools>>(Base: B) =>
  class extends Base {
    tween({ tnode, time = 0.5, data = {}, event = 'to' }: Tween): Promise<void> {
      return played(tnode, { to, by }[event](time, data));
    }
    /**
     * Both ways are relative, while the way back goes to the position read before the start. From
     * x 0 the defaults lead to 100, then to −100, and in 0.2 seconds back to 0. A missing call
     * becomes a pause of 0.
     */
    tweenMove({ node, pos1 = { x: 100, y: 0 }, pos2 = { x: -200, y: 0 }, dt1 = 0.5, dt2 = 0.5, cd1, cd2 }: OutAndBack) {
      const back = to(0.2, { position: node.position });
      return played(node, by(dt1, { position: pos1 }), cd1 ?? 0, by(dt2, { position: pos2 }), cd2 ?? 0, back);
    }
    /**
     * The angles are absolute, so the node ends at 0 whatever its angle was. By default it takes 5
     * × 4 × 0.03 = 0.6 seconds.
     */
    jitterAnimation(node: Node, step = 0.03, times = 5, degrees = 5): Promise<void> {
      return played(node, repeat(times, ...[-degrees, 0, degrees, 0].map(angle => to(step, { angle }))));
    }

    /** Fades in. */
    tweenVolumeUp(node: Node, seconds = 1): Promise<void> {
      Object.assign(node, { active: true, opacity: 0 });
      // 0 seconds counts as 1.
      return played(node, to(seconds || 1, { opacity: 255 }));
    }
    /** A curtain: the scene changes while it is shut. */
    async transitionAnim(node: Node, seconds = 0.5, hold = 0, whileShut?: () => void): Promise<void> {
      Object.assign(node, { active: true, opacity: 0 });
      // `whileShut` runs at full opacity and before the hold, so the hold also covers what it
      // changed. The node is inactive again before the promise settles.
      await new Promise<void>(done =>
        animate(node, to(seconds, { opacity: 255 }), whileShut ?? 0, hold, to(seconds, { opacity: 0 }), () => {
          node.active = false;
          done();
        }),
      );
    }

    /** They pile up in the parent, from its bottom. */
    async fullAnim({ parentNode, time = 0.1, nums = 50, cb, spacingX = 0, spacingY = 0, ...options }: Heap) {
      const { wLeft: left = 0, wRight: right = 0, wTop: top = 0, wBottom: bottom = 0 } = options;
      const grid = parentNode.addChild(new Node('fullAnim'));
      const widget = grid.addComponent(Widget, { left, right, top, bottom });
      const rules = { countsScale: true, bottomToTop: true, resizes: false, spacingX, spacingY };
      const layout = grid.addComponent(Layout, { kind: 'grid', ...rules });
      grid.addComponent(BlockInput);
      for (let i = 0; i < nums; i++) {
        const piece = this.#launch(parentNode, options);
        // The next piece aims at the last one in the grid, or at the grid itself while that is
        // empty. So each flight has to end, and the layout be updated, before the next target is
        // read.
        await played(piece, to(time, { position: this.getPos(piece, grid.children.at(-1) ?? grid) }));
        grid.addChild(piece);
        layout.updateLayout();
      }
      widget.enabled = false;
      // The grid stays in the parent with its pieces; removing it is up to the caller.
      cb?.(grid);
    }

    /** They vanish into the parent. */
    async entersAnim(options: Flights & { itemto?: (piece: Node, index: number) => void; cb?: () => void }) {
      const { parentNode, time = 0.05, nums = 10 } = options;
      for (let i = 0; i < nums; i++) {
        // The pieces fly beside the parent, not in it, because `parentNode.position` is a place
        // within its own parent.
        const piece = this.#launch(parentNode.parent!, options);
        await played(piece, to(time, { position: parentNode.position }));
        // The piece is destroyed right after this call, so `itemto` must not keep it.
        options.itemto?.(piece, i);
        piece.destroy();
      }
      options.cb?.();
    }

    #launch(parent: Node, { nodeArr, startPoint = { x: 0, y: 0 } }: Pick<Flights, 'nodeArr' | 'startPoint'>): Node {
      // `trandom` leaves out its upper end, so the index stays within the list, which needs at
      // least one node.
      const piece = copy(nodeArr[this.trandom(0, nodeArr.length)]);
      // The parent has to be set before the world position, which is turned into a local one
      // against it. A hidden template still gives a visible copy.
      return Object.assign(piece, { parent, worldPosition: startPoint, active: true });
    }
  };
