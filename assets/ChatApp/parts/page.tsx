/*
 * Holds the parts that the messenger's panels share, and the dialog page built from them.
 * Positions count from the app's middle and derive from `sizes.ts`, so header, list and footer
 * meet without gaps. The field and the send button are exported because the reply chooser lays its
 * own on the same places.
 */
import { BlockInput, type Element, Mask, type NodeProps, ScrollView, Sprite } from '#engine';
import { LayoutSortBySlibling, PopIn } from '#framework';
import { ChatDialogPanelScrollview } from '#phone/dialog/ChatDialogPanelScrollview.ts';
import { ChatDialogItemPb, ChatDialogItemPbs } from '#phone/shell/prefabs.ts';
import { Btn, PullTag, Text } from '#skin';
import { app, footer, header } from './sizes.ts';

type Props<More = object> = NodeProps & { children?: Element } & More;

/** One of the messenger's pictures. */
export const Pic = ({ frame, children, ...node }: Props<{ frame: string }>): Element => (
  <node {...node}>
    <Sprite frame={`ChatApp/Texture/${frame}`} />
    {children}
  </node>
);

/**
 * The rim's square is 80 wide in its picture, hence the scale: a head of 98 gives 1.225. It comes
 * after the portrait, to lie over its edge.
 */
export const Head = ({ side, ...node }: NodeProps & { side: number }): Element => (
  <node {...node}>
    <node name="sprHead" width={side} height={side}>
      <Sprite />
    </node>
    <Pic name="sprHeadBg" frame="headRim" y={-1.5} scale={side / 80} />
  </node>
);

/**
 * Hangs from the app's upper edge, so children count down from there.
 */
export const Header = ({ text, children }: Props<{ text: string }>): Element => (
  <Pic frame="header" y={app.height / 2 + 1} anchor={[0.5, 1]}>
    <Text name="labTitle" look="title" size={38} y={-42} width={440} height={54} text={text} />
    {children}
  </Pic>
);

/** The middle of the strip at a dialog's foot, where the player writes. */
export const footY = (footer - app.height) / 2;
/**
 * Reaches from -278 to 120, leaving 17 before the send button.
 */
export const field = { x: -79, y: 2, width: 398, height: 76 };
/**
 * `as const` keeps the size the literal 'M' instead of any string.
 */
export const sendBtn = { x: 206, size: 'M', width: 138, text: '发送' } as const;

/** Stands at the dialog's foot and reaches up as far as it needs. */
export const Tray = ({ height, children }: Props<{ height: number }>): Element => (
  <Pic frame="footer" y={(height - app.height) / 2 - 1} width={app.width} height={height + 2}>
    <BlockInput />
    {children}
  </Pic>
);

/**
 * The name follows the spread, so callers can place or hide the button but not rename it.
 */
export const FinishBtn = (node: NodeProps): Element => (
  <Btn {...node} name="btnFinish" width={380} text="结束对话">
    <PopIn from={0.7} />
  </Btn>
);

/**
 * Paths in the form bundle/path. Where both maps have a key, the entry of `ChatDialogItemPbs`
 * wins.
 */
export const itemPrefabs = Object.values({ ...ChatDialogItemPb, ...ChatDialogItemPbs }).map(
  ({ bundleName, path }) => `${bundleName}/${path}`,
);

/**
 * What header and footer leave free: 1014 - 96 - 124 = 794.
 */
const list = { width: app.width, height: app.height - header - footer };

/**
 * Centred at 14, the list runs from 411 down to -383, just between header and tray; both come
 * later and are drawn over it. The top padding of 33 clears the header's overhanging hem.
 */
export const DialogPage = (): Element => (
  <node name="pnlMain" {...app}>
    <node name="scrollview" y={(footer - header) / 2} {...list}>
      <ScrollView />
      <ChatDialogPanelScrollview />
      <node name="view" {...list}>
        <Mask />
        <node name="content" y={list.height / 2} anchor={[0.5, 1]} {...list}>
          <LayoutSortBySlibling paddingTop={33} paddingBottom={40} spacingY={42} minHeight={list.height} />
        </node>
      </node>
    </node>
    <Header text="">
      <PullTag name="nodeOlder" way="Down" y={-97} text="下拉查看更早的消息" active={false} />
    </Header>
    <Tray height={footer}>
      <node name="nodeInput">
        <Pic frame="field" {...field} opacity={150} />
        <Btn name="btnIdle" kind="quiet" {...sendBtn} opacity={120} off />
      </node>
      <FinishBtn active={false} />
    </Tray>
  </node>
);
