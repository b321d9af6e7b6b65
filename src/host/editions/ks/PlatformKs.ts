import { Log } from '#framework';
import { PlatformHost } from '../../Platform.ts';

export class PlatformKs extends PlatformHost {
  hostName = 'ks' as const;

  shake(): void {
    Log.warn('PlatformBase 平台 长振 未实现');
  }
}
