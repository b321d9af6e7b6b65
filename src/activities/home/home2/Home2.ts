/*
 * Sets up the treatment room and hands its work to three parts, which share the nodes and listen
 * to the same Home2Mgr events. Start and way back both set nodeTop by isStartBaoZa.
 */
import { Adapt2DUtils, BaseComponent, qel } from '#framework';
import { addParts } from '../RoomPart.ts';
import { Home2BtnTips } from './Home2BtnTips.ts';
import { Home2NodeBoard } from './Home2NodeBoard.ts';
import { Home2SkeRole } from './Home2SkeRole.ts';

/** First aid for a hurt leg. No task leads here. */
export class Home2 extends BaseComponent {
  declare dd: Nodes<'Home2'>;

  onStart(): void {
    this.autoSearchNode();
    const { btnBack, nodeTop } = this.dd;
    const showTop = () => {
      nodeTop.active = qel.Home2Mgr.isStartBaoZa();
    };
    this.eventOn('Home2StartBaoZha', showTop);
    this.eventOn('Home2BackHome', showTop);
    this.onClick(btnBack, () => qel.Home2Mgr.requireBackHome());
    addParts(this, [Home2SkeRole, Home2BtnTips, Home2NodeBoard]);
    // Hidden at first whatever was saved, until one of the two events comes.
    nodeTop.active = false;
    Adapt2DUtils.adaptSpecialNodeUseMaxScaleToFullToScreen(nodeTop);
  }
}
