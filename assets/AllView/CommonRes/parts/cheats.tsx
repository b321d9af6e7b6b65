/*
 * Builds the body that both cheat panels share. `Cheats` stacks fixed lines for gold and items
 * above a scrolling column of switches, and the item list lies over that column in the same frame.
 * Small helpers keep everything to one width, and the node names are the same in both panels,
 * while the title, height, script, ring toss wording and extra lines come from the caller.
 */
import { Button, type Element, Layout, Mask, type NodeProps, ScrollView } from '#engine';
import { Board, Btn, Field, gap, Icon, money, Panel, Text, touchSize } from '#skin';

/**
 * Node properties and optional children, plus whatever a part adds through `More`.
 */
type Props<More = object> = NodeProps & { children?: Element } & More;

/**
 * Width of the whole content; left-aligned texts start from `-width / 2`, which is -314.
 */
const width = 628;
/** Where the button of a line stands, and the field before it. */
const end = { x: 218, width: 192, size: 'M' } as const;
/**
 * Spans -314 to 110, and `end` spans 122 to 314, so together they fill the line with a gap of 12.
 * Change one and the other has to follow.
 */
const field = { x: -102, width: 424 };

/**
 * Stacks its children downwards. `width` follows the spread, so a caller can set name, place or
 * anchor but not the width.
 */
const Column = ({ children, ...node }: Props): Element => (
  <node {...node} width={width}>
    <Layout kind="column" spacingY={gap.small} />
    {children}
  </node>
);
/**
 * One row of controls, which are placed by their own x. Both sizes follow the spread and can't be
 * overridden.
 */
const Line = ({ children, ...node }: Props): Element => (
  <node {...node} width={width} height={touchSize}>
    {children}
  </node>
);
/**
 * Small caption over a group, starting 8 in from the left edge, at x -306.
 */
const Heading = ({ text }: { text: string }): Element => (
  <node width={width} height={52}>
    <Text look="hint" size={26} align="left" x={8 - width / 2} y={-6} text={text} />
  </node>
);

/** An override, and under it the values that it can take. */
const Choice = (
  props: NodeProps & { text: string; toggle: string; label: string; list: string; values: Record<string, string> },
): Element => {
  // What is left in `node`, such as `name` and `active`, goes to the column, so `active={false}`
  // hides the switch together with its values.
  const { text, toggle, label, list, values, ...node } = props;
  // The list starts inactive, which leaves only the switch in view. In `values` each key becomes a
  // button's node name and each value its wording in brackets. Three buttons of 204 take 612 of
  // 628, leaving 16 for the two gaps, so a fourth would run over the edge.
  return (
    <Column {...node}>
      <Board width={width} height={touchSize + 8}>
        <Text align="left" x={24 - width / 2} y={3} text={text} />
        <Btn name={toggle} label={label} kind="quiet" size="M" x={180} y={3} width={236} text="【正常变动】" />
      </Board>
      <Line name={list} active={false}>
        <Layout spacingX={gap.small} />
        {Object.entries(values).map(([name, words]) => (
          <Btn name={name} kind="sure" size="M" width={204} text={`【${words}】`} />
        ))}
      </Line>
    </Column>
  );
};

/** The lines of the full panel that act on a typed text. */
export const typedLines = (
  <>
    <Heading text="任务、存档与道具（导入后重启生效）" />
    <Column name="ScrollViewEdit">
      <Line>
        <Field name="boxSv" x={-124} width={380} />
        <Btn name="btnSv" size="M" x={194} width={240}>
          <Text name="labSv" look="carved" size={22} lineHeight={25} wrap y={4} width={200} height={54} />
        </Btn>
      </Line>
    </Column>
  </>
);

interface CheatsProps {
  name: string;
  title: string;
  /**
   * Has to be well above 364, since the scrolling part gets only what is left over.
   */
  height: number;
  /** What this panel calls the ring toss. */
  toss: string;
  /**
   * The panel's own script, placed as the first child of its panel.
   */
  script: Element;
  /**
   * Extra lines for the end of the scrolling column; leaving them out adds nothing.
   */
  children?: Element;
}

/** Gold and items on top; under them all else scrolls, or gives way to the list of items. */
export const Cheats = ({ name, title, height, toss, script, children }: CheatsProps): Element => {
  // The panel's upper edge; the fixed lines hang from it, so they keep their distance at any
  // height.
  const top = height / 2;
  // The offset and the 364 belong together: they keep the area 316 below the panel's top and 48
  // above its bottom. At height 1200 it is 836 high and runs from 284 down to -552; at 930 it is
  // 566 high, from 149 to -417. Changing one number alone shifts both margins.
  const body = { y: -134, width, height: height - 364 };
  // Both scrolling contents are anchored at their top and placed at `body.height / 2`, so they
  // start at the frame's upper edge and grow downwards. The item list's `ScrollView` refers to
  // `addItemLayout` by name, so the two must be renamed together. The item list comes after the
  // switches and thus covers them when it is active. In the item line the select button ends at
  // -58, the amount field runs from -50 to 110 and the add button starts at 122, so none of them
  // can grow much.
  return (
    <Panel name={name} title={title} width={700} height={height}>
      {script}
      <Board kind="dark" name="nodeCurMoney" y={top - 90} width={420} height={50}>
        <Icon name="sprMoney" frame={money} x={-194} side={64} />
        <Text name="labMoney" look="light" x={18} width={350} height={40} />
      </Board>
      <Line name="nodeAddGold" y={top - 168}>
        <Field name="goldEditBox" {...field} placeholder="添加金币(纯数字)" />
        <Btn name="btnAddGold0" {...end} text="加金币" />
      </Line>
      <node name="ScrollViewTop" {...body}>
        <Mask />
        <ScrollView />
        <Column name="content" y={body.height / 2} anchor={[0.5, 1]}>
          <node name="ScrollViewBtn" width={width}>
            <Layout kind="grid" columns={2} spacingX={gap.small} />
            <Btn name="btnCheat" kind="quiet" size="M" width={310} />
          </node>
          <Heading text="运气" />
          <Choice
            name="nodeCirclePrice"
            text={`${toss}价格开关`}
            toggle="btnCirclePriceUp"
            label="labCirclePriceDesc"
            list="circlePriceList"
            values={{
              btnCirclePriceNormal: '正常变动',
              btnCirclePriceLowest: '必定最低',
              btnCirclePriceHightest: '必定最高',
            }}
          />
          <Choice
            name="nodeCircleBlinkBox"
            active={false}
            text={`${toss}盲盒开关`}
            toggle="btnCircleBlinkBoxUp"
            label="labCircleBlinkBoxDesc"
            list="circleBlinkList"
            values={{ btnCircleBlinkNormal: '正常变动', btnCircleBlinkBoxZhenZhu: '必出珍珠' }}
          />
          <Choice
            name="nodeOldStuffChance"
            text="古董开关"
            toggle="btnOldStuffChanceUp"
            label="labOldStuffDesc"
            list="OldStuffChanceList"
            values={{
              btnOldStuffChanceNormal: '正常变动',
              btnOldStuffChanceFake: '必出赝品',
              btnOldStuffChanceReal: '必出真品',
            }}
          />
          <Line name="nodeCircleFixSpeed">
            <Field name="boxCircleFixSpeed" {...field} placeholder="1-100" />
            <Btn name="btnCircleFixSpeed" {...end} text={`${toss}定速`} />
          </Line>
          {children}
        </Column>
      </node>
      <node name="nodeAddItems">
        <Line y={top - 262}>
          <Btn
            name="btnSelectItem"
            label="nodeAddItemsItemName"
            kind="quiet"
            size="M"
            x={-186}
            width={256}
            text="【道具选择】"
          />
          <Field name="itemEditBox" x={30} width={160} placeholder="数量" />
          <Btn name="btnAddItem" {...end} text="加道具" />
        </Line>
        <Board kind="well" name="itemList" {...body} active={false}>
          <Mask />
          <ScrollView content="addItemLayout" />
          <node name="addItemLayout" y={body.height / 2} anchor={[0.5, 1]}>
            <Layout
              kind="grid"
              columns={3}
              spacingX={gap.small}
              spacingY={gap.small}
              paddingTop={12}
              paddingBottom={12}
            />
            <Board name="btn" width={196} height={touchSize}>
              <Button />
              <Text name="itemName" look="small" y={3} width={176} height={40} />
            </Board>
          </node>
        </Board>
      </node>
    </Panel>
  );
};
