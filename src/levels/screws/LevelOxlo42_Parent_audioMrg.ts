/*
 * Adds a sound component to the board's node, loads the named clips into it and plays them by
 * name.
 */
import { WriteLevel_Utils_Audio } from '../mixins/sounds/WriteLevel_Utils_Audio.ts';
import type { Board } from './pieces/Piece.ts';

/** A board's sounds; one that has not come yet stays silent. */
export class LevelOxlo42_Parent_audioMrg {
  readonly utilsAudio: WriteLevel_Utils_Audio;

  constructor(board: Pick<Board, 'node' | 'level'>, names: string[], bundle = board.level.getBundleMgr()) {
    this.utilsAudio = board.node.addComponent(WriteLevel_Utils_Audio);
    for (const name of names)
      bundle.loadExtMp3(name, clip => {
        this.utilsAudio.audiosClip.push(clip);
        // Repeated for each clip, since they arrive separately and in no fixed order.
        this.utilsAudio.init_data();
      });
  }

  playAudio(name: string, loop = false): void {
    this.utilsAudio.playAudio(name, loop);
  }
}
