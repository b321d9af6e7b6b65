/*
 * Checks how the two sets of label tools cut, measure and write texts, with the engine's loop
 * stepped by hand for the typewriter.
 */
import { beforeEach, expect, test } from 'vitest';
import { Label, loop, Node, RichText } from '#engine';
import { expectErrors, logged } from '../../../tests/log.ts';
import { Label2DUtils } from './Label2DUtils.ts';
import { LabelUtils } from './LabelUtils.ts';

let node: Node;
// A new node each time, so components added by one test don't turn up in the next.
beforeEach(() => {
  loop.reset();
  node = loop.root.addChild(new Node('words'));
});

test('too long a text ends in dots', () => {
  // A line holds floor((100 - 2) / (20 + 2)) = 4 letters, so four fit and six are cut to three and
  // the dots.
  node.setSize(100, 40);
  node.addComponent(Label, { size: 20 });
  Label2DUtils.setStringPPP(node, 'abcd');
  expect(Label2DUtils.getString(node)).toBe('abcd');
  Label2DUtils.setStringPPP(node, 'abcdef');
  expect(Label2DUtils.getString(node)).toBe('abc...');

  expect(Label2DUtils.getStringPPPByStrLength('abcdef', 4)).toBe('abcd...');
  // The reserve takes 3 off the limit for the dots and leaves 1 for letters; without it the dots
  // come on top.
  expect(Label2DUtils.getStringPPPByStrLength('abcdef', 4, true)).toBe('a...');
  // Each of these letters counts 2, so two use up the 4 and all three need 6.
  expect(Label2DUtils.getStringPPPByStrLength('雪中镇', 4)).toBe('雪中...');
  expect(Label2DUtils.getStringPPPByStrLength('雪中镇', 6)).toBe('雪中镇');
});

test('the height of a text counts its lines, with the line height that it has by itself', () => {
  node.setSize(100, 40);
  const label = node.addComponent(Label, { size: 20, text: '一二三四五' });
  // Five letters at 4 a line make 2 lines; the height falls back to 20 * 1.25 = 25, and 2 * 25 +
  // 25 - 20 = 55.
  expect(Label2DUtils.getFixWidthLabHeight(node)).toBe(55);
  label.lineHeight = 30;
  // 2 * 30 + 30 - 20.
  expect(Label2DUtils.getFixWidthLabHeight(node)).toBe(70);
});

test('only the newer tools write rich texts', () => {
  expectErrors('LabelUtils 找不到label组件');
  const rich = node.addComponent(RichText, { text: 'old' });
  LabelUtils.setString(node, 'new');
  expect([rich.text, logged.length]).toEqual(['old', 1]);
  Label2DUtils.setString(node, 'new');
  // Still one entry: the newer tool found the rich text and reported nothing.
  expect([rich.text, logged.length]).toEqual(['new', 1]);
});

test('a typewriter writes letter by letter and tells once', () => {
  node.addComponent(Label);
  const seen: string[] = [];
  LabelUtils.setStringOneByOne(node, '雪🔥镇', () => seen.push('done'), 0.1);
  for (let i = 0; i < 5; i++) {
    loop.step(0.1);
    seen.push(LabelUtils.getString(node));
  }
  // `done` comes before the full text because it is called inside the third step, and the text is
  // read only after that step.
  expect(seen).toEqual(['雪', '雪🔥', 'done', '雪🔥镇', '雪🔥镇', '雪🔥镇']);
});
