/*
 * Renews the room piece by piece for money. #begin lets the money fall in, #offerMoney makes it
 * draggable after the last piece lands, and #drop looks for a spot under it, swaps the old things
 * for the new and tells Home3Mgr. The places read at the start serve both a missed drop and the
 * way back. #undo also clears #isArmed, so that the next start arms the pieces again.
 */
import { animate, by, type Node, Particles, type Point, stopAnimations } from '#engine';
import { Adapt2DUtils, BaseComponent, ColliderUtils, LTouchUtils, qel, SpineUtils, TouchUtils } from '#framework';
import { cheer } from '../cheer.ts';
import { addParts } from '../RoomPart.ts';
import { Home3BtnTips } from './Home3BtnTips.ts';
import { spots } from './spots.ts';

const fall = 100;

/** The extension of the shelter: money is dragged onto five old things, and each becomes a new one. */
export class Home3 extends BaseComponent {
  declare dd: Nodes<'Home3'>;
  #pieces: { piece: Node; rest: Point }[] = [];
  /**
   * True while the pieces have their touch handlers; without it a second #offerMoney would add
   * them twice.
   */
  #isArmed = false;

  onStart(): void {
    this.autoSearchNode();
    const { btnBack, btnStart, nodeMoney, nodeTop, skeJianTou } = this.dd;
    // This must come before any fall or drag, as the places become the rest positions.
    this.#pieces = nodeMoney.children.map(piece => ({ piece, rest: piece.position }));
    this.#offerMoney();
    addParts(this, [Home3BtnTips]);
    this.onClick(btnBack, () => qel.Home3Mgr.requireBackHome3());
    this.onClick(btnStart, () => qel.Home3Mgr.requireStartFixHome());
    skeJianTou.active = nodeTop.active = false;
    this.eventOn('Home3StartFixHome', this.#begin);
    this.eventOn('Home3BackHome', this.#undo);
    // the hall's bars come back in their place
    this.eventOn('Home3AllReplaceFunitureSuc', () => {
      nodeTop.active = nodeMoney.active = false;
    });
    Adapt2DUtils.adaptSpecialNodeUseMaxScaleToFullToScreen(nodeTop);
  }

  #offerMoney(): void {
    const isStarted = qel.Home3Mgr.isStartFixHome();
    this.dd.nodeMoney.active = this.dd.nodeSpots.active = isStarted;
    if (!isStarted || this.#isArmed) return;
    this.#isArmed = true;
    for (const { piece, rest } of this.#pieces) {
      TouchUtils.beginTouchS(piece, () => {
        piece.scale = 1.15;
      });
      LTouchUtils.touchMoveX(piece, undefined, () => this.#drop(piece, rest));
    }
  }

  #begin(): void {
    const { btnStart, nodeMoney, nodeTop, skeJianTou } = this.dd;
    nodeMoney.active = nodeTop.active = true;
    btnStart.active = false;
    qel.AudioCtrl.playSound('FlyMoney');
    for (const [i, { piece }] of this.#pieces.entries()) {
      // Each piece is lifted by 100 and falls by 100, so it lands where it lay. They start 0.1 s
      // apart: a fifth one, i = 4, would land after 0.6 s.
      piece.y += fall;
      animate(piece, 0.1 * i, by(0.2, { y: -fall }), () => {
        // Only the last to land opens the dragging.
        if (i < this.#pieces.length - 1) return;
        this.#offerMoney();
        skeJianTou.active = true;
      });
    }
  }

  #drop(piece: Node, rest: Point): void {
    const { dd } = this;
    // A paid box is hidden and no longer matches, so the next piece on the same place can pay for
    // a later spot that overlaps it.
    const spot = spots.find(({ box }) => dd[box].active && ColliderUtils.isSysBoundingBoxIntersect(dd[box], piece));
    piece.scale = 1;
    // A miss ends here with the piece back in its place and still active.
    piece.position = rest;
    if (!spot) return;
    piece.active = dd.skeJianTou.active = false;
    // Old before fresh, since skeCat is in both lists of the dresser and would otherwise end up
    // hidden.
    this.#show([spot.box, ...spot.old], false);
    this.#show(spot.fresh, true);
    this.#celebrate(dd[spot.box]);
    qel.Home3Mgr.requireReplaceFuniture(spot.name);
  }

  #celebrate({ position }: Node): void {
    const { nodeDone, ptDone, skeHero, skePuff, skeRoleNew, skeRoleOld } = this.dd;
    nodeDone.position = position;
    nodeDone.active = true;
    SpineUtils.playOnce(skePuff, 'play');
    ptDone.getComponent(Particles)!.restart();
    qel.AudioCtrl.playSound('LevelUp355');
    cheer(skeHero, () => SpineUtils.playLoop(skeHero, 'plan'));
    // The swap is already done, so when the girl herself was renewed it is the new one who claps.
    const girl = skeRoleNew.active ? skeRoleNew : skeRoleOld;
    cheer(girl, () => SpineUtils.playLoop(girl, 'idle3'), 'clap');
  }

  #undo(): void {
    const { btnStart, nodeMoney, nodeSpots, nodeTop, skeJianTou } = this.dd;
    nodeTop.active = skeJianTou.active = nodeMoney.active = nodeSpots.active = this.#isArmed = false;
    btnStart.active = true;
    for (const { piece, rest } of this.#pieces) {
      // it may still be falling, or held by another finger
      stopAnimations(piece);
      // Handlers go together with #isArmed; keeping them would double them at the next start.
      TouchUtils.removeAllTouch(piece);
      Object.assign(piece, { active: true, position: rest, scale: 1 });
    }
    for (const { box, old } of spots) this.#show([box, ...old], true);
    for (const { fresh } of spots) this.#show(fresh, false);
  }

  #show(names: readonly (keyof Nodes<'Home3'>)[], isShown: boolean): void {
    for (const name of names) this.dd[name].active = isShown;
  }
}
