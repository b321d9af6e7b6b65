/*
 * Lays out the panel that offers two ways to open a locked case: one video for this level, or
 * several for all levels during some hours. Both offers share one frame with a picture at the left
 * and words with a button at the right. The numbers have nodes of their own, apart from the fixed
 * words around them.
 */
import { design, type Element, Layout, Widget } from '#engine';
import { OfficeUnLockLevelPnl } from '#levels/office/OfficeUnLockLevelPnl.ts';
import { Backdrop, Board, Btn, CloseBtn, colors, Icon, Page, Ribbon, Shine, Text } from '#skin';

/**
 * The icon is a key of the table in Panels.pic.ts. Children are placed from the middle of the
 * space right of the picture.
 */
const Offer = ({ y, icon, children }: { y: number; icon: string; children: Element }): Element => (
  <Board y={y} width={580} height={250}>
    <Board kind="well" x={-178} y={3} width={190} height={212}>
      <Shine width={190} />
      <Icon frame={`AllView/MiniGameRes/Panels/${icon}`} side={170} />
    </Board>
    <node x={102}>{children}</node>
  </Board>
);
/**
 * Words and numbers in a row, spaced by the layout instead of by a fixed x for each.
 */
const Line = ({ y, children }: { y: number; children: Element }): Element => (
  <node y={y}>
    <Layout spacingX={4} />
    {children}
  </node>
);

/**
 * The backdrop comes before the page, so it lies beneath it.
 */
export default (
  <node name="OfficeUnLockLevelPnl" {...design}>
    <OfficeUnLockLevelPnl />
    <Widget left={0} right={0} top={0} bottom={0} />
    <Backdrop />
    <Page name="pnlCase" width={660} height={690}>
      <Offer y={132} icon="key">
        <Text name="labCase" size={30} color={colors.orange} y={80} width={340} height={40} />
        <Text y={38} text="看一次视频，随时来办" />
        <Btn name="btnUnLockLevel" kind="video" y={-52} width={310} text="体验本关" />
      </Offer>
      <Offer y={-136} icon="keys">
        <Line y={80}>
          <Text text="观看" />
          <Text name="ladAdNum" look="number" text="(0/3)" />
          <Text text="次视频" />
        </Line>
        <Line y={38}>
          <Text name="ladTimeNum" look="number" text="24" />
          <Text text="小时畅玩所有关卡" />
        </Line>
        <Btn name="btnUnLock24h" kind="video" y={-52} width={310} text="解锁全部" />
      </Offer>
      <Ribbon y={339} text="解锁关卡" />
      <CloseBtn name="btnBack" x={306} y={331} />
    </Page>
  </node>
);
