/*
 * Checks that `BaseComponent` sets `update` only for scripts with an update hook.
 */
import { expect, test } from 'vitest';
import { loop, Node } from '#engine';
import { BaseComponent } from './BaseComponent.ts';

test('a script is updated only when it has a hook for that, data first', () => {
  const heard: string[] = [];
  class Idle extends BaseComponent {}
  class Busy extends BaseComponent {
    /**
     * Declared ahead of `fupdateData` on purpose of the check: the expected order can't come from
     * the order of declaration.
     */
    fupdateUI(dt: number): void {
      heard.push(`ui ${dt}`);
    }
    fupdateData(dt: number): void {
      heard.push(`data ${dt}`);
    }
  }
  const node = loop.root.addChild(new Node());
  const idle = node.addComponent(Idle);
  node.addComponent(Busy);
  loop.step(0.5);
  expect(heard).toEqual(['data 0.5', 'ui 0.5']);
  expect(idle.update).toBeUndefined();
});
