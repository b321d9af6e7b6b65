import { type Element, Mask, Sprite } from '#engine';
import {
  Bar,
  Board,
  Btn,
  Burst,
  type ButtonKind,
  BuyBtn,
  CloseBtn,
  Corner,
  Counter,
  colors,
  Dialog,
  Icon,
  IconBtn,
  ItemCell,
  List,
  type Look,
  looks,
  MoneyBubble,
  Panel,
  Price,
  RedDot,
  Row,
  Screen,
  Shine,
  SlideBar,
  Smoke,
  Snow,
  Speech,
  Stamp,
  Steam,
  Switch,
  Tab,
  Tabs,
  Text,
} from '#skin';

const kinds: ButtonKind[] = ['buy', 'sure', 'video', 'quiet', 'danger'];

/** A piece with what it is called. */
const Shown = ({
  x,
  y,
  text,
  drop = 62,
  children,
}: {
  x: number;
  y: number;
  text: string;
  drop?: number;
  children: Element;
}): Element => (
  <node x={x} y={y}>
    {children}
    <Text look="hint" size={19} y={-drop} text={text} />
  </node>
);

const at = (i: number, step: number, from: number) => from + i * step;

/** Every shared piece of the screens in its states, on a page of 1500 × 2000. */
export default (
  <node name="sheet" width={1500} height={2000} scale={2 / 3} color={0xdce6ec}>
    <Sprite frame="skin/pieces/white" />
    <node y={160}>
      {kinds.map((kind, i) => (
        <Shown x={at(i, 290, -580)} y={760} text={`Btn ${kind}`}>
          <Btn
            name={`${kind}L`}
            kind={kind}
            text={{ buy: '购买', sure: '确定', video: '双倍领取', quiet: '以后再说', danger: '重置游戏' }[kind]}
          />
        </Shown>
      ))}
      {kinds.map((kind, i) => (
        <Shown x={at(i, 290, -580)} y={640} text={`pressed ${kind}`}>
          <node width={280 * 0.96} height={90 * 0.96}>
            <Sprite frame={`skin/buttons/${kind}LDown`} />
            <Text look={kind === 'quiet' ? 'head' : 'light'} size={32} text="按下" />
          </node>
        </Shown>
      ))}
      {kinds.map((kind, i) => (
        <Shown x={at(i, 290, -580)} y={530} text="size M, S" drop={54}>
          <Btn name={`${kind}M`} kind={kind} size="M" width={140} x={-68} text="中号" />
          <Btn name={`${kind}S`} kind={kind} size="S" width={120} x={72} text="小号" />
        </Shown>
      ))}
      <Shown x={-580} y={410} text="BuyBtn">
        <BuyBtn name="btnBuy" text="1.5万" />
      </Shown>
      <Shown x={-290} y={410} text="BuyBtn enough={false}">
        <BuyBtn name="btnShort" enough={false} text="1.5万" />
      </Shown>
      <Shown x={0} y={410} text="Btn off">
        <BuyBtn name="btnOff" off text="1.5万" />
      </Shown>
      <Shown x={230} y={410} text="Price">
        <Price text="800" />
      </Shown>
      <Shown x={400} y={410} text="CloseBtn">
        <CloseBtn />
      </Shown>
      <Shown x={520} y={410} text="IconBtn">
        <IconBtn name="btnIcon" frame="Texture/Things/bag" />
        <RedDot x={32} y={30} />
      </Shown>
      <Shown x={640} y={410} text="RedDot">
        <RedDot />
      </Shown>
      <Shown x={-460} y={290} text="Tabs, Tab">
        <Tabs>
          <Tab name="tabA" x={-180} on text="商品" />
          <Tab name="tabB" text="材料" />
          <Tab name="tabC" x={180} text="收藏" />
        </Tabs>
      </Shown>
      <Shown x={-130} y={290} text="Switch">
        <Switch name="btnOn" />
      </Shown>
      <Shown x={20} y={290} text="off">
        <Switch name="btnNo" on={false} />
      </Shown>
      <Shown x={270} y={290} text="SlideBar">
        <SlideBar progress={0.4} />
      </Shown>
      <Shown x={580} y={290} text="Bar">
        <Bar name="barA" progress={0.7} y={14} text="7/10" width={260} />
        <Bar name="barB" fill="Blue" progress={0.5} y={-26} width={260} />
      </Shown>
      {(['card', 'cardOn', 'cardOff', 'well', 'field', 'dark', 'bubble'] as const).map((kind, i) => (
        <Shown x={at(i, 152, -660)} y={150} text={`Board ${kind}`} drop={70}>
          <Board kind={kind} width={130} height={110} />
        </Shown>
      ))}
      <Shown x={440} y={150} text="ItemCell" drop={70}>
        <ItemCell frame="Texture/Icon/item_021" amount="12" side={110} />
      </Shown>
      <Shown x={580} y={150} text="Stamp" drop={70}>
        <Stamp text="已售空" />
      </Shown>
      <Shown x={690} y={150} text="Corner" drop={70}>
        <Corner text="任务" />
      </Shown>
      <Shown x={-440} y={-20} text="Row" drop={84}>
        <Row frame="Texture/Icon/item_020" text="名表" hint="一块走得很准的手表">
          <Btn name="btnGet" size="M" width={150} x={200} y={3} text="领取" />
        </Row>
      </Shown>
      <Shown x={70} y={-20} text="Speech" drop={84}>
        <Speech width={300} text="天冷，多囤点货！" />
      </Shown>
      <Shown x={350} y={-20} text="MoneyBubble" drop={84}>
        <MoneyBubble text="3.2万" />
      </Shown>
      <Shown x={590} y={-20} text="Counter" drop={84}>
        <Counter text="1万2345" />
      </Shown>
      {(Object.keys(looks) as Look[]).map((look, i) => (
        <node x={at(i % 4, 290, -580)} y={-190 - Math.floor(i / 4) * 90}>
          {look === 'light' && <Board kind="dark" width={260} height={64} />}
          <Text look={look} text={`${look} 文字 12`} />
        </node>
      ))}
      {Object.entries(colors).map(([name, color], i) => (
        <Shown x={at(i, 132, -660)} y={-460} text={name} drop={44}>
          <node width={110} height={56} color={color}>
            <Sprite frame="skin/pieces/white" />
          </node>
        </Shown>
      ))}
      <node x={-580} y={-860} width={750} height={1334} scale={0.42}>
        <Mask />
        <Panel name="viewA" title="Panel">
          <Text y={120} text="Children lie around the middle" />
          <List y={-110} width={580} height={360}>
            <Row frame="Texture/Icon/item_021" text="List, Row" />
            <Row frame="Texture/Icon/item_025" text="蜡烛" />
            <Row frame="Texture/Icon/item_022" text="解毒药剂" />
          </List>
        </Panel>
      </node>
      <node x={-230} y={-860} width={750} height={1334} scale={0.42}>
        <Mask />
        <Dialog name="viewB" title="Dialog" text="是否要重置游戏">
          <Btn name="btnNo" kind="quiet" width={220} x={-126} y={-130} text="否" />
          <Btn name="btnYes" kind="danger" width={220} x={126} y={-130} text="是" />
        </Dialog>
      </node>
      <node x={120} y={-860} width={750} height={1334} scale={0.42}>
        <Mask />
        <Screen name="viewC" title="Screen">
          <Shine />
          <Icon frame="Texture/Icon/item_530" side={180} />
          <Snow y={500} width={700} />
          <Steam y={-300} />
        </Screen>
      </node>
      <Shown x={450} y={-760} text="Shine, Burst">
        <Shine width={240} />
        <Burst kind="sparks" />
      </Shown>
      <Shown x={620} y={-760} text="Smoke">
        <Smoke y={-30} />
      </Shown>
    </node>
  </node>
);
