/*
 * Steps a film of three pictures through two rounds and checks which picture the sprite holds
 * after each step.
 */
import { afterEach, expect, test } from 'vitest';
import { FrameAnimation, loop, Node, Sprite } from '#engine';

afterEach(() => loop.reset());

test('shows its pictures in turn, keeps the last one to the end of its time and finishes once', () => {
  const node = new Node();
  const frames = ['a', 'b', 'c'].map(assetPath => ({ assetPath, width: 10, height: 10, texture: null }));
  const film = node.addComponent(FrameAnimation, { frames, seconds: 0.4, plays: 2 });
  loop.root.addChild(node);
  let ends = 0;
  film.onFinished = () => ends++;
  loop.step(0.1);
  film.play();
  const shown = Array.from({ length: 10 }, () => {
    loop.step(0.1);
    return node.getComponent(Sprite)!.frame!.assetPath;
  });
  // At 10 pictures a second c is reached at 0.2 and held until 0.4; the eighth step, at 0.8, ends
  // the second round.
  expect([shown.join(''), ends]).toEqual(['bccabccccc', 1]);
});
