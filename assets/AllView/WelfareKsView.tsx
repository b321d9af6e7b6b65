/*
 * Shows the same four steps under each of four platform nodes, told apart by name alone.
 */
import { WelfareKsView } from '#hall/social/WelfareView.ts';
import { Steps, Welfare } from './parts/welfare.tsx';

export default (
  <Welfare name="WelfareKsView" script={<WelfareKsView />}>
    {['nodeKS', 'nodeTAVIK', 'nodeLUNOR', 'nodePESK'].map(name => (
      <Steps name={name} steps={['1.点击侧边栏图标', '2.侧边栏小程序', '3.常用小游戏', '4.领取奖励']} />
    ))}
  </Welfare>
);
