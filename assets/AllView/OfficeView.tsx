/*
 * Lays out the village office: wall, clerk and counter from back to front, then the cork board
 * with its pages of cases, the arrows and the page number. A page is made of layers that run
 * through the same four slots, one layer for each kind of thing, so whatever has the same index
 * belongs to the same case. The script OfficeView sits at the top of the screen, and panels have a
 * layer of their own above the rest.
 */
import { Button, design, type Element, Mask, PageView, Sprite, Widget } from '#engine';
import { ComPageViewQueue } from '#framework';
import { OfficeView } from '#levels/office/OfficeView.ts';
import { Badge, Board, Figure, Icon, IconBtn, Screen, Speech, Text, WoodSign } from '#skin';
import { Prestige } from './parts/companyHeader.tsx';

const art = (name: string) => `AllView/Office/${name}`;
/**
 * The size of the cork in Office.pic.ts; page, mask and content are all cut to it.
 */
const board = { width: 704, height: 782 };
/**
 * Measured from the board's middle, with y going up. The index goes into node names and into the
 * frames plain0 to plain3, so a fifth slot would need a picture as well.
 */
const slots = [
  { x: -170, y: 184, angle: 1.2 },
  { x: 170, y: 186, angle: -1 },
  { x: -170, y: -190, angle: -0.8 },
  { x: 170, y: -188, angle: 1.4 },
];

type Slot = (typeof slots)[number];
/**
 * Later layers cover earlier ones on the whole page, not just within a card.
 */
const Layer = ({ name, part }: { name: string; part: (slot: Slot, index: number) => Element }): Element => (
  <node name={name}>{slots.map(part)}</node>
);
/** The place of a card's picture. */
const photo = ({ x, y, angle }: Slot) => ({ x, y: y + 20, angle, width: 288, height: 255 });

/**
 * Card, photo, tick, lock and name, from the back. Photo and lock take their place from the same
 * function, so the chains fit the photo, tilt included. The tick is set from the card's middle
 * toward its lower right, and only the card carries a button.
 */
const page: Element = (
  <node name="page" {...board}>
    <Layer
      name="ItemBgLayer"
      part={(slot, i) => (
        <node name={`card${i}`} {...slot} width={328} height={380}>
          <Sprite frame={art('card')} />
          <Button zoom={0.97} />
        </node>
      )}
    />
    <Layer
      name="ItemIconLayer"
      part={(slot, i) => (
        <node name={`thumbnail${i}`} {...photo(slot)}>
          <Sprite frame={art(`plain${i}`)} />
        </node>
      )}
    />
    <Layer
      name="ItemFinishedLayer"
      part={({ x, y }, i) => <Icon name={`tick${i}`} frame={art('done')} side={100} x={x + 106} y={y - 64} angle={8} />}
    />
    <Layer
      name="ItemLockLayer"
      part={(slot, i) => (
        <node name={`lock${i}`} {...photo(slot)}>
          <Sprite frame={art('chained')} />
          <Icon frame="Texture/Things/locked" side={96} y={10} />
        </node>
      )}
    />
    <Layer
      name="ItemNameLayer"
      part={({ x, y, angle }, i) => (
        <Text name={`labName${i}`} size={30} x={x - 6} y={y - 140} angle={angle} width={272} height={42}>
          <Badge label="labNumber" text="22" width={68} x={-116} y={276} />
        </Text>
      )}
    />
  </node>
);

/**
 * The clerk stands between wall and counter, so the counter hides the lower part. The content
 * hangs by its left edge at -352, the left side of the mask, so the first page fills the opening
 * and further ones can follow to the right. The right arrow is the left one mirrored. The panel
 * layer is last and has z 1, which keeps panels over the board and its buttons.
 */
export default (
  <Screen name="OfficeView" title="村事务所">
    <OfficeView />
    <node y={597}>
      <Sprite frame={art('wall')} />
    </node>
    <Figure name="clerk" skeleton="AllView/OfficeClerk" x={-190} y={190} scale={0.86} />
    <node y={-267}>
      <Sprite frame={art('counter')} />
    </node>
    <Speech x={52} y={480} at={-8} width={226} height={104} size={26} text={'帮乡亲办成一件\n就涨一份声望！'} />
    <node name="pageView" y={-163} {...board}>
      <Mask />
      <PageView />
      <ComPageViewQueue />
      <node name="content" x={-board.width / 2} anchor={[0, 0.5]} height={board.height}>
        {page}
      </node>
    </node>
    <node name="btnTheme" x={-250} y={260} width={200} height={88}>
      <WoodSign text="邻里互助" />
    </node>
    <Prestige x={270} y={260} />
    <IconBtn name="btnLeft" frame={art('turn')} side={96} x={-170} y={-612} />
    <Board kind="dark" y={-612} width={170} height={56}>
      <Text name="labPageIndex" look="light" size={34} text="1/6" />
    </Board>
    <IconBtn name="btnRight" frame={art('turn')} side={96} x={170} y={-612} scale={[-1, 1]} />
    <node name="pnlLayer" z={1} {...design}>
      <Widget left={0} right={0} top={0} bottom={0} />
    </node>
  </Screen>
);
