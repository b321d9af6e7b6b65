/*
 * Draws a translucent map of the design area over the screen, with the part that stays visible,
 * the margins beside it and the areas taken by the host's menu and banner. Positions count from
 * the centre with y upwards, and follow from the three sizes below.
 */
import { DesignResolution } from '#debug/layers/DesignResolution.ts';
import type { Element, NodeProps } from '#engine';
import { Board, Text } from '#skin';

const [width, height, visible] = [852, 1136, 524];
/**
 * (852 - 524) / 2 = 164, so the left zone is centred at -344 and ends at -262, just where the
 * visible part begins.
 */
const margin = (width - visible) / 2;

/**
 * A zone with text needs a width, since the label's is reckoned from it.
 */
const Zone = ({ text, ...node }: NodeProps & { text?: string }): Element => (
  <Board kind={text ? 'well' : 'dark'} {...node}>
    {text && <Text look="sign" size={22} wrap width={node.width! - 16} height={70} text={text} />}
  </Board>
);

export default (
  <node name="~DesignResolution" width={width} height={height} opacity={200}>
    <DesignResolution />
    <Zone name="Visible" width={visible} height={height} text="游戏 可视 区域" />
    <Zone name="InvalidLeft" x={(margin - width) / 2} width={margin} height={height} />
    <Zone name="InvalidRight" x={(width - margin) / 2} width={margin} height={height} />
    <Zone name="PeripheryTop" y={height / 2 + 44} width={width} height={88} />
    <Zone name="WeXinMenu" x={visible / 2 - 67} y={height / 2 - 44} width={134} height={88} text="微信小游戏菜单" />
    <Zone name="WeXinAdBanner" y={108 - height / 2} width={width} height={216} text="微信小游戏横幅广告" />
    <Text
      look="sign"
      size={24}
      wrap
      y={280}
      width={visible - 60}
      text="设计方案:固定高度 设计尺寸:852*1136 可视区域:524*1136 微信小游戏按钮区域:134*88 微信小游戏横幅区域:屏幕宽*216"
    />
  </node>
);
