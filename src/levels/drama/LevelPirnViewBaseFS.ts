import { WriteLevel_TextParentFS } from '../mixins/WriteLevel_TextParentFS.ts';
import { LevelPirnViewBase } from './LevelPirnViewBase.ts';

/** The same under the office's bar. */
export class LevelPirnViewBaseFS extends WriteLevel_TextParentFS(LevelPirnViewBase) {}
