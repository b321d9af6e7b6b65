/*
 * Ties the shared host platform to the `wx` runtime.
 */
import { PlatformHost } from '../../Platform.ts';

export class PlatformWx extends PlatformHost {
  hostName = 'wx' as const;
}
