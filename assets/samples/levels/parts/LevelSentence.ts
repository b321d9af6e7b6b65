import { Label } from '#engine';
import { WriteLevel_Neft_ZaoJu } from '#levels/kits/words/WriteLevel_Neft_ZaoJu.ts';
import { colors } from '#skin';
import { PlainLevel } from './PlainLevel.ts';

/** In the frame; the last lies in its hidden half. */
const places = [
  [-550, 20],
  [-330, 30],
  [-130, 10],
  [-500, -110],
  [-210, -100],
  [-440, -230],
  [-170, -220],
  [345, -100],
];

/** Eight pieces make an invitation. One has to be looked for. */
export class LevelSentence extends WriteLevel_Neft_ZaoJu(PlainLevel) {
  initGameOnLoad(): void {
    this.initLevelData();
    this.createCharacterNode();
    for (const [i, piece] of this.character_layer.children.entries()) {
      [piece.x, piece.y] = places[i];
      piece.color = colors.ink;
      piece.getComponent(Label)!.size = 76;
      if (piece.x > 0) piece.name = 'character_outscene';
    }
    this.initData();
    this.clickCharacter();
    this.clickComma();
    this.touchMoveFrame();
    this.clickReplayBt();
  }
}
