/*
 * The platform of ks, which shakes as PlatformBase does.
 */
import { PlatformBase, PlatformHost } from '../../Platform.ts';

export class PlatformKs extends PlatformHost {
  hostName = 'ks' as const;
  shake = PlatformBase.prototype.shake;
}
