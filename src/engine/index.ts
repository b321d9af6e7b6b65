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
  to,
} from './animate.ts';
export { assets, Bundle, type Done } from './assets.ts';
export type { AssetKind, AssetTypes, DataAsset, SpriteFrame } from './assetTypes.ts';
export { pictureBudget } from './budget.ts';
export { clock } from './clock.ts';
export { Component, settings, withSettings } from './component.ts';
export { copy } from './copy.ts';
export { Camera } from './display/camera.ts';
export { FrameAnimation } from './display/frameAnimation.ts';
export { Graphics } from './display/graphics.ts';
export { Label } from './display/label.ts';
export { isLastPictureKept, keepLastPicture } from './display/lastPicture.ts';
export { Mask } from './display/mask.ts';
export { Particles } from './display/particles.ts';
export { RichText } from './display/richText.ts';
export { Sprite } from './display/sprite.ts';
export { type EasingName, easings } from './easing.ts';
export { Events } from './events.ts';
export { Missing } from './files.ts';
export { type Box, crossesPolygon, isInPolygon, type Point, polygonsMeet, union } from './geometry.ts';
export { type HttpRequest, http } from './http.ts';
export type { Element, NodeProps, Part, Tree } from './jsx.ts';
export { guarded, report } from './log.ts';
export { loop } from './loop.ts';
export { type Bundles, design, type Manifest } from './manifest.ts';
export { Node } from './node.ts';
export { NodePool } from './pool.ts';
export { assetsOf, make } from './prefab.ts';
export { Canvas, sceneRoot, scenes } from './scenes.ts';
export { screen } from './screen.ts';
export { sound } from './sound.ts';
export { storage } from './storage.ts';
export { placeholder } from './textures.ts';
export { tilt } from './tilt.ts';
export { timers } from './timers.ts';
export { middleOf, type Touch, TouchEvent, touch } from './touch.ts';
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
export { drawing, openWindow } from './window.ts';
