/*
 * Lays out a purchase contract with a picture of the place, its price, a signature and a hand
 * print, above a button for signing. A second scene, nodeOpening, waits inactive on top of it with
 * the opened place, a ribbon and confetti. BuyCompanyView is the component that shares the panel
 * with both.
 */
import { Layout, Mask, Sprite } from '#engine';
import { PopIn } from '#framework';
import { BuyCompanyView } from '#hall/screens/BuyCompanyView.ts';
import { Board, Btn, Confetti, colors, Icon, money, Panel, Ribbon, Shine, Text } from '#skin';
import { owner } from './parts/companyHeader.tsx';

const frames = 'AllView/Texture/Contract/';

/**
 * sprPlace and sprOpened are anchored at the bottom, so pictures of any height stand on the same
 * ground line. nodeName masks the signature and is anchored at its left edge, x −136: a change of
 * width uncovers or hides the name from the right while its beginning stays put. nodeOpening has
 * to remain the last child, since it is painted over the contract and the button.
 */
export default (
  <Panel name="BuyCompanyView" title="收购合同" height={1080}>
    <BuyCompanyView />
    <Board y={56} width={584} height={800}>
      <node y={214}>
        <Sprite frame={`${frames}land`} />
        <node name="sprPlace" y={-148} anchor={[0.5, 0]}>
          <Sprite />
        </node>
      </node>
      <Text name="labDesc" look="head" size={42} y={4} width={510} height={60} />
      <Text
        size={26}
        color={colors.inkSoft}
        lineHeight={38}
        wrap
        y={-70}
        width={470}
        height={80}
        text={'自签约之日起，本产业交由乙方经营，\n所得收益全部归乙方。'}
      />
      <Board kind="field" y={-164} width={520} height={84}>
        <node>
          <Layout spacingX={12} />
          <Icon frame={money} side={68} />
          <Text name="labPrice" look="number" size={46} />
        </node>
      </Board>
      <Text look="head" align="left" x={-244} y={-316} text="乙方:" />
      <node x={-24} y={-342} width={250} height={3} color={colors.inkSoft}>
        <Sprite frame="skin/pieces/white" />
      </node>
      <node name="nodeName" x={-136} y={-300} anchor={[0, 0.5]} width={230} height={84}>
        <Mask />
        <Text color={0x24427a} size={58} align="left" x={18} angle={4} text={owner} />
      </node>
      <node name="nodeHandPrints" x={182} y={-296} angle={-12} width={170} height={170}>
        <Sprite frame={`${frames}handPrint`} />
      </node>
    </Board>
    <Btn name="btnSign" size="XL" y={-426} text="签约" />
    <node name="nodeOpening" y={230} active={false}>
      <PopIn from={0.4} />
      <node width={1150} height={1000} color={colors.night}>
        <Sprite frame="skin/specks/puff" />
      </node>
      <Shine y={20} width={760} />
      <node name="sprOpened" y={-110} anchor={[0.5, 0]} scale={1.15}>
        <Sprite />
      </node>
      <Ribbon y={-124} text="开业大吉" />
      <Confetti y={-120} />
    </node>
  </Panel>
);
