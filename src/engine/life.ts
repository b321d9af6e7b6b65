import type { Component } from './component.ts';
import { report } from './log.ts';
import type { Node, Painter } from './node.ts';

/** What the loop needs to know of nodes and components as they come and go. */
export const life = {
  /** Components that were enabled and wait for their start. */
  starting: [] as Component[],
  /** The enabled components that do something every frame, in the order in which they were enabled. */
  updating: new Set<Component>(),
  /** Destroyed nodes that still stand in their parent's list. */
  trash: [] as Node[],
  /** Pictures and texts that changed and wait to be laid out. */
  stale: [] as Painter[],
};

type Hook = 'onLoad' | 'onEnable' | 'start' | 'update' | 'lateUpdate' | 'onDisable' | 'onDestroy';

/** An exception costs only the hook. This runs for every update, so it makes no closure and no text. */
export const callHook = (component: Component, hook: Hook, dt?: number): void => {
  try {
    component[hook]?.(dt!);
  } catch (error) {
    report.error(`${component.constructor.name}.${hook} failed`, error);
  }
};

export const load = (component: Component): void => {
  if (component.stage.loaded || !component.isValid) return;
  component.stage.loaded = true;
  callHook(component, 'onLoad');
};

export const disable = (component: Component): void => {
  if (!component.stage.enabled) return;
  component.stage.enabled = false;
  life.updating.delete(component);
  callHook(component, 'onDisable');
};

/** Enables or disables a component as its switch and its node say. */
export const refreshEnabled = (component: Component): void => {
  const { stage } = component;
  if (!component.enabled || !component.node.activeInHierarchy) disable(component);
  else if (stage.loaded && component.isValid && !stage.enabled) {
    stage.enabled = true;
    if (component.update || component.lateUpdate) life.updating.add(component);
    if (!stage.started) life.starting.push(component);
    callHook(component, 'onEnable');
  }
};

/** Wakes a tree: first all load hooks, then all enable hooks, parents before children. */
export const activate = (root: Node): void => {
  const woken: Node[] = [];
  const wake = (node: Node) => {
    if (!node.active || node.activeInHierarchy || !node.isValid) return;
    node.activeInHierarchy = true;
    woken.push(node);
    node.children.forEach(wake);
  };
  wake(root);
  for (const node of woken) for (const component of [...node.components]) if (node.activeInHierarchy) load(component);
  for (const node of woken) {
    // a hook may have put it to sleep again
    if (!node.activeInHierarchy) continue;
    for (const component of [...node.components]) refreshEnabled(component);
    node.emit('active-changed', true);
  }
};

export const deactivate = (root: Node): void => {
  const slept: Node[] = [];
  const sleep = (node: Node) => {
    if (!node.activeInHierarchy) return;
    node.activeInHierarchy = false;
    slept.push(node);
    node.children.forEach(sleep);
  };
  sleep(root);
  for (const node of slept) {
    if (node.activeInHierarchy) continue;
    for (const component of [...node.components]) disable(component);
    node.emit('active-changed', false);
  }
};
