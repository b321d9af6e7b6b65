import type { Texture } from 'pixi.js';
import type { Tree } from './jsx.ts';
import type { SkeletonData } from './skeleton/data.ts';

/** A picture that a node can show. Without a screen it has its size and no texture. */
export interface SpriteFrame {
  readonly assetPath: string;
  /** In design units. */
  readonly width: number;
  readonly height: number;
  readonly slice?: readonly [number, number, number, number];
  readonly texture: Texture | null;
}

export interface SoundClip {
  readonly assetPath: string;
  readonly url: string;
  readonly seconds: number;
  /** The second of its file at which an excerpt begins. */
  readonly from?: number;
}

/** Anything else that is loaded by name. */
export interface DataAsset<T = unknown> {
  readonly assetPath: string;
  readonly data: T;
}

/** What can be loaded by name. */
export interface AssetTypes {
  frame: SpriteFrame;
  sound: SoundClip;
  prefab: DataAsset<Tree>;
  skeleton: DataAsset<SkeletonData>;
  json: DataAsset;
}
export type AssetKind = keyof AssetTypes;
