import { edition } from './edition.ts';
import { type AppConfig, MulPlatformConfig, Version } from './MulPlatformConfig.ts';

export const AppConst = {
  /** The debug tools' file of a tester's save. */
  testDataFileName: 'DataFimb',
  Version,
  MulPlatformConfig,
  PlatformConfig: {
    get AppConfig(): AppConfig {
      return edition.config;
    },
  },
};
