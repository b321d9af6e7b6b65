/*
 * Sets out five parts by hand and lets the player type the characters they make.
 */
import { WriteLevel_Neft_PingZi } from '#levels/kits/words/WriteLevel_Neft_PingZi.ts';
import { PlainLevel } from './PlainLevel.ts';
import { startTyping } from './typing.ts';

/** Five parts make ten characters. */
export class LevelCompose extends WriteLevel_Neft_PingZi(PlainLevel) {
  pianShouArr = [...'木口日月十'];
  answer = '杏呆困明早古叶田杳杲';
  canNextLevelNum = 6;

  initGameOnLoad(): void {
    this.createWord();
    // Zigzag placing: part 0 lies at (-210, 85), part 1 at (-105, -85) and part 4 at (210, 85).
    for (const [i, part] of this.pianShou_layer.children.entries())
      part.position = { x: (i - 2) * 105, y: i % 2 ? -85 : 85 };
    startTyping(this);
    this.clickPianShou();
  }
}
