import { BlockInput, clock, loop, Node, screen } from '#engine';
import { qel } from '../core/qel.ts';

let count = 0;
let main: Node | undefined;
const pending = new Set<() => void>();

const setCount = (to: number): void => {
  count = to;
  if (count && !main?.isValid) {
    main = Object.assign(new Node('main'), { zIndex: 32767 });
    main.setSize(2 * screen.width, 2 * screen.height);
    main.addComponent(BlockInput);
    // it goes with its scene, and so does the count
    qel.EventLemb.once('SceneLoad', BlockView.hideForce);
    loop.scene?.addChild(main);
  }
  if (main?.isValid) main.active = count > 0;
};

/** Takes all touches while it was shown more often than hidden. `SBMgr` does that by reasons. */
export const BlockView = {
  show: (): void => setCount(count + 1),
  hide: (): void => setCount(Math.max(0, count - 1)),
  showMoment(seconds = 0.5): void {
    BlockView.show();
    const callOff = clock.after(seconds * 1000, () => {
      pending.delete(callOff);
      BlockView.hide();
    });
    pending.add(callOff);
  },
  hideForce(): void {
    for (const callOff of pending) callOff();
    pending.clear();
    setCount(0);
  },
};
