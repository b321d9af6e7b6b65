/*
 * Builds the bars that frame the hall: money, clock, task and travel buttons above, four large
 * round buttons below, and a middle layer for flying money. `Widget` ties the upper bar to the top
 * edge and the lower one to the bottom, so they part on a taller screen. The tree holds looks,
 * places and starting visibility, while the hall components mounted on its nodes bring the
 * behaviour. Several of them are given node names as strings, so a renamed node needs the same
 * change in those props.
 */
import { Button, design, type Element, Sprite, Widget } from '#engine';
import { ComFlyMoney } from '#framework';
import { IQAmountComp } from '#hall/economy/IQAmountComp.ts';
import { ItemAmountComp } from '#hall/economy/itemWidgets.ts';
import { HallTMainTaskBtn } from '#hall/places/HallTMainTaskBtn.ts';
import { HallTopUIBottom } from '#hall/places/HallTopUIBottom.ts';
import { HallTopUITop } from '#hall/places/HallTopUITop.ts';
import { HallTopUIView } from '#hall/places/HallTopUIView.ts';
import { TimeAmountComp } from '#hall/places/TimeAmountComp.ts';
import { HeadIconComp } from '#hall/screens/HeadIconComp.ts';
import { HallBtnAddDestop, HallBtnFanKui, HallBtnGongGao, HallBtnWelfare } from '#hall/social/hallButtons.ts';
import { RecordScreenTime } from '#hall/social/RecordScreenTime.ts';
import { RedPointPhoneShake } from '#phone/shell/RedPointPhoneShake.ts';
import { Badge, Board, Btn, Counter, colors, Icon, IconBtn, RedDot, Text } from '#skin';
import { RedPointTopUIBtnGoout } from '#story/dots/redPoints.ts';
import { Entry } from './parts/entry.tsx';

/**
 * `rows` holds the heights of the two lines in the upper bar, from the middle of `nodeTop`. With a
 * height of 136, the money at 34 lies 34 below the top edge, and the clock and buttons at -28 lie
 * 96 below it.
 */
const bars = 'AllView/MainRes/Bars/';
const things = 'Texture/Things/';
const rows = [34, -28];

/**
 * `name` and `frame` are taken out because they need work; `text`, `x` and the children pass
 * through `rest`. The pressed picture is found by its ending, so "phone" needs both "phone" and
 * "phoneDown" among the bars. The fixed `y` and `side` come after the spread and keep the row
 * even.
 */
const Knob = ({
  name,
  frame,
  ...rest
}: {
  name: string;
  frame: string;
  text: string;
  x?: number;
  children?: Element;
}) => <IconBtn {...rest} name={name} y={6} side={112} frame={bars + frame} pressed={`${bars + frame}Down`} />;

/**
 * `btnStoryLine`, `btnOutside` and `nodeRich` share x 273 in the second row and none starts
 * hidden, so they lie on one another until their visibility is set. `btnGoout` and `btnBackHome`
 * share the middle of the lower bar in the same way, and `sprNight` waits hidden on the spot of
 * `sprDay`. The side entries step down by 100, from -102 to -302, and their `Widget` measures from
 * the screen, not from the bar. The bands are 1002 wide, from -126 to 876 on the map, to cover a
 * tablet too. `nodeMid` comes last, so that a flying note passes over both bars.
 */
export default (
  <node name="HallTopUIView" {...design}>
    <HallTopUIView />
    <node name="nodeTop" width={design.width} height={136}>
      <Widget top={0} centerX={0} />
      <HallTopUITop />
      <ComFlyMoney sprMoney="note" parentNode="nodeMid" endNode="labMoneyIcon" />
      <node y={-10} width={1002} height={156}>
        <Sprite frame="skin/frames/band" />
      </node>
      <node name="btnHead" x={-309} y={3} width={112} height={112}>
        <Button />
        <node name="sprHead" y={3} width={98} height={98}>
          <Sprite />
          <HeadIconComp />
        </node>
        <node>
          <Sprite frame={`${bars}ring`} />
        </node>
      </node>
      <node name="moneyLayer" y={rows[0]}>
        <Counter name="labMoney" x={-97} width={256}>
          <ItemAmountComp length={2} />
        </Counter>
        <Counter name="labIQ" icon={`${things}prestige`} x={172} width={200}>
          <IQAmountComp />
        </Counter>
      </node>
      <Board kind="dark" x={36} y={rows[1]} width={264} height={48}>
        <TimeAmountComp />
        <Icon name="sprDay" frame={`${things}sun`} x={-106} side={42} />
        <Icon name="sprNight" frame={`${things}moon`} x={-106} side={42} active={false} />
        <Text name="labGameDay" look="light" size={26} x={-26} width={104} height={36} />
        <Text name="labGameTime" look="light" size={26} color={colors.lamp} x={74} width={84} height={38} />
      </Board>
      <node name="nodeTask" x={-174} y={rows[1]}>
        <HallTMainTaskBtn />
        <Board kind="plaque" name="nodeTaskDesc" x={-64} y={-84} anchor={[0, 0.5]} width={590} height={112}>
          <Text
            name="labMainTaskDesc"
            look="small"
            size={26}
            align="left"
            x={24}
            y={4}
            wrap
            lineHeight={34}
            width={542}
            height={72}
          />
        </Board>
        <Btn name="btnTask" kind="quiet" size="S" width={134} icon={`${bars}task`} text="任务" />
      </node>
      <Btn name="btnStoryLine" size="S" x={273} y={rows[1]} width={186} icon={`${bars}map`} label="labStoryLineTime" />
      <Btn name="btnOutside" size="S" x={273} y={rows[1]} width={186} icon={`${bars}street`} text="乡镇" />
      <node name="nodeRich" x={273} y={rows[1]}>
        <Btn name="btnRich" size="S" width={186} icon={`${bars}city`} text="城市" />
      </node>
      <IconBtn name="btnSetting" x={326} y={rows[0]} side={56} frame={`${things}settings`} />
      <Entry name="btnFanKui" picture="feedback" text="反馈" y={-102}>
        <Widget left={2.5} to="screen" />
        <HallBtnFanKui />
      </Entry>
      <Entry name="btnWelfare" picture="welfare" text="福利" y={-202}>
        <Widget left={2.5} to="screen" />
        <HallBtnWelfare />
      </Entry>
      <node name="btnGongGao" active={false}>
        <HallBtnGongGao />
      </node>
      <node name="nodeVideo" active={false}>
        <node name="btnVideo" />
        <Text name="labVideoTime" look="sign">
          <RecordScreenTime />
        </Text>
      </node>
      <node name="nodeAddDestop" active={false}>
        <Entry name="btnAddDestop" picture="desktop" text="桌面" y={-302}>
          <Widget left={2.5} to="screen" />
          <HallBtnAddDestop />
        </Entry>
      </node>
    </node>
    <node name="nodeBottom" width={design.width} height={160}>
      <Widget bottom={0} centerX={0} />
      <HallTopUIBottom />
      <node y={-30} width={1002} height={100} color={0x1e3054}>
        <Sprite frame="skin/pieces/white" />
      </node>
      <node y={18} width={1002} height={46}>
        <Sprite frame={`${bars}drift`} mode="tiled" />
      </node>
      <Knob name="btnPhone" frame="phone" text="手机" x={-250}>
        <node name="sprPhone" y={5}>
          <Sprite frame={`${bars}phoneStill`} />
        </node>
        <node name="sprPhoneShake" y={5} active={false}>
          <Sprite frame={`${bars}phoneRinging`} />
        </node>
        <Badge name="sprPhoneName" x={118} y={-14} text="新消息" active={false} />
        <RedDot name="sprRedPoint" x={44} y={38} active={false} />
        <RedPointPhoneShake
          sprRedPoint="sprRedPoint"
          sprPhone="sprPhone"
          sprPhoneShake="sprPhoneShake"
          sprPhoneName="sprPhoneName"
        />
      </Knob>
      <Knob name="btnGoout" frame="out" text="出门">
        <RedDot x={42} y={42} active={false} />
        <RedPointTopUIBtnGoout sprRedPoint="redDot" />
      </Knob>
      <Knob name="btnBackHome" frame="home" text="回家">
        <Icon name="scene_tanhao" frame={`${bars}alarm`} x={42} y={46} side={52} active={false} />
      </Knob>
      <Knob name="btnBag" frame="bag" text="背包" x={250} />
    </node>
    <node name="nodeMid" {...design}>
      <node name="note" active={false}>
        <Sprite frame={`${things}note`} />
      </node>
    </node>
  </node>
);
