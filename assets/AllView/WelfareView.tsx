/*
 * Builds one list of steps for each of two platforms; the node's name and the second step both
 * come from the platform's configuration.
 */
import { WelfareView } from '#hall/social/WelfareView.ts';
import { AppConst } from '#host';
import { Steps, Welfare } from './parts/welfare.tsx';

export default (
  <Welfare name="WelfareView" script={<WelfareView />}>
    {[AppConst.MulPlatformConfig.TT, AppConst.MulPlatformConfig.MUVO].map(({ name, welfareNodeName }) => (
      <Steps name={welfareNodeName} steps={['1. 点击侧边栏图标', `2. 点击「${name}」`, '3. 每天领取一桶金']} />
    ))}
  </Welfare>
);
