/*
 * Fixes the stacking order of the screens by one table of names and z-orders. The ordered list,
 * the lookup by name, the range check and the nodes on the canvas are all derived from it, so a
 * new layer needs an entry there and nothing else.
 */
import { Node, Widget } from '#engine';

/**
 * Keep the numbers rising: the list below takes the entries in the order written here and does not
 * sort them.
 */
const layers = {
  Bottom: 10,
  Bottom1: 20,
  Bottom2: 21,
  Bottom3: 22,
  BottomEnd: 29,
  Mid00: 30,
  Mid: 31,
  Mid1: 40,
  Mid2: 41,
  MidEnd: 49,
  MidMiniGameBegin: 50,
  MidMiniGame: 51,
  MidMiniGameTopBar: 52,
  MidMiniGameUI: 53,
  MidMiniGameUITop: 58,
  MidMiniGameEnd: 60,
  FlyMoney: 100,
  Top: 101,
  Comfirm: 102,
  Guide: 103,
  Guide01: 104,
  Tips: 105,
  TopSpecial: 106,
  InputBlock: 111,
  Feedback: 112,
  Debug: 121,
  TopestTouch: 131,
};

export type LayerName = keyof typeof layers;

/** The layers on which screens stand, from the lowest to the topmost. */
export const SceneLayerInfoList = Object.entries(layers).map(([name, zIndex]) => ({ name: name as LayerName, zIndex }));
export const SceneLayerMap = Object.fromEntries(SceneLayerInfoList.map(layer => [layer.name, layer])) as Record<
  LayerName,
  { name: LayerName; zIndex: number }
>;

/**
 * Both ends count: from Mid to Mid2 means 31 to 41 inclusive.
 */
export const isBetween = (zIndex: number, from: LayerName, to: LayerName): boolean =>
  zIndex >= layers[from] && zIndex <= layers[to];

/** Puts the layers on a scene's canvas. */
export const buildLayers = (canvas: Node): Map<LayerName, Node> =>
  new Map(
    SceneLayerInfoList.map(({ name, zIndex }) => {
      const layer = new Node(name);
      layer.zIndex = zIndex;
      layer.setSize(canvas.width, canvas.height);
      canvas.addChild(layer);
      layer.addComponent(Widget, { left: 0, right: 0, top: 0, bottom: 0 });
      return [name, layer];
    }),
  );
