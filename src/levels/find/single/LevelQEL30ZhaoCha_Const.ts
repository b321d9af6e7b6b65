/*
 * Ties the find event's name to the spot it carries; `as const` keeps that name literal, so typed
 * events accept it.
 */
import { MapDir } from '../../base/picture/PictureWindow.ts';
import type { LevelQEL30ZhaoCha_MapCirlce } from './LevelQEL30ZhaoCha_MapCirlce.ts';

declare global {
  interface GameEvents {
    zhaoCha_frameRight: [found: LevelQEL30ZhaoCha_MapCirlce];
  }
}

export const LevelQEL30ZhaoCha_Const = {
  MapDir,
  EventName: { FrameRight: 'zhaoCha_frameRight', StartAnswerAnimOver: 'zhaoCha_startAnswerAnimOver' },
} as const;
