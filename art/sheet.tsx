/*
 * Lays the shared interface pieces out on one still page, each in a captioned spot, so that their
 * looks and states can be compared side by side. The button kinds, text looks and colours are
 * walked from their maps, so an entry added there shows up here by itself, one step further right.
 * The other pieces are placed by hand at fixed coordinates. Rows run from the buttons at the top,
 * through a dark field for what moves, down to four whole screens at 0.48 of their size. No
 * handler is passed to any piece; states such as pressed, off or half full are set directly.
 */
import { type Element, Mask, Sprite } from '#engine';
import { ComAutoFloat, ComAutoShake, PopIn } from '#framework';
import {
  Badge,
  Bar,
  Board,
  Btn,
  Burst,
  type ButtonKind,
  BuyBtn,
  CloseBtn,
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
  WoodSign,
} from '#skin';
import { ShoppingList } from '../assets/AllView/CommonRes/parts/shoppingList.tsx';
import { CompanyHeader } from '../assets/AllView/parts/companyHeader.tsx';
import { Toast } from '../assets/resources/common/Toast/Toast.tsx';

/**
 * The caption that each kind of button wears. `Record` demands an entry for every `ButtonKind`, so
 * a new kind doesn't compile until it has a text here. The order of the entries is the order of
 * the columns: the first stands at x -610 and the sixth at -610 + 5 * 244 = 610. A seventh would
 * land at 854, beyond the page's half width of 750. The key also goes into the node names and into
 * the name of the pressed picture's frame.
 */
const kinds: Record<ButtonKind, string> = {
  buy: '购买',
  sure: '确定',
  video: '双倍领取',
  quiet: '以后再说',
  danger: '重置游戏',
  locked: '解锁产业',
};

/**
 * Where a piece stands and how it is captioned. The position belongs to the group of piece and
 * caption, so moving a sample means changing one pair of numbers, while what is inside keeps its
 * own coordinates.
 */
interface ShownProps {
  /**
   * Counted from the middle of the parent. On the page, which is 1500 wide, that leaves -750 to
   * 750, and a piece needs half its own width free before either end.
   */
  x: number;
  /**
   * Grows upwards, also from the middle: the buttons at 850 are near the top of the page's 2000,
   * the small screens at -642 near its bottom. Those screens are 1334 * 0.48, about 640, high, so
   * they reach from about -962 to -322, just below the dark field, which ends at -298.
   */
  y: number;
  /** What the piece is called. */
  text: string;
  /** How far below its middle that stands. */
  drop?: number;
  /**
   * Colour of the caption, not of the piece. The soft ink of the default is meant for the pale
   * page; `Moving` passes white because its captions stand on the dark board.
   */
  color?: number;
  /**
   * Drawn before the caption, so the caption stays on top where the two overlap. Coordinates in
   * here start again at the middle of the piece, which is why the two switches can simply stand at
   * -66 and 66.
   */
  children?: Element;
}
/**
 * Puts a piece and its caption into one node, with the caption `drop` below the node's middle. A
 * `BuyBtn` at y 634 with the default of 60 has its caption at 574, clear of the tabs at 512. Tall
 * pieces need a larger `drop`, or the caption runs into them: the boards, 108 high, reach 54 down
 * and use 72.
 */
const Shown = ({ x, y, text, drop = 60, color = colors.inkSoft, children }: ShownProps): Element => (
  <node x={x} y={y}>
    {children}
    <Text look="hint" size={19} y={-drop} color={color} text={text} />
  </node>
);

/** On a dark field, where flakes and smoke are seen. */
const Moving = ({ x, text, children }: { x: number; text: string; children: Element }): Element => (
  <Shown x={x} y={-186} text={text} drop={84} color={colors.white}>
    {children}
  </Shown>
);

/** A whole screen, small. */
const Small = ({ x, children }: { x: number; children: Element }): Element => (
  <node x={x} y={-642} width={750} height={1334} scale={0.48}>
    <Mask />
    {children}
  </node>
);

/** Every shared piece of the screens in its states, on a page of 1500 × 2000. */
export default (
  <node name="sheet" width={1500} height={2000} scale={2 / 3} color={0xdce6ec}>
    <Sprite frame="skin/pieces/white" />
    {Object.entries(kinds).map(([name, text], i) => {
      // `Object.entries` gives its keys as plain strings. The cast holds as long as `kinds` is
      // written out above with nothing but the keys of `ButtonKind`.
      const kind = name as ButtonKind;
      // One column for each kind, scaled as a whole, so every number inside counts for 0.84 on the
      // page: the L button at 104 stands about 87 above the column's middle. Nobody presses
      // anything on a still page, so the pressed state is put together by hand from the `LDown`
      // frame, at 0.96 of 280 × 90, with a text over it. That text's look is therefore chosen
      // here, `head` for the quiet kind and `light` for the others, and doesn't follow a change
      // within `Btn`.
      return (
        <node x={-610 + i * 244} y={850} scale={0.84}>
          <Btn name={`${kind}L`} y={104} kind={kind} text={text} />
          <node width={280 * 0.96} height={90 * 0.96}>
            <Sprite frame={`skin/buttons/${kind}LDown`} />
            <Text look={kind === 'quiet' ? 'head' : 'light'} size={32} text={text} />
          </node>
          <Shown x={0} y={-92} text={`Btn ${kind}: L, pressed, M, S`} drop={50}>
            <Btn name={`${kind}M`} kind={kind} size="M" width={140} x={-68} text="中号" />
            <Btn name={`${kind}S`} kind={kind} size="S" width={120} x={72} text="小号" />
          </Shown>
        </node>
      );
    })}
    <Shown x={-580} y={634} text="BuyBtn">
      <BuyBtn name="btnBuy" text="1.5万" />
    </Shown>
    <Shown x={-290} y={634} text="BuyBtn enough={false}">
      <BuyBtn name="btnShort" enough={false} text="1.5万" />
    </Shown>
    <Shown x={0} y={634} text="BuyBtn off">
      <BuyBtn name="btnOff" off text="1.5万" />
    </Shown>
    <Shown x={232} y={634} text="Price">
      <Price y={28} text="800" />
      <Price y={-24} enough={false} text="9999万" />
    </Shown>
    <Shown x={392} y={634} text="CloseBtn">
      <CloseBtn />
    </Shown>
    <Shown x={520} y={634} text="IconBtn, RedDot">
      <IconBtn name="btnIcon" frame="Texture/Things/bag" />
      <RedDot x={32} y={30} />
    </Shown>
    <Shown x={-460} y={512} text="Tabs, Tab" drop={56}>
      <Tabs>
        <Tab name="tabA" x={-180} on text="商品" />
        <Tab name="tabB" text="材料" />
        <Tab name="tabC" x={180} text="收藏" />
      </Tabs>
    </Shown>
    <Shown x={-54} y={512} text="Switch" drop={56}>
      <Switch name="btnOn" x={-66} />
      <Switch name="btnNo" x={66} on={false} />
    </Shown>
    <Shown x={250} y={512} text="SlideBar" drop={56}>
      <SlideBar progress={0.4} />
    </Shown>
    <Shown x={580} y={512} text="Bar" drop={56}>
      <Bar name="barA" progress={0.7} y={20} text="7/10" width={260} />
      <Bar name="barB" fill="Blue" progress={0.5} y={-20} width={126} x={-67} />
      <Bar name="barC" fill="Green" progress={1} y={-20} width={126} x={67} />
    </Shown>
    {(['card', 'cardOn', 'cardOff', 'well', 'field', 'dark', 'plaque'] as const).map((kind, i) => (
      <Shown x={-672 + i * 148} y={376} text={`Board ${kind}`} drop={72}>
        <Board kind={kind} width={128} height={108} />
      </Shown>
    ))}
    <Shown x={346} y={376} text="ItemCell" drop={72}>
      <ItemCell frame="Texture/Icon/item_021" amount="12" side={110} />
    </Shown>
    <Shown x={472} y={376} text="Stamp" drop={72}>
      <Stamp scale={0.9} text="已售空" />
    </Shown>
    <Shown x={644} y={376} text="MoneyBubble" drop={72}>
      <MoneyBubble text="3.2万" />
    </Shown>
    <Shown x={-440} y={212} text="Row" drop={78}>
      <Row frame="Texture/Icon/item_020" text="名表" hint="一块走得很准的手表">
        <Btn name="btnGet" size="M" width={150} x={200} y={3} text="领取" />
      </Row>
    </Shown>
    <Shown x={42} y={212} text="Speech" drop={78}>
      <Speech width={280} text="天冷，多囤点货！" />
    </Shown>
    <Shown x={344} y={212} text="Counter" drop={78}>
      <Counter text="1万2345" />
    </Shown>
    <Shown x={602} y={212} text="Toast" drop={78}>
      <Toast text="背包已满" />
    </Shown>
    {(Object.keys(looks) as Look[]).map((look, i) => (
      <Shown x={-644 + i * 162} y={82} text={look} drop={42}>
        {look === 'light' && <Board kind="dark" width={150} height={52} />}
        <Text look={look} text="文字12" />
      </Shown>
    ))}
    {Object.entries(colors).map(([name, color], i) => (
      <Shown x={-656 + i * 119} y={-20} text={name} drop={38}>
        <node width={110} height={40} color={color}>
          <Sprite frame="skin/pieces/white" />
        </node>
      </Shown>
    ))}
    <Board kind="dark" y={-190} width={1470} height={216} />
    <Moving x={-650} text="PopIn">
      <node>
        <PopIn />
        <Icon frame="Texture/Things/gift" side={90} />
      </node>
    </Moving>
    <Moving x={-500} text="ComAutoFloat">
      <node>
        <ComAutoFloat />
        <Icon frame="Texture/Things/phone" side={90} />
      </node>
    </Moving>
    <Moving x={-340} text="ComAutoShake">
      <node>
        <ComAutoShake />
        <Icon frame="Texture/Things/mail" side={90} />
      </node>
    </Moving>
    <Moving x={-160} text="Shine">
      <Shine width={180} />
      <Icon frame="Texture/Icon/item_530" side={80} />
    </Moving>
    <Moving x={40} text="Burst">
      <Burst y={-60} scale={0.7} />
    </Moving>
    <Moving x={230} text='Burst kind="sparks"'>
      <Burst kind="sparks" y={-40} scale={0.8} />
    </Moving>
    <Moving x={390} text="Smoke">
      <Smoke y={-60} />
    </Moving>
    <Moving x={500} text="Steam">
      <Steam y={-30} />
    </Moving>
    <Moving x={640} text="Snow">
      <node width={170} height={170}>
        <Mask />
        <Snow y={90} width={170} rate={40} />
      </node>
    </Moving>
    <Small x={-561}>
      <Panel name="viewA" title="Panel">
        <Text y={286} text="children stand around its middle" />
        <List y={-90} width={580} height={620} more>
          <Row frame="Texture/Icon/item_021" text="方便面" hint="List more, Row" />
          <Row frame="Texture/Icon/item_025" text="蜡烛" />
          <Row frame="Texture/Icon/item_022" text="解毒药剂" />
          <Row frame="Texture/Icon/item_024" text="火腿肠" />
          <Row frame="Texture/Icon/item_023" text="平底锅" />
        </List>
      </Panel>
    </Small>
    <Small x={-187}>
      <Dialog name="viewB" title="Dialog" text="是否要重置游戏">
        <Btn name="btnNo" kind="quiet" width={220} text="否" />
        <Btn name="btnYes" kind="danger" width={220} text="是" />
      </Dialog>
    </Small>
    <Small x={187}>
      <Screen
        name="viewC"
        title="head, page"
        head={<Speech tail="down" text="一幅画，和画里的人" />}
        tabs={
          <Tabs>
            <Tab name="tabD" x={-222} width={218} on text="地产" />
            <Tab name="tabE" width={218} text="股市" />
            <Tab name="tabF" x={222} width={218} text="期货" />
          </Tabs>
        }
        page={
          <List fills width={668}>
            <Row width={664} frame="Texture/Icon/item_021" text="方便面" />
            <Row width={664} frame="Texture/Icon/item_025" text="蜡烛" />
          </List>
        }
        buttons={<Btn name="btnNew" kind="video" size="XL" text="刷新行情" hint="每天0点刷新" />}
      />
    </Small>
    <Small x={561}>
      <Screen
        name="viewD"
        header={<CompanyHeader viewName="FishView" locKey="SecretaryFetchForFish" />}
        note={<ShoppingList mgrName="StoreMgr" />}
        foot="wood"
        buttons={
          <>
            <Btn name="btnOne" size="XL" text="钓鱼" />
            <Btn name="btnFive" kind="video" size="XL" text="五连杆">
              <Badge x={40} y={66} angle={3} text="Badge" />
            </Btn>
          </>
        }
      >
        <WoodSign text="WoodSign" width={200} />
      </Screen>
    </Small>
  </node>
);
