import { type Box, type Point, screen } from '#engine';

const pointConvertGLtoUI = ({ x, y }: Point): Point => ({ x, y: screen.height - y });

/** From the world, whose origin is at the bottom, to an origin at the top. */
export const CoordinateSystem = {
  pointConvertGLtoUI,
  pConvertGLtoUI: pointConvertGLtoUI,
  rectConvertGLtoUI: ({ x, y, width, height }: Box): Box => ({
    ...pointConvertGLtoUI({ x, y: y + height }),
    width,
    height,
  }),
};
