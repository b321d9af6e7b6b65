/*
 * Runs a tap-to-remove scene under a two-step guide. Once ready, the level gives the guide its
 * steps, makes the things tappable and starts at step 1.
 */
import { Button } from '#engine';
import { cornersOf } from '#framework';
import { Level_CCC_guideMgr_Click } from '#levels/base/guide/Level_CCC_guideMgr_Click.ts';
import { LevelOxloBaseWrapper } from '#levels/base/LevelOxloBaseWrapper.ts';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { Guide } from '../../levels_ext_res/parts/guide.tsx';
import { Stage, Thing } from './parts/stage.tsx';

/** Things that vanish at a tap, and a guide that wants them in its order. */
class LevelGuided extends WithNodes('LevelGuided', LevelOxloBaseWrapper) {
  static resUtils = {};

  init_onReady(): void {
    const guide = new Level_CCC_guideMgr_Click(this, this.newPlayer);
    // The array index is raised by one for the guide, so gift and mail form step 1 and crown step
    // 2. The trophy belongs to no step.
    for (const [i, things] of [[this.gift, this.mail], [this.crown]].entries()) {
      const holes = things.map(thing => cornersOf(this.changeRectByScaleValue(thing.worldBox, 1.25, 1.25)));
      // One array serves as both the shown and the touch outline, so the two cannot differ.
      guide.addUiData(i + 1, { wPosListArr: holes, touch_wPosListArr: holes, isPenetrate: true, delayTime: 1 });
    }
    // The trophy gets a button too, so a tap destroys it although no step asks for it.
    for (const thing of this.things.children) thing.addComponent(Button).node.on('click', () => thing.destroy());
    guide.goto(1);
  }
}

export default (
  <Stage title="跟着光走" on={<LevelGuided />}>
    <node name="things">
      <Thing name="gift" icon="gift" x={-200} y={100} />
      <Thing name="mail" icon="mail" y={100} />
      <Thing name="crown" icon="crown" x={200} y={100} />
      <Thing name="trophy" icon="trophy" y={-140} />
    </node>
    <Guide />
  </Stage>
);
