import { animate, copy, loop, type Node, type Point, set, to } from '#engine';
import { Level } from '../../base/Level.ts';
import { nodesNamed } from './Level_CCC_EventOperationBase.ts';

/** Outside a level it never runs. */
const createLevelScheduleOnce = (fn: () => void, dt: number): void => {
  loop.scene?.child('Canvas')?.getComponent(Level)?.scheduleOnce(fn, dt);
};

/** It is seen only on its way. */
const moveToAc = (node: Node, dt: number, position: Point, arrived?: () => void): void => {
  animate(node, set({ opacity: 255 }), to(dt, { position }), set({ opacity: 0 }), () => arrived?.());
};

/** Money that flies to where it belongs. */
export const LevelOxlo_moneyActionWrapperUtils = {
  createLevelScheduleOnce,
  moveToAc,
  getEndPosNodeList: (root: Node, name = 'endPos'): Node[] => nodesNamed(root, name),

  /** A copy for each target; one sets out as the one before arrives. */
  moveToAim(targets: readonly Node[], source: Node, dt: number, arrived?: (index: number, last: number) => void): void {
    for (const [i, target] of targets.entries())
      createLevelScheduleOnce(() => {
        const flying = Object.assign(source.parent!.addChild(copy(source)), { active: true, opacity: 255 });
        moveToAc(flying, dt, source.parent!.toLocal(target.worldPosition), () => arrived?.(i, targets.length - 1));
      }, i * dt);
  },
};
