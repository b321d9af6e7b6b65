/*
 * Builds a board of single characters and judges the words a finger traces over it. While the
 * finger moves, each free cell it meets is lit, marked `isClick` and added to the trace; on
 * release the collected string is looked up among the idioms and its path is checked for jumps. A
 * right trace stays lit and moves on to the next colour, a wrong one flickers out and frees its
 * cells. Beside this a clock counts down, and `update` fails the level when it reaches zero.
 */
import { animate, type Node, to } from '#engine';
import { Log, ProductConfig } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { idiomGrid, idioms } from './builtIn.ts';
import { Ending } from './Ending.ts';
import { bindStill, labelIn } from './host.ts';
import { type Cell, jumpIn } from './rules.ts';

/** The pictures in which found idioms stay marked: keys of the level's own. */
export const colorKeys = Array.from({ length: 16 }, (_, i) => `color${i + 2}`);

/**
 * Five steps, 0.42 seconds in all, with opacities 0, 255, 0, 255, 0. It must end on 0, since that
 * is how an unmarked cell looks.
 */
const flicker = [0.05, 0.15, 0.02, 0.15, 0.05].map((seconds, i) => to(seconds, { opacity: i % 2 ? 255 : 0 }));

/** Idioms are traced through neighbouring cells of a grid, against a clock. */
export const WriteLevel_Neft_YuJuZhaoQiQuan = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Ending(Base) {
    /** A cell: a collider, the picture "grid_bg", and as its second child the label. */
    declare grid_p: Node;
    declare grid_layer: Node;
    declare bg: Node;
    declare time_title: Node;
    declare heart_layer: Node;
    declare testBtn: Node;
    declare level_gridstr_data: string;
    declare answer_str_arr: readonly string[];

    girdBoardRowNum = 8;
    girdBoardColNum = 8;
    gridSpaceX = 3;
    gridSpaceY = 3;
    gridWidth = 54;
    gridHeight = 54;
    titleTime = 180;
    /** No lives. */
    heartNum = -1;
    colorStrArr = colorKeys;
    grid_arr: Node[][] = [];
    clickTrueNum = 0;
    clickColorNum = 0;
    clickErrorNum = 0;
    /** The running trace. */
    click_grid_arr: Node[] = [];
    clickStr = '';

    initData(): void {
      this.initCommonData();
      this.initLevelData();
    }
    initCommonData(): void {
      this.clickTrueNum = this.clickColorNum = this.clickErrorNum = 0;
      [this.grid_arr, this.click_grid_arr, this.clickStr] = [[], [], ''];
    }
    initLevelData(): void {
      [this.level_gridstr_data, this.answer_str_arr] = [idiomGrid, idioms];
    }
    createGridBorad(): void {
      const characters = [...this.level_gridstr_data];
      this.createGridBoard({
        // the board's measures and its template go by the same names
        ...this,
        parent_layer: this.grid_layer,
        gridCallbackFun: (cell, rowFlag, colFlag) => {
          // The string runs row by row: with 8 columns, row 1 and column 2 give index 10, which is
          // "扬" in the built-in grid.
          const str = characters[rowFlag * this.girdBoardColNum + colFlag];
          labelIn(cell.children[1]).text = str;
          Object.assign(cell.data, { rowFlag, colFlag, str, isClick: false } satisfies NodeData);
        },
      });
    }
    findGridBg(cell: Node): Node {
      return cell.child('grid_bg')!;
    }

    clickGrid(): void {
      // The cells are listed once, when the touch is bound, so the board must have been created
      // before.
      const cells = [...this.grid_layer.children];
      bindStill(this, this.bg, {
        startCallback: () => {
          // After sixteen right traces the number stands at 16, past the last key, and is held at
          // 15.
          this.clickColorNum = Math.min(this.clickColorNum, this.colorStrArr.length - 1);
          [this.click_grid_arr, this.clickStr] = [[], ''];
        },
        moveCallback: event => {
          // A cell that is already marked is passed over: it can't join twice while the finger
          // rests on it, and the cells of a found idiom stay out of later traces.
          for (const cell of cells) if (!cell.data.isClick && this.checkInstersTargetNode(event, cell)) this.#add(cell);
        },
        endCallback: () => this.gameOver || this.#judge(),
        crashOtherEndCallback: () => this.resetErrorGridArr(),
      });
    }
    #add(cell: Node): void {
      const ground = this.findGridBg(cell);
      ground.opacity = 255;
      this.setSpriteFrameByResUtilsName(ground, this.colorStrArr[this.clickColorNum]);
      cell.data.isClick = true;
      this.click_grid_arr.push(cell);
      this.clickStr += cell.data.str;
    }
    #judge(): void {
      // A touch that met no free cell is no error and leaves the counters alone.
      if (!this.click_grid_arr.length) return Log.log('没有点击到任何方块字！');
      if (this.answer_str_arr.includes(this.clickStr) && this.checkClickGridIsReason()) {
        this.clickTrueNum++;
        this.clickColorNum++;
      } else {
        this.resetErrorGridArr();
        this.clickErrorNum++;
      }
      this.checkWin();
    }
    checkClickGridIsReason(): boolean {
      // Diagonal steps pass: from row 0, column 0 to row 1, column 1 both differences are 1. From
      // column 1 to column 3 the difference is 2, and `colFlag` comes back.
      const jump = jumpIn(this.click_grid_arr.map(({ data }) => data as Cell));
      if (jump) Log.pLog(`不可以跨过去哦！${jump}`);
      return !jump;
    }
    resetErrorGridArr(): void {
      // A cell is freed only when its flicker ends, so it can't be traced again while it blinks.
      // The next trace starts a new array, which leaves these callbacks untouched.
      for (const cell of this.click_grid_arr)
        animate(this.findGridBg(cell), ...flicker, () => {
          cell.data.isClick = false;
        });
    }
    removeOneHeart(): void {
      this.heart_layer.children.findLast(heart => heart.isValid)?.destroy();
    }

    /**
     * Kept in a field because `unschedule` needs the very function that `schedule` was given.
     */
    readonly #tick = () => this.setTimeTitle(--this.titleTime);
    runTitleTime(): void {
      this.setTimeTitle(this.titleTime);
      this.schedule(this.#tick, 1);
    }
    removeTitleTime(): void {
      this.unschedule(this.#tick);
    }
    setTimeTitle(seconds: number): void {
      labelIn(this.time_title.children[0]).text = `时间：${Math.max(0, seconds)}`;
    }
    update(dt: number): void {
      super.update?.(dt);
      // `gameOver` keeps the frames after the first failure from failing the level again.
      if (!this.gameOver && this.titleTime <= 0) this.failFun();
    }

    checkResult(): boolean {
      // Only the number of hits counts, not which idioms they were. That holds as long as found
      // cells stay marked and no idiom can be traced on a second set of cells.
      return this.clickTrueNum >= this.answer_str_arr.length;
    }
    checkWin(): void {
      if (this.checkResult()) this.winFun();
    }

    isShowTestBtn(): void {
      this.testBtn.active = ProductConfig.testLevel;
    }
    clickTestBtn(): void {
      // The level's time is taken when the button is bound, so switching back restarts from the
      // full time and not from what was left. The clock stands still while the button is held, and
      // the label names what the next press will set.
      const { titleTime: levelTime } = this;
      let isLong = false;
      bindStill(this, this.testBtn, {
        startCallback: () => this.removeTitleTime(),
        endCallback: () => {
          isLong = !isLong;
          this.titleTime = isLong ? 3000 : levelTime;
          labelIn(this.testBtn).text = isLong ? '测试用，时间为关卡时间' : '测试用，时间为3000';
          this.runTitleTime();
        },
      });
    }
  };
