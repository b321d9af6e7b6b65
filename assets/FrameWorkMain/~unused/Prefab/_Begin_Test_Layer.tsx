/*
 * Fills the shared test panel for choosing a big level; its two captions become Label_1 and
 * Label_2, in that order.
 */
import { _Begin_Test_Layer } from '#debug/layers/_Begin_Test_Layer.ts';
import { TestLayer } from '../../parts/testLayer.tsx';

export default (
  <TestLayer
    name="_Begin_Test_Layer"
    title="开始界面"
    captions={['当前开启的大关：', '当前正在玩的大关：']}
    placeholder="指定大关"
    enter="进入游戏界面"
    other={{ name: 'Button-2', text: '进入小关卡' }}
  >
    <_Begin_Test_Layer />
  </TestLayer>
);
