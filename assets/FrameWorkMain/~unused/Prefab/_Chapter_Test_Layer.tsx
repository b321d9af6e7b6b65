/*
 * Fills the shared test panel for choosing a level within a chapter; the five captions become
 * Label_1 to Label_5, in that order.
 */
import { _Chapter_Test_Layer } from '#debug/layers/_Chapter_Test_Layer.ts';
import { TestLayer } from '../../parts/testLayer.tsx';

export default (
  <TestLayer
    name="_Chapter_Test_Layer"
    title="选择关卡"
    captions={['当前大关：', '当前设置的总关卡数：', '大关名字：', '当前正在玩的关卡数：', '已经解锁关卡数：']}
    placeholder="指定关卡数"
    enter="进入关卡"
    other={{ name: 'Button-back', text: '返回开始界面' }}
  >
    <_Chapter_Test_Layer />
  </TestLayer>
);
