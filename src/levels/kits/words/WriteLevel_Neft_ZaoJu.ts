/*
 * Collects tapped pieces into lines and compares the joined text with the accepted sentences. Each
 * piece moves behind the ones before it; when a line is full a new one begins at the same start
 * and the earlier lines rise. The frame can be slid left to reach the piece out of sight, and
 * slides back once that piece is taken. After each piece the level is won if the text matches, and
 * lost if no piece in sight is left to tap.
 */
import { type Animation, animate, by, Label, Node, type Point, to } from '#engine';
import { Log, PointUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_DragonBones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { pieces, sentences } from './builtIn.ts';
import { Ending } from './Ending.ts';
import { addCopy, bindTap, labelIn } from './host.ts';

/**
 * Seconds, for the frame's slide and for the lines that rise.
 */
const shift = 0.16;
/**
 * Replaces the 'default' range of `bindStill`, which spreads the options it is given last.
 */
const tapOnly = { limitedRange: 'unused' } as const;

/** Pieces of a sentence are tapped in their order. One named "character_outscene" lies where the frame slides to. */
export const WriteLevel_Neft_ZaoJu = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Ending(Base) {
    declare character_layer: Node;
    /** Where the last line begins, and how wide it may be. */
    declare startNode: Node;
    declare frame_line: Node;
    declare frame: Node;
    declare comma: Node;
    declare comma_layer: Node;
    declare explode_p: Node;
    declare explode_layer: Node;
    declare replay_bt: Node;
    declare characterDataArr: readonly string[];
    declare answer_arr: readonly string[];

    characterScale = 0.65;
    win_dt = 2;
    fail_dt = 0.8;
    /** The lines. */
    clickCharacterArr: Node[][] = [[]];
    inSceneCharacterData: Node[] = [];
    #frameHome = 0;
    #isSlidLeft = false;
    #slide: Animation | null = null;

    initLevelData(): void {
      [this.characterDataArr, this.answer_arr] = [pieces, sentences];
    }
    initData(): void {
      this.clickCharacterArr = [[]];
      this.initInSceneCharacterData();
    }
    initInSceneCharacterData(): void {
      // This list decides when the level is lost. It must be filled before the first tap, because
      // `every` on an empty list is true and any text not yet right would fail.
      this.inSceneCharacterData = this.character_layer.children.filter(({ name }) => name !== 'character_outscene');
    }
    /** For laying a level out. */
    createCharacterNode(): void {
      if (this.character_layer.children.length) return Log.pLog('已经生成字节点,不可重复生成!');
      for (const [i, text] of this.characterDataArr.entries())
        this.character_layer.addChild(new Node(`character_${i}`)).addComponent(Label, { text });
    }

    clickCharacter(): void {
      for (const piece of this.character_layer.children) bindTap(this, piece, () => this.#take(piece), tapOnly);
    }
    #take(piece: Node): void {
      if (piece.data.isClick) return;
      piece.data.isClick = true;
      // The smoke comes first, while the piece still lies where it was tapped.
      this.explodeAnim(piece.worldPosition);
      this.characterMoveToLine(piece);
      if (!this.checkIsInScene(piece) && this.#isSlidLeft) this.#slideFrame();
      this.checkWin();
    }
    clickComma(): void {
      const add = () => {
        this.explodeAnim(this.comma.worldPosition);
        // A comma joins the line as the first child of a fresh copy, so it can be added again and
        // again. No check follows, since commas are left out of the judged text.
        this.characterMoveToLine(this.copyNodeOnOriginalPosition(this.comma, this.comma_layer)!.children[0]);
      };
      bindTap(this, this.comma, add, tapOnly);
    }
    clickReplayBt(): void {
      bindTap(this, this.replay_bt, () => this.replayFun(), tapOnly);
    }
    explodeAnim(world: Point): void {
      const smoke = addCopy(this.explode_p, this.explode_layer);
      smoke.worldPosition = world;
      // Each tap has its own copy of the smoke, which removes itself when the animation is over,
      // so quick taps don't cut each other short.
      WriteLevel_Utils_DragonBones.playOnce(smoke.children[0], 'yanwu', () => smoke.destroy());
    }

    get #line(): Node[] {
      return this.clickCharacterArr.at(-1)!;
    }
    #widthOf(pieces: readonly Node[]): number {
      return pieces.reduce((sum, { width }) => sum + width * this.characterScale, 0);
    }
    checkOutFrameLine(piece: Node): boolean {
      return this.#widthOf([...this.#line, piece]) >= this.frame_line.width;
    }
    characterMoveToLine(piece: Node): void {
      // An empty line takes its first piece however wide it is; otherwise a piece wider than the
      // frame line would leave an empty line behind.
      if (this.#line.length && this.checkOutFrameLine(piece)) {
        // The new line has to exist before the others rise, because the last line is the one that
        // stays put.
        this.clickCharacterArr.push([]);
        this.moveCharacterOneLine();
      }
      // Pieces are placed by their middles, one unit apart. After two pieces of width 100 a third
      // of width 60 goes to 130 + 2 + 19.5 = 151.5.
      const offset = this.#widthOf(this.#line) + this.#line.length + this.#widthOf([piece]) / 2;
      this.copyNodeToTargetNodePos(piece, this.startNode, offset);
      piece.scale = this.characterScale;
      this.#line.push(piece);
    }
    /** The earlier lines make room. */
    moveCharacterOneLine(): void {
      // The height is the unscaled one, so a line rises by more than its pieces show at scale
      // 0.65.
      for (const piece of this.clickCharacterArr.slice(0, -1).flat()) animate(piece, by(shift, { y: piece.height }));
    }

    touchMoveFrame(): void {
      this.#frameHome = this.frame.x;
      bindTap(this, this.frame, ({ touch: { start, current } }) => {
        const isSwipe = current.x < start.x && PointUtils.getDisatance(start, current) >= 15;
        // Sliding out takes a leftward swipe of at least 15; sliding back takes any release, but
        // not before the running slide is done.
        if (this.#isSlidLeft ? this.#slide?.done : isSwipe) this.#slideFrame();
      });
    }
    /** To its other place, also from halfway. */
    #slideFrame(): void {
      this.#isSlidLeft = !this.#isSlidLeft;
      this.#slide?.stop();
      // The target is reckoned from the home position, not from where the frame is now, so a slide
      // reversed halfway doesn't drift.
      const x = this.#frameHome - (this.#isSlidLeft ? this.frame.width / 2 : 0);
      this.#slide = animate(this.frame, to(shift, { x }));
    }

    checkIsInScene(piece: Node): boolean {
      return this.inSceneCharacterData.includes(piece);
    }
    checkInSceneCharacterClick(): boolean {
      return this.inSceneCharacterData.every(piece => !piece.active || piece.data.isClick);
    }
    checkResult(): boolean {
      const texts = this.clickCharacterArr.flat().map(piece => labelIn(piece).text);
      return this.answer_arr.includes(texts.filter(text => text !== ',').join(''));
    }
    checkWin(): void {
      // The win is checked first, so a last piece that completes the sentence isn't counted as
      // running out.
      if (this.checkResult()) this.winFun();
      else if (this.checkInSceneCharacterClick()) this.failFun();
    }
  };
