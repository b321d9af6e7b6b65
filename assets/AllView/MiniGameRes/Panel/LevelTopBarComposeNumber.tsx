/*
 * Lays out the bar of the merge level: gold at the top, a row of buttons at the bottom, and the
 * tutorial over them, as it comes last.
 */
import { Widget } from '#engine';
import { ComFlyMoney } from '#framework';
import { HeChengNumBtnFaPai } from '#levels/merge/bar/HeChengNumBtnFaPai.ts';
import { LevelTopBarComposeNumber } from '#levels/merge/bar/LevelTopBarComposeNumber.ts';
import { Board, Btn, Gold, Icon, Text } from '#skin';
import { art, Tutorial } from '../../../levels_ext_res/Prefab/LevelOxlo81/parts/pieces.tsx';
import { TopBar } from './parts/topBar.tsx';

/**
 * The three buttons fill the row of 716 from -358 to 358, with gaps of 19 between them; a change
 * of one width or x has to be balanced in the others. The middle button starts hidden. The flying
 * money refers to its picture by name, so sprNote has to match the hidden icon near the end.
 */
export default (
  <TopBar
    name="LevelTopBarComposeNumber"
    tests={['btnTestWin', 'btnTestLose', 'btnMaxCard']}
    top={<Gold y={14} width={216} />}
  >
    <LevelTopBarComposeNumber />
    <ComFlyMoney sprMoney="sprNote" parentNode="nodeMiddle" endNode="labGoldIcon" />
    <node width={716} height={142}>
      <Widget bottom={0} />
      <Btn name="xiPaiBtn" kind="video" x={45} width={196} text="洗牌" active={false} />
      <Btn name="faPaiBtn" size="XL" x={-215} width={286}>
        <HeChengNumBtnFaPai />
        <Text name="labStr" look="carved" size={40} y={26} text="研发" />
        <Board name="sprBtnBg" kind="dark" y={-19} width={212} height={38} />
        <Icon name="costIcon" side={46} x={-86} y={-19} />
        <Text name="labCost" look="light" size={26} x={18} y={-19} width={150} height={36} text="9999万" />
      </Btn>
      <Btn name="mergeBtn" kind="sure" x={260} width={196} icon={art('arrow')} text="升级" />
    </node>
    <node name="rewardStart" y={330} />
    <Icon name="sprNote" frame="Texture/Things/notes" side={76} active={false} />
    <Tutorial />
  </TopBar>
);
