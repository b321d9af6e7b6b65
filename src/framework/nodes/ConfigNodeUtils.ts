import { Label, type Node } from '#engine';

const text = (node: Node): string => node.getComponent(Label)!.text;

/** Settings that a prefab keeps as a label's text. */
export const ConfigNodeUtils = {
  getNumber: (node: Node): number => Number(text(node)),
  getJson: (node: Node): unknown => JSON.parse(text(node)),
};
