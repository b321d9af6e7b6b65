import { Component, type SpriteFrame, settings } from '#engine';

/** Pictures that come with a scene, for its script to choose from. */
export class WriteLevel_Com_SprFrame extends Component {
  static settings = settings({ sprFrameList: 'frame' });
  sprFrameList: SpriteFrame[] = [];

  getSprFrameList(): SpriteFrame[] {
    return this.sprFrameList;
  }
  getSprFrame(index: number): SpriteFrame {
    return this.sprFrameList[index];
  }
  getSprFrameCount(): number {
    return this.sprFrameList.length;
  }
}
