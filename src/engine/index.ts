export {
  type Animation,
  animate,
  blink,
  by,
  forever,
  parallel,
  repeat,
  type Step,
  sequence,
  set,
  stopAnimations,
  stopTag,
  to,
} from './animate.ts';
export { type AssetKind, type AssetTypes, assets, Bundle, type Done } from './assets.ts';
export { clock } from './clock.ts';
export { Component, type ComponentClass, settings } from './component.ts';
export { Camera } from './display/camera.ts';
export { FrameAnimation } from './display/frameAnimation.ts';
export { Graphics } from './display/graphics.ts';
export { Label } from './display/label.ts';
export { Mask, type Shape } from './display/mask.ts';
export { Particles } from './display/particles.ts';
export { RichText } from './display/richText.ts';
export { Sprite } from './display/sprite.ts';
export { type Easing, type EasingName, easings } from './easing.ts';
export { Events } from './events.ts';
export type { DataAsset, SoundClip, SpriteFrame } from './frame.ts';
export { crossesPolygon, isInPolygon, polygonsMeet, segmentsCross } from './geometry.ts';
export { type HttpAnswer, type HttpRequest, http } from './http.ts';
export type { Element, Tree } from './jsx.ts';
export { guarded, report } from './log.ts';
export { loop } from './loop.ts';
export type { Bundles, Manifest } from './manifest.ts';
export { type Box, copy, Node, type Point, union } from './node.ts';
export { NodePool } from './pool.ts';
export { make } from './prefab.ts';
export { Canvas, sceneRoot, scenes } from './scenes.ts';
export { design, type Fit, screen } from './screen.ts';
export { type SoundOptions, sound } from './sound.ts';
export { storage } from './storage.ts';
export { tilt } from './tilt.ts';
export { timers } from './timers.ts';
export { type Touch, type TouchEvent, touch, type WheelEvent } from './touch.ts';
export { BlockInput } from './widgets/blockInput.ts';
export { Button } from './widgets/button.ts';
export { EditBox } from './widgets/editBox.ts';
export { Layout } from './widgets/layout.ts';
export { PageView } from './widgets/pageView.ts';
export { ProgressBar } from './widgets/progressBar.ts';
export { ScrollView } from './widgets/scrollView.ts';
export { Slider } from './widgets/slider.ts';
export { Toggle, ToggleGroup } from './widgets/toggle.ts';
export { Widget } from './widgets/widget.ts';
export { openWindow } from './window.ts';
