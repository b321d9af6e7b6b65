import { type Canvas, design, screen } from '#engine';

/** Every scene is drawn for the one design size, so whatever makes up for another has nothing to do. */
export const ResolutionPolicyUtils = {
  /** All of the design stays visible: by its height in wide windows, by its width in narrow ones. */
  fitBase750(canvas: Canvas): void {
    canvas.fit = 'all';
  },
  getScreenRateBase750: (): number => 1,
  getScreenRateBase852(): number {
    const rates = [screen.height / design.height, screen.width / design.width];
    const isFitToHeight = screen.fit !== 'width' && screen.width / screen.height >= 852 / 1134;
    return isFitToHeight ? Math.min(...rates) : Math.max(...rates);
  },
  fitBottomHeightBase750: (): number => 1,
  fitTopHeightBase750: (): number => 1,
};
