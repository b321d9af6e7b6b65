import { type Node, Particles } from '#engine';
import { ItemConst, LabelUtils, MainTaskConst, qel, SpineUtils, WEvent } from '#framework';
import { cheer } from '../cheer.ts';
import { chores, Home1Part } from './Home1Part.ts';

/** Beside the stove, which stands further back; what he says is above him. */
const atFire = { position: { x: 70, y: -296 }, scale: 1.03 };
const aboveFire = { x: 70, y: 150 };

/** The hero says what there is to do in the room, and is glad when it is done. */
export class Home1Hero extends Home1Part {
  #isCheering = false;

  onQStart(): void {
    // he turns to the girl on the bed, and steps back so as not to hide it
    if (qel.Home1Mgr.isBedGood()) {
      this.dd.skeHero.scaleX *= -1;
      this.dd.skeHero.x += 100;
    }
    for (const [name, place] of chores) this.eventOn(name, () => this.#celebrate(this.dd[place]));
    for (const name of [
      'Home1TriggerWarming',
      'Home1TriggerChangeLight',
      'Home1TriggerSellVase',
      'Home1TriggerBuyBabyBed',
      'MainTaskNextTask',
      WEvent.BagItemBNChange,
    ] as const)
      this.eventOn(name, this.#show);
    // what he asked for is being done
    for (const name of ['Home1BeginFixBed', 'Home1CloseWindowAnimationBegin'] as const)
      this.eventOn(name, () => {
        this.dd.nodeTalk.active = false;
      });
    this.#show();
  }
  #celebrate({ position }: Node): void {
    const { ptDone, skeHero } = this.dd;
    ptDone.position = position;
    ptDone.getComponent(Particles)!.restart();
    this.#isCheering = true;
    this.#show();
    cheer(skeHero, () => {
      this.#isCheering = false;
      this.#show();
    });
  }
  #show(): void {
    const { labTalk, nodeTalk, skeHero } = this.dd;
    const words = wordsNow();
    nodeTalk.active = !!words;
    LabelUtils.setString(labTalk, words);
    const [silent, talking] = this.isStoveLit ? ['warm', 'talk'] : ['cold', 'worry'];
    if (this.isStoveLit) {
      Object.assign(skeHero, atFire);
      nodeTalk.position = aboveFire;
    }
    const move = words ? talking : silent;
    if (!this.#isCheering && SpineUtils.getRunAnimation(skeHero) !== move) SpineUtils.playLoop(skeHero, move);
  }
}

const wordsNow = (): string => {
  const { Home1Mgr, ItemGameMgr, MainTaskMgr } = qel;
  const { BuyBabyBed, TaskFirsId, TaskIdChangeLight, TaskIdSellVase } = MainTaskConst.TaskId;
  switch (MainTaskMgr.getCurrMainTaskId()) {
    case TaskFirsId:
      if (!Home1Mgr.isTriggerWarming()) return '';
      return Home1Mgr.isBedGood() ? '风还往里灌，\n再拖块木板封住窗' : '床塌了！\n拖块木板来修好它';
    case TaskIdChangeLight:
      if (!Home1Mgr.isLightTrigger()) return '';
      return Home1Mgr.hasLightToChange() ? '柴火有了！\n快把炉子生起来' : '炉子还空着，\n去交易所买点柴火';
    case TaskIdSellVase:
      return Home1Mgr.isSellVaseTrigger() && !Home1Mgr.isVaseHadFetch() ? '架子上的名表，\n拿去换点钱吧' : '';
    case BuyBabyBed:
      if (Home1Mgr.isUseBabyBed()) return '';
      return ItemGameMgr.has(ItemConst.ItemId.BabyBed) ? '收音机来了！\n找个地方放好' : '夜里太静了，\n去买台收音机吧';
    default:
      return '';
  }
};
