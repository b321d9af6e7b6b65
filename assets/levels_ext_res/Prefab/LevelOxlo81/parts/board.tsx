import { design, type Element, Particles, Sprite } from '#engine';
import { LevelOxlo_SubLevelBase } from '#levels/base/boards/LevelOxlo_SubLevelBase.ts';
import { WriteLevel_Utils_Audio } from '#levels/mixins/sounds/WriteLevel_Utils_Audio.ts';
import { Btn, Confetti } from '#skin';
import { Tutorial } from './pieces.tsx';

// biome-ignore format: many on a line
const sounds = [
  '4091_select', '4092_move', '4093_synthesis', '4094_dealcard', '4095_wrong', '4096_newslot', '4097_unlockslot',
  '4098_shuffle',
].map(name => `levels_ext_res/Prefab/LevelOxlo81/Sounds/${name}`);

/** The tray of the number-merge game; its script fills it. */
export const MergeBoard = ({ name, script }: { name: string; script: Element }): Element => (
  <node name={name} {...design}>
    <LevelOxlo_SubLevelBase />
    {script}
    <WriteLevel_Utils_Audio audiosClip={sounds} />
    <node name="level_mainLayer" {...design}>
      <node name="lvStateNodeLayer" y={428} />
      <node y={-102}>
        <node name="sdl_game_baseplate" y={-4}>
          <Sprite />
        </node>
        <node name="gridLayer" />
        <node name="moveItemLayer" />
        <node name="signLayer" />
      </node>
      <node name="synthesis" active={false} width={60} height={30}>
        <Particles
          frame="skin/specks/spark"
          rate={0}
          burst={34}
          seconds={0.1}
          life={[0.3, 0.5]}
          speed={[220, 560]}
          gravity={[0, -300]}
          spin={[-360, 360]}
          sizes={[50, 64, 10]}
          opacities={[255, 255, 255, 0]}
          plays={false}
        />
      </node>
      <Confetti name="cheer" active={false} />
      <node name="ownButtons" y={-590}>
        <Btn name="xiPaiBtn" kind="video" x={45} width={190} text="洗牌" active={false} />
        <Btn name="faPaiBtn" size="XL" x={-215} width={286} text="研发" />
        <Btn name="mergeBtn" kind="sure" x={260} width={190} text="升级" />
      </node>
      <Tutorial />
    </node>
  </node>
);
