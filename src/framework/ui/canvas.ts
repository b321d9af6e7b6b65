import { loop, type Node } from '#engine';

/** The node on which the running scene's screens stand. */
export const canvasOf = (): Node | null => loop.scene?.find('Canvas') ?? null;
