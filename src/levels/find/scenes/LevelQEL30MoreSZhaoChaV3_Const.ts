/*
 * Names the scenes by zero-based index, so S1 is 0, and gathers shared constants.
 */
import { MapDir } from '../../base/picture/PictureWindow.ts';

export const SceneID = { S1: 0, S2: 1, S3: 2, S4: 3, S5: 4, S6: 5, S7: 6, S8: 7 } as const;

export const LevelQEL30MoreSZhaoChaV3_Const = {
  MapDir,
  SceneID,
  EventName: { FrameRight: 'zhaoCha_frameRight', SceneID: 'zhaoCha_sceneID' },
} as const;
