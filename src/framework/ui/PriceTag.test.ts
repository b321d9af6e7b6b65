/*
 * Checks that a PriceTag restyles a copied label, not just a new one. The first tag turns its
 * label red before the copy is made, so the second starts with red figures and no outline.
 */
import { expect, test } from 'vitest';
import { copy, Label, loop, Node, Sprite } from '#engine';
import { PriceTag } from './PriceTag.ts';

test('a price copied from one that was too high is white again when the player has enough', () => {
  const first = new Node('price');
  first.addComponent(Sprite);
  first.addComponent(PriceTag);
  first.addChild(new Node('lab')).addComponent(Label);
  const scene = new Node('scene');
  scene.addChild(first);
  loop.changeScene(() => scene);
  loop.step(0.1);
  first.getComponent(PriceTag)!.enough = false;

  const second = scene.addChild(copy(first));
  const label = second.getComponentInChildren(Label)!;
  expect(label).toMatchObject({ color: 0xd8382b, outline: null });
  // The change must restore both colour and outline.
  second.getComponent(PriceTag)!.enough = true;
  expect(label).toMatchObject({ color: 0xffffff, outline: 0x8a4412 });
});
