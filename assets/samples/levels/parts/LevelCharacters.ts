/*
 * Takes its answers from the keys of the shared hidden table, so a character added there counts
 * here too. Typing starts before the frame takes clicks.
 */
import { WriteLevel_Neft_ChaiZi } from '#levels/kits/words/WriteLevel_Neft_ChaiZi.ts';
import { hidden } from './field.ts';
import { PlainLevel } from './PlainLevel.ts';
import { startTyping } from './typing.ts';

/** Ten characters hide in one. */
export class LevelCharacters extends WriteLevel_Neft_ChaiZi(PlainLevel) {
  answer = Object.keys(hidden);
  canNextLevelNum = 6;

  initGameOnLoad(): void {
    this.openWord_init_data();
    startTyping(this);
    this.clickFrame();
  }
}
