/*
 * Loads a picture by its address at run time and puts it into a sprite that has no frame in the
 * markup.
 */
import { assets, Sprite } from '#engine';
import { Sample, Stage } from './parts/sample.tsx';

const address = 'res/_old_version_/torva/file/new/levels/WaiWeiRes/commonBG.png';

class Picture extends Sample {
  steps = { come: 'It came from its own address' };

  start(): void {
    assets.loadPicture(address, (_, frame) => {
      // Without a frame the sprite stays as it is and the step stays open.
      if (!frame) return;
      this.node.find('picture')!.getComponent(Sprite)!.frame = frame;
      this.done('come');
    });
  }
}

export default (
  <Stage name="Picture" title="A level picture">
    <Picture />
    <node name="picture" y={-130} width={500} height={900}>
      <Sprite />
    </node>
  </Stage>
);
