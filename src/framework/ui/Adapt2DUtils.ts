import { design, type Node, screen, Widget } from '#engine';
import { Log } from '../core/Log.ts';

export const Adapt2dConst = {
  DESIGN_SCREEN_SIZE: design,
  DESIGN_HEIGHT_WIDTH_RADIO: design.height / design.width,
};

const isIPadScreen = (): boolean => screen.height / screen.width < Adapt2dConst.DESIGN_HEIGHT_WIDTH_RADIO;
const getRectMaxScaleForInsideScreen = (width: number, height: number): number =>
  Math.min(screen.width / width, screen.height / height);
const getAdaptNodeUseMaxScaleToFullToScreen = (): number => getRectMaxScaleForInsideScreen(design.width, design.height);

/** Fits views, drawn for the design's size, to the window. */
export const Adapt2DUtils = {
  DESIGN_SCREEN_SIZE: design,
  DESIGN_SCREEN_177_SIZE: design,
  /** Wider than the design, as tablets are. */
  isIPadScreen,
  isLowWidthScreen: (): boolean => screen.width / screen.height < design.width / design.height,
  getAdaptNodeUseMaxScaleToFullToScreen,
  adaptNodeUseMaxScaleToFullToScreen(node: Node | null): void {
    if (node) node.scale = getRectMaxScaleForInsideScreen(design.width, node.height);
    else Log.warn('AdaptUtils adaptNodeUseMaxScaleToFullToScreen node == null');
  },
  /** Moves a top bar down, by `lowest` at most, where less than the design is visible. */
  adaptSpecialNodeUseMaxScaleToFullToScreen(node: Node | null, lowest = -70): void {
    if (!node) return;
    const missing = (design.height * (getAdaptNodeUseMaxScaleToFullToScreen() - 1)) / 2;
    const offset = Math.max(lowest, Math.min(0, missing));
    const widget = node.getComponent(Widget);
    if (widget) {
      widget.top = isIPadScreen() ? 0 : (widget.top ?? 0) - offset;
      widget.align();
    } else node.y += offset;
  },
  /** How much wider the window would be than the design, were it as high. */
  getHideWidthScreenDiff: (): number => (screen.width * design.height) / screen.height - design.width,
  getRectMaxScaleForInsideScreen,
  adaptBgHeight2Screen(node: Node | null): void {
    if (!node) return Log.warn('AdaptUtils >>>>>>>> 15 node == null');
    if (screen.height > node.height) node.scale = screen.height / node.height;
  },
};
