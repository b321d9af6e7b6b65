/*
 * Adds the two props to the bar: one throws up to three tiles back out for play, the other gathers
 * the board's tiles, deals their kinds anew and sends them back. Both work on the lists shared
 * with the board and the bar, and both wait for glides to end before the next step. A shuffle
 * closes touch at its start and opens it again when the tiles are back.
 */
import { animate, type Node, type Point, repeat, Sprite, set, to } from '#engine';
import { Log, PointUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { gridOf } from './EliminateGridInfo.ts';
import { glide } from './glide.ts';
import { thrownPlace } from './rules.ts';
import { TileBar } from './TileBar.ts';

export const trace = (...what: unknown[]): void => Log.pLog('WriteLevel_Eliminate_Pelk_2 >>>>>>>>', ...what);

/** Sends each tile to its place at the same speed, and answers how long each takes. */
const fly = (tiles: readonly Node[], places: readonly Point[]): number[] =>
  tiles.map((tile, i) => {
    // 300 units take half a second.
    const seconds = PointUtils.getDisatance(tile.position, places[i]) / 600;
    glide(tile, seconds, places[i]);
    return seconds;
  });

/** What the two props do: throw three tiles out of the bar, and shuffle the board. */
export const TileProps = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends TileBar(Base) {
    declare itemThrowLayer: Node;
    /** The reel that spins over the gathered tiles, and its two pictures. */
    declare itemAnimMask: Node;
    declare animItem1: Node;
    declare animItem2: Node;

    itemCenterPos: Point = { x: 0, y: 0 };
    /**
     * On for the whole shuffle. The touch switch alone could not tell a shuffle from a lost game,
     * which turns it off too.
     */
    _inDerange = false;

    handlePropsThrowThree(): void {
      // Tiles about to vanish are passed over, since they are destroyed when their animation ends.
      const thrown = this.getValidAllOptionArr().slice(0, 3);
      if (!thrown.length) return;
      this.allOptionArr = this.allOptionArr.filter(tile => !thrown.includes(tile));
      for (const tile of thrown) tile.moveTo(this.itemThrowLayer);
      this.allItemArr.push(...thrown);
      this.allItemThrowArr.push(...thrown);
      this.refreshItemThrowLayer();
      this.refreshOptionPosition();
    }
    refreshItemThrowLayer(): void {
      for (const [i, tile] of this.allItemThrowArr.entries()) {
        const { col, line, pair } = thrownPlace(i, this.allCol);
        trace(`yNum1: ${pair}`);
        // Every two lines raise the layer by one: with 3 columns, index 0 gets zIndex 1 and index
        // 6, in the same cell, gets 2 and covers it.
        tile.zIndex = gridOf(tile).zIndex = pair + 1;
        this.setWhite(tile);
        glide(tile, 0.2, { x: this.gridW * (col + 0.5), y: this.gridH * line + this.deviationValueY * pair });
      }
      // Shading reads the tiles' boxes, so it has to wait until the glides are over.
      animate(this, 0.2, () => {
        trace('563 刷新throw阴影');
        this.refreshItemThrowShadow();
      });
    }

    handlePropsDerange(): void {
      const tiles = this.getAllNormalItemArr();
      if (!tiles.length) return this.openTouchSwitch();
      this.closeTouchSwitch();
      this._inDerange = true;
      // Noted before the tiles fly off, as these are the places they return to.
      const places = tiles.map(tile => tile.position);
      const kinds = tiles.map(tile => gridOf(tile).kind);
      const spread = () => {
        // The same kinds are dealt again in another order, so complete triples stay complete.
        this.dealShuffled(tiles, kinds);
        this.itemAnimMask.active = false;
        // until all are back: a tile in flight would cover the wrong ones, or be shuffled from the wrong place
        animate(this, Math.max(...fly(tiles, places)) + 0.1, () => {
          this._inDerange = false;
          this.openTouchSwitch();
        });
      };
      // Everything gathers at one point. The last tile's flight sets the time for the reel, which
      // appears over that tile.
      const seconds = fly(tiles, Array(tiles.length).fill(this.itemCenterPos));
      animate(this, seconds.at(-1)!, () => this.playItemAnimMaskAction(tiles.at(-1)!, spread));
    }
    playItemAnimMaskAction(tile: Node, done: () => void): void {
      const { itemAnimMask: mask, animItem1, animItem2, sprFrames } = this;
      let picture = gridOf(tile).kind - 1;
      const showNext = (item: Node) => {
        // Moves on by one picture each time and begins again after the last.
        item.getComponent(Sprite)!.frame = sprFrames.getSprFrame(picture++ % sprFrames.getSprFrameCount());
      };
      const pass = (item: Node, seconds = 0.15) => [
        to(seconds, { y: -mask.height }),
        set({ y: mask.height }),
        () => showNext(item),
      ];
      [mask.active, mask.worldPosition] = [true, tile.worldPosition];
      this.resetReel();
      showNext(animItem1);
      showNext(animItem2);
      // The first picture starts in the middle and needs only half a pass, so the two stay half a
      // pass apart. The second makes 12 passes of 0.15 seconds, and `done` comes after 1.8.
      animate(animItem1, ...pass(animItem1, 0.075), repeat(11, ...pass(animItem1)));
      animate(animItem2, repeat(12, ...pass(animItem2)), done);
    }
    resetReel(): void {
      this.animItem1.position = { x: 0, y: 0 };
      this.animItem2.position = { x: 0, y: this.itemAnimMask.height };
    }
  };
