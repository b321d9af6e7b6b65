/*
 * Puts the room together from parts that each look after one concern. The parts do not call each
 * other here; they share the room's named nodes and follow the managers and their events. A new
 * concern is added by listing its class in the array.
 */
import { Adapt2DUtils, BaseComponent } from '#framework';
import { addParts } from '../RoomPart.ts';
import { Home1BabyBed } from './Home1BabyBed.ts';
import { Home1BtnTips } from './Home1BtnTips.ts';
import { Home1BtnWashLeg } from './Home1BtnWashLeg.ts';
import { Home1FingerAndTips } from './Home1FingerAndTips.ts';
import { Home1Hero } from './Home1Hero.ts';
import { Home1HillCat } from './Home1HillCat.ts';
import { Home1RemoveBug } from './Home1RemoveBug.ts';
import { Home1SkeGirl } from './Home1SkeGirl.ts';
import { Home1Vase } from './Home1Vase.ts';
import { Home1WoodAndBed } from './Home1WoodAndBed.ts';
import { Home1WoodAndWindow } from './Home1WoodAndWindow.ts';

const parts = [
  Home1FingerAndTips,
  Home1WoodAndWindow,
  Home1WoodAndBed,
  Home1SkeGirl,
  Home1RemoveBug,
  Home1Vase,
  Home1BabyBed,
  Home1HillCat,
  Home1BtnTips,
  Home1BtnWashLeg,
  Home1Hero,
];

/** The room that the player moves into, with its first chores. */
export class Home1 extends BaseComponent {
  declare dd: Nodes<'Home1'>;

  onStart(): void {
    // Has to come before addParts, because each part takes over the room's dd when it is
    // initialized.
    this.autoSearchNode();
    addParts(this, parts);
    Adapt2DUtils.adaptSpecialNodeUseMaxScaleToFullToScreen(this.dd.nodeTop);
  }
}
