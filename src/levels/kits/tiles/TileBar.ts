/*
 * Lets the player tap free tiles into a bar, removes triples there and decides between win and
 * loss. A tap moves the tile from the board's lists into `allOptionArr`, marks a triple if there
 * is one, shades the board anew and then checks the result. Marked tiles stay in `allOptionArr`
 * until their animation ends, so whatever counts the bar goes through `getValidAllOptionArr`.
 */
import { animate, type Node, Particles, to } from '#engine';
import { isInBox, Log } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_pool } from '../../mixins/pools/WriteLevel_pool.ts';
import { gridOf } from './EliminateGridInfo.ts';
import { glide, isGliding } from './glide.ts';
import { placeInBar } from './rules.ts';
import { TileBoard } from './TileBoard.ts';

const toBar = 0.12;
/**
 * Doubles as the sign that a tile is held, which the release looks for, so layers have to stay
 * below it.
 */
const liftedZ = 199;

/** Tapped tiles go into the bar, where three of a kind vanish. An empty board wins, a full bar loses. */
export const TileBar = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends WriteLevel_pool(TileBoard(Base)) {
    declare optionLayer: Node;
    declare particleLayer: Node;
    declare failBubbleLayer: Node;
    declare popupFailLayer: Node;

    allOptionArr: Node[] = [];
    maxOptionCount = 7;
    particleTime = 0.6;
    /** Tiles and props react only while it is on. */
    touchSwitch = true;
    maxCountRevive = 1;
    /**
     * Compared with `maxCountRevive` at a loss, to choose between the popup and a replay.
     */
    _curCountRevive = 0;

    openTouchSwitch(): void {
      this.touchSwitch = true;
    }
    closeTouchSwitch(): void {
      this.touchSwitch = false;
    }
    getValidAllOptionArr(): Node[] {
      return this.allOptionArr.filter(tile => !gridOf(tile).willRemove);
    }

    clickItem(): void {
      for (const tile of this.allItemArr) this.#bind(tile);
    }
    #bind(tile: Node): void {
      const grid = gridOf(tile);
      // Asked anew at the start and at the end of a touch, because the tile may be covered or the
      // switch turned off in between.
      const isFree = () => this.touchSwitch && grid.isCanTouch;
      let wasLifted = false;
      this.traceFinger({
        elementNode: tile,
        stopPropagation: true,
        startCallback: () => {
          if (!isFree()) return;
          [tile.scale, tile.zIndex] = [1.2, liftedZ];
          this.vibrateShort();
        },
        releaseCallback: () => {
          // Remembered here because the zIndex is reset just below, while the end callback still
          // has to know.
          wasLifted = tile.zIndex === liftedZ;
          if (!wasLifted) return;
          // it is put down even when another finger has begun a shuffle meanwhile
          [tile.scale, tile.zIndex] = [1, grid.zIndex];
          this.refreshSiblingIndexBySameZIndex(grid.zIndex);
        },
        endCallback: ({ touch }) => {
          if (wasLifted && isFree() && isInBox(touch.current, tile.worldBox)) this.#play(tile);
        },
      });
    }
    #play(tile: Node): void {
      this.transferItemToOption(tile);
      // Has to come before the check for a loss: a seventh tile that completes a triple leaves
      // only four that count.
      this.judgeEraseResult(gridOf(tile).kind);
      this.refreshItemShadow();
      this.refreshItemThrowShadow();
      if (this.checkIsWin()) this.showWin();
      else if (this.checkIsFail()) this.showFail();
    }

    transferItemToOption(tile: Node): void {
      this.allItemArr = this.allItemArr.filter(other => other !== tile);
      this.allItemThrowArr = this.allItemThrowArr.filter(other => other !== tile);
      const kinds = this.allOptionArr.map(other => gridOf(other).kind);
      // With kinds 1 and 5 in the bar, another 1 goes in at index 1 and pushes the 5 to index 2.
      this.allOptionArr.splice(placeInBar(kinds, gridOf(tile).kind), 0, tile);
      gridOf(tile).isCanTouch = false;
      tile.moveTo(this.optionLayer);
      this.showTransferItemToOptionAnim(tile);
      this.refreshOptionPosition();
    }
    showTransferItemToOptionAnim(tile: Node): void {
      glide(tile, toBar, { x: this.gridW * this.allOptionArr.indexOf(tile), y: 0 });
    }
    refreshOptionPosition(): void {
      // A tile still in flight gets a new glide to its new slot, as the running one would carry it
      // to the old slot; a resting tile is simply set down.
      for (const [i, tile] of this.allOptionArr.entries())
        if (isGliding(tile)) this.showTransferItemToOptionAnim(tile);
        else tile.position = { x: this.gridW * i, y: 0 };
    }

    judgeEraseResult(kind: number): void {
      // Tiles already marked are left out, so a fourth of the kind, tapped during the delay,
      // begins a new count.
      const same = this.getValidAllOptionArr().filter(tile => gridOf(tile).kind === kind);
      if (same.length < 3) return;
      Log.pLog(`LevelRusk24_126 >>>>>>>> 待消除数量：${same.length}`);
      const triple = same.slice(0, 3);
      for (const tile of triple) gridOf(tile).willRemove = true;
      this.scheduleOnce(() => this.showEraseAnim(triple), 0.2);
    }
    showEraseAnim(triple: readonly Node[]): void {
      for (const tile of triple) {
        this.showParticle(tile);
        animate(tile, to(0.3, { scale: 0 }));
      }
      animate(this, 0.3, () => {
        // Filters the list as it is now, since tiles may have joined the bar during the animation.
        this.allOptionArr = this.allOptionArr.filter(tile => !triple.includes(tile));
        for (const tile of triple) tile.destroy();
        this.refreshOptionPosition();
      });
    }
    showParticle(tile: Node): void {
      const sparks = this.particleLayer.addChild(this.get_node_by_pool('Particle')!);
      [sparks.active, sparks.worldPosition] = [true, tile.worldPosition];
      sparks.getComponentInChildren(Particles)?.restart();
      this.scheduleOnce(() => this.put_node_by_pool('Particle', sparks), this.particleTime);
    }

    checkIsWin(): boolean {
      // Marked tiles count as gone, so the win need not wait until the last triple has vanished.
      return !this.allItemArr.length && !this.getValidAllOptionArr().length;
    }
    checkIsFail(): boolean {
      return this.getValidAllOptionArr().length >= this.maxOptionCount;
    }
    showWin(): void {
      this.closeTouchSwitch();
      this.add_BlockInput();
      this.winOverEvent();
    }
    showFail(): void {
      this.closeTouchSwitch();
      this.failBubbleLayer.active = true;
      this.loseOver();
      // With no revive left the level is replayed; otherwise the bubble gives way to the popup
      // after the same 1.5 seconds.
      if (this._curCountRevive >= this.maxCountRevive) return this.replayLevel_delayed(1.5);
      this.scheduleOnce(() => {
        [this.failBubbleLayer.active, this.popupFailLayer.active] = [false, true];
      }, 1.5);
    }
  };
