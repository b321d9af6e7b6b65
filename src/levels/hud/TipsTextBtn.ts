import { BaseComponent, LabelUtils, qel } from '#framework';

/** A tips button that costs a key while the player has one, and else a video. */
export class TipsTextBtn extends BaseComponent {
  onStart(): void {
    this.#refresh();
    this.eventOn('GameConfigEventUpdatePropTipsCard', this.#refresh);
  }
  #refresh(): void {
    const keys = qel.LevelLemb.getPropTipsCard();
    this.getC('$TipsVideoLayer')!.active = !keys;
    this.getC('$TipsKeyLayer')!.active = !!keys;
    LabelUtils.setString(this.getC('$TipsKeyLabel')!, `x${keys}`);
  }
}
