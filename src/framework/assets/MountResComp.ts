import { type AssetTypes, Component, settings } from '#engine';

/** Keeps assets with a prefab that its scripts need later: they load together with it. */
export class MountResComp extends Component {
  static settings = settings({ audiosClip: 'sound', prefabs: 'prefab', spriteFrames: 'frame' });
  audiosClip: AssetTypes['sound'][] = [];
  prefabs: AssetTypes['prefab'][] = [];
  spriteFrames: AssetTypes['frame'][] = [];
}
