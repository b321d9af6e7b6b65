/** The largest screw board: each second every other plank falls anew, and the rest swing on one screw. */
import { physics } from '#engine/physics';
import { screwLevels } from '#levels/entry/MiniGameConfig.ts';
import { loadLayout } from '#levels/screws/boards/index.ts';
import { enterBoard } from '#levels/screws/player.ts';
import { run as wait } from '../../tests/player.ts';
import { playScene } from './bare.ts';
import { openTown } from './town.ts';

/**
 * It enters the board with the most pieces, takes nails out of its lit blocks and notes where each
 * block then is. `hangUp` puts them back there once in 60 frames, so the same fall repeats for as
 * long as the bench runs. For `bare`, the world is stepped directly once `playScene` is through.
 */
export const run = async (which: string): Promise<void> => {
  await openTown();
  const layouts = await Promise.all(screwLevels.map(level => loadLayout(`${level}_A`)));
  const sizes = layouts.map(({ layers }) => layers.flat().length);
  const { VeRuvArGame: game } = await enterBoard(sizes.indexOf(Math.max(...sizes)) + 1);
  await wait(1);
  const lit = game.blocks.filter(block => block.node.activeInHierarchy && !block.isDimmed);
  const starts = lit.map((block, i) => {
    const nails = [...block.nailMgr.getNailList()];
    // Even blocks lose all their nails and fall; odd ones keep the first and swing on it.
    for (const nail of nails.slice(i % 2)) {
      game.removeNail(nail);
      nail.node.active = false;
    }
    game.updateBlockAwakeByNail(nails[0]);
    const body = block.getRigidBody()!.made!;
    // The position is copied, since planck hands out its own vector, which would move along with
    // the body.
    return { body, place: { ...body.getPosition() }, angle: body.getAngle() };
  });
  const hangUp = (frame: number) => {
    if (frame % 60) return;
    for (const { body, place, angle } of starts) {
      body.setTransform(place, angle);
      // A new place leaves the speed as it was, so both speeds are cleared, or each fall would
      // start faster than the last. A body that has gone to sleep must also be woken to fall
      // again.
      body.setLinearVelocity({ x: 0, y: 0 });
      body.setAngularVelocity(0);
      body.setAwake(true);
    }
  };
  await playScene(which, hangUp);
  if (which !== 'bare') return;

  // the same world goes on under the recorded pictures, and tells nobody of its contacts
  const world = Object.assign(physics.world!, { _listeners: {} });
  let frame = 0;
  const step = () => {
    requestAnimationFrame(step);
    hangUp(frame++);
    world.step(1 / 60);
  };
  step();
};
