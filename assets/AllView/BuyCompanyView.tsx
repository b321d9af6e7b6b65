import { Mask, Sprite } from '#engine';
import { BuyCompanyView } from '#hall/screens/BuyCompanyView.ts';
import { Board, Btn, colors, Icon, money, Panel, Text } from '#skin';
import { owner } from './parts/companyHeader.tsx';

export default (
  <Panel name="BuyCompanyView" title="收购合同" height={960}>
    <BuyCompanyView />
    <Board y={50} width={570} height={670}>
      <Text name="labDesc" look="head" size={42} y={232} width={510} height={60} />
      <Text
        color={colors.inkSoft}
        lineHeight={46}
        wrap
        y={130}
        width={450}
        height={100}
        text="自签约之日起，本产业交由乙方经营，所得收益全部归乙方。"
      />
      <Board kind="field" y={16} width={490} height={92}>
        <Icon frame={money} x={-92} side={68} />
        <Text name="labPrice" look="number" size={46} x={30} width={240} height={62} />
      </Board>
      <Text look="head" align="left" x={-244} y={-196} text="乙方:" />
      <node x={-24} y={-222} width={250} height={3} color={colors.inkSoft}>
        <Sprite frame="skin/pieces/white" />
      </node>
      <node name="nodeName" x={-136} y={-180} anchor={[0, 0.5]} width={230} height={84}>
        <Mask />
        <Text color={0x24427a} size={58} align="left" x={18} angle={4} text={owner} />
      </node>
      <node name="nodeHandPrints" x={166} y={-176} angle={-12} width={170} height={170}>
        <Sprite frame="AllView/Texture/Contract/handPrint" />
      </node>
    </Board>
    <Btn name="btnSign" y={-376} width={320} text="签约" />
  </Panel>
);
