// What a player sees of a thing in the hand. None of it changes where the thing is, or what it touches when let go.
import { animate, by, copy, type Node, Sprite, stopAnimations, type TouchEvent, to } from '#engine';
import { TouchUtils } from '#framework';
import { playClick } from '../../mixins/gestures/touches.ts';

const restingScales = new WeakMap<Node, { scaleX: number; scaleY: number }>();
const doubles = new WeakMap<Node, Node>();

const setRim = (node: Node, rim: number): void => {
  for (const sprite of node.getComponentsInChildren(Sprite)) sprite.rim = rim;
};

/** It comes a little closer, and gets a white rim. */
export const pickUp = (node: Node): void => {
  putDown(node);
  arrive(node);
  const { scaleX, scaleY } = node;
  restingScales.set(node, { scaleX, scaleY });
  animate(node, to(0.12, { scaleX: scaleX * 1.15, scaleY: scaleY * 1.15 }, 'backOut')).tag = pickUp;
  setRim(node, 6);
  playClick();
};

export const putDown = (node: Node): void => {
  stopAnimations(node, pickUp);
  Object.assign(node, restingScales.get(node));
  restingScales.delete(node);
  setRim(node, 0);
};

/** The thing is at home at once, and can be taken again; a double is seen to fly there. */
export const showWayBack = (node: Node, sendHome: () => void, event?: TouchEvent): void => {
  const double = node.parent!.addChild(copy(node));
  double.name = 'wayBack';
  doubles.set(node, double);
  sendHome();
  node.view.renderable = false;
  animate(double, to(0.2, { position: double.parent!.toLocal(node.worldPosition) }, 'quadOut'), () => {
    arrive(node);
    if (event) shakeHead(node, event);
  });
};

const arrive = (node: Node): void => {
  doubles.get(node)?.destroy();
  if (node.isValid) node.view.renderable = true;
};

/** Home again after a drop that found nothing. A tap was no drop, and a block no mistake. */
export const shakeHead = (node: Node, event: TouchEvent): void => {
  if (!node.isValid || event.touch.isSpent || TouchUtils.isClick(event)) return;
  animate(node.view.pivot, ...[8, -16, 14, -10, 4].map(x => by(Math.abs(x) / 170, { x }, 'quadInOut')));
};
