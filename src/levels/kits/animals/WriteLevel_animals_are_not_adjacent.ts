/*
 * Lets the player drag animals onto a grid and judges each one as it lands. A touch goes through
 * touch_start_Callback, touch_move_Callback and touch_end_Callback, which claims a free block,
 * counts the tray down and glides the animal in, or sends it home. After the glide check_win
 * either starts a fight and a replay, or lifts the lock and, with none left, wins the level.
 * notClickBtn guards the span between drop and verdict, so that one move is settled before the
 * next begins.
 */
import { animate, type Node, type Point, type TouchEvent, to } from '#engine';
import { isInBox, Log, plus } from '#framework';
import type { Level } from '../../base/Level.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_L_P_TIP } from '../../mixins/tips/WriteLevel_L_P_TIP.ts';
import type { WriteLevel, WriteLevel_1 } from '../../mixins/WriteLevel.ts';
import { AnimalGrid } from './AnimalGrid.ts';
import type { Animal, Block, Cell } from './blocks.ts';

type Host = InstanceType<ReturnType<typeof WriteLevel_1<ReturnType<typeof WriteLevel<Class<Level>>>>>>;

/**
 * #attack times the hiding of the fighters by it too, so they vanish as they arrive.
 */
const glide = 0.3;
const fightClip = 'WriteLevel_animals_are_not_adjacent_fail';

/** Animals are dragged from a tray onto a grid; two that share a side fight. */
export const WriteLevel_animals_are_not_adjacent = <B extends Class<Host>>(Base: B) =>
  class extends AnimalGrid(WriteLevel_L_P_TIP(Base)) {
    /** The host sets it, and has the pictures "fight_1" to "fight_3" for it. */
    declare fight_1: Node;
    /** The animal jumps out from under the finger. */
    isOn_startTouchChangePosition = false;
    /** From a drop until it is settled; for good after a fight. */
    notClickBtn = false;
    /** Where the held animal stood. */
    start_indexObj: Cell | null = null;
    startGame = false;
    isok = false;

    /** For the host: an animal has landed and was judged. */
    touch_end_Callback_2(_animal: Animal, _block: Block): void {}

    eventListenerAnimalNode(animal: Animal): void {
      // a finger that came during the lock never picked the animal up
      let isHeld = false;
      this.traceFinger({
        elementNode: animal.animal_node,
        stopPropagation: true,
        startCallback: event => {
          this.startGame = true;
          isHeld = !this.notClickBtn;
          if (isHeld) this.touch_start_Callback(event, animal);
        },
        // The lock is asked again, since another finger may have dropped its animal meanwhile.
        moveCallback: event => isHeld && !this.notClickBtn && this.touch_move_Callback(event, animal),
        releaseCallback: () => Object.assign(animal.animal_node, { scale: 1, opacity: 255 }),
        endCallback: event => isHeld && !this.notClickBtn && this.touch_end_Callback(event, animal),
        crashOtherEndCallback: () => isHeld && this.#sendHome(animal),
      });
    }
    touch_start_Callback(_event: TouchEvent, { animal_node: node }: Animal): void {
      this.setSiblingIndex_max(node);
      // One width off x, one height onto y: a 40 × 50 animal at (100, 100) goes to (60, 150).
      if (this.isOn_startTouchChangePosition) node.position = plus(node.position, { x: -node.width, y: node.height });
      Object.assign(node, { scale: 1.2, opacity: 220 });
      const isOwn = (block: Block) => block.idle && block.animal_node === node;
      const i = this.colorBlocks_arrObj.findIndex(row => row.some(isOwn));
      // Null for an animal from the tray; touch_end_Callback tells by it whether the count must
      // drop.
      this.start_indexObj = i < 0 ? null : { i, j: this.colorBlocks_arrObj[i].findIndex(isOwn) };
    }
    touch_move_Callback({ touch }: TouchEvent, { animal_node: node }: Animal): void {
      node.position = plus(node.position, touch.delta);
    }
    touch_end_Callback(_event: TouchEvent, animal: Animal): void {
      const node = animal.animal_node;
      this.notClickBtn = true;
      // A block of type 0 takes no animal. The animal's own block still counts as held at this
      // point, so a drop back onto it doesn't match and sends the animal home.
      const block = this.colorBlocks_arrObj
        .flat()
        .find(({ type, idle, node: { worldBox } }) => type && !idle && isInBox(node.worldPosition, worldBox));
      if (!block) return this.#sendHome(animal);
      // A move from block to block leaves the count alone; one from the tray takes it from, say, 6
      // to 5.
      if (this.start_indexObj) free(this.get_colorBlock(this.start_indexObj));
      else this.showRemaining(this.remaining_count - 1);
      this.start_indexObj = null;
      Object.assign(block, { idle: true, animal_node: node });
      animate(node, glideTo(node, block.node.toWorld(this.grid_pos)), () => {
        // Fills aroundArr, which starts empty and which check_win reads; without it no neighbours
        // would be found.
        this.update_aroundArr();
        this.check_win(block);
        this.touch_end_Callback_2(animal, block);
      });
    }
    #sendHome(animal: Animal): void {
      const { animal_node: node, imgUrl = '' } = animal;
      if (animal.stop) {
        animal.stop();
        this.setNetWorkSpriteImage(imgUrl, node, () => this.sizeAnimal(node));
      }
      animate(node, to(glide, { position: node.data.startPos! }), () => {
        // One block if the animal had stood on the grid, none if it came from the tray, so the
        // count rises by 1 or 0.
        const left = this.colorBlocks_arrObj.flat().filter(block => block.animal_node === node);
        left.forEach(free);
        this.showRemaining(this.remaining_count + left.length);
        this.notClickBtn = false;
      });
    }

    check_win(block: Block): void {
      if (block.idle && this.#neighbours(block).length) this.gameFail(block);
      else this.#pass();
    }
    /** The other rule: only animals whose `data.number` differ by 1 fight. */
    check_win_2(block: Block): void {
      // Numbers 3 and 4 fight; 3 and 5, or 3 and 3, can stand side by side.
      if (block.idle && this.#rivals(block).length) this.gameFail_2(block);
      else this.#pass();
    }
    #pass(): void {
      this.notClickBtn = false;
      // The count dropped when the last animal was let go, so 0 here means that it has landed
      // without a fight too.
      this.isok = this.remaining_count === 0;
      if (this.isok) this.gameWin({ x: 0, y: 0 });
    }
    #neighbours({ aroundArr }: Block): Node[] {
      // An unoccupied neighbour gives an empty array, which flatMap drops.
      return aroundArr.map(cell => this.get_colorBlock(cell)).flatMap(other => (other.idle && other.animal_node) || []);
    }
    #rivals(block: Block): Node[] {
      const number = block.animal_node!.data.number!;
      return this.#neighbours(block).filter(({ data }) => {
        Log.log('number - obj.number ==>', number, data.number);
        return Math.abs(number - data.number!) === 1;
      });
    }

    gameWin(position: Point): void {
      this.winOverEvent(1, position);
    }
    gameFail(block: Block): void {
      this.replayLevel_delayed(1.5);
      this.gameFail_animation(block);
    }
    gameFail_animation(block: Block): void {
      this.#attack(block, this.#neighbours(block));
    }
    gameFail_2(block: Block): void {
      this.lose(1.5);
      this.#attack(block, this.#rivals(block));
    }
    #attack(block: Block, attackers: Node[]): void {
      for (const node of attackers) {
        animate(node, glideTo(node, block.node.worldPosition));
        // on the level's time: the first to arrive hides the others, which would then never arrive
        animate(this, glide, () => {
          // The landed animal is hidden along with its attackers; fight_1 is shown in their place.
          for (const fighter of [block.animal_node!, ...attackers]) fighter.active = false;
          this.fight_animation(block);
        });
      }
    }
    fight_animation(block: Block): void {
      this.fight_animation_2(block);
      const frames = [1, 2, 3].map(n => this.resUtils[this.className][`fight_${n}`]);
      this.setNetWorkAnimationFrames(fightClip, frames);
      // Three runs of 0.4 s after the 0.3 s glide end at 1.5 s, when the replay is due.
      this.playNetWorkAnimation(this.fight_1, fightClip, { sample: 10 }, { duration: 0.4, repeatCount: 3 });
      this.errorIcon(this.fight_1);
    }
    fight_animation_2({ node: { worldPosition } }: Block): void {
      Object.assign(this.fight_1, { active: true, worldPosition });
    }
  };

/**
 * Both fields change together: touch_start_Callback and #neighbours test idle and animal_node as a
 * pair.
 */
const free = (block: Block): Block => Object.assign(block, { idle: false, animal_node: null });
/**
 * Animals and blocks hang under different containers, so the world point is turned into the space
 * of the animal's own parent.
 */
const glideTo = (node: Node, world: Point) => to(glide, { position: node.parent!.toLocal(world) });
