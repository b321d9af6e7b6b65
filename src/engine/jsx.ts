import { Component, type ComponentClass } from './component.ts';
import type { Blend, Node } from './node.ts';

/** A prefab is a tree of these: data without functions, written as TSX. */
export interface Tree extends NodeProps {
  components: Part[];
  children: Tree[];
}

/** A component with its settings, standing inside the node that it belongs to. */
export interface Part {
  component: ComponentClass;
  settings: Record<string, unknown>;
}

export interface NodeProps {
  name?: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  /** Where in its box the node's place lies: [x, y], 0 to 1, from the left bottom. Default the middle. */
  anchor?: [number, number];
  angle?: number;
  scale?: number | [number, number];
  opacity?: number;
  color?: number;
  blend?: Blend;
  z?: number;
  active?: boolean;
}

export type Element = Tree | Part | readonly Element[] | string | number | boolean | null | undefined;

type Own<T> = Omit<T, Exclude<keyof Component, 'enabled'>>;
/** How a setting is written: nodes and assets by their names, everything else as it is. */
type Written<T> = T extends (...args: any[]) => unknown
  ? never
  : T extends Node | Component | { readonly assetPath: string }
    ? string
    : T extends (infer Item)[]
      ? Written<Item>[]
      : T;
type SettingsOf<C> = C extends abstract new () => infer T
  ? { [K in keyof Own<T> as Own<T>[K] extends (...args: any[]) => unknown ? never : K]?: Written<Own<T>[K]> }
  : never;

export namespace JSX {
  export type Element = import('./jsx.ts').Element;
  export type ElementType = 'node' | (new () => Component) | ((props: any) => Element);
  export type ElementClass = Component;
  export interface ElementChildrenAttribute {
    children: unknown;
  }
  export interface IntrinsicElements {
    node: NodeProps & { children?: Element | Element[] };
  }
  export type LibraryManagedAttributes<C, P> = C extends abstract new () => Component ? SettingsOf<C> : P;
}

export const jsx = (type: JSX.ElementType, props: any): Element => {
  if (type === 'node') {
    const { children, ...own } = props;
    const inside = [children].flat(Number.POSITIVE_INFINITY).filter(item => item && typeof item === 'object');
    return {
      ...own,
      components: inside.filter(item => 'component' in item),
      children: inside.filter(item => 'components' in item),
    };
  }
  if (type.prototype instanceof Component) return { component: type as ComponentClass, settings: props };
  return (type as (props: any) => Element)(props);
};
export const jsxs = jsx;
export const jsxDEV = jsx;
export const Fragment = ({ children }: { children?: Element }): Element => children;
