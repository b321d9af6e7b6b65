/*
 * Runs a puzzle in which each animal dropped on a block blows up that block and its side
 * neighbours. onLoad finds the nodes and requests the pictures, and onReady sets up the board
 * through the inherited init calls. From then on a drop drives everything: touch_end_Callback_2
 * plays the animal, then the burst, and check_win2 judges the board once the burst has ended. That
 * leads to the waterfall and a win, to gameFail when no animal is left, or back to the player.
 */
import { copy, Layout, Node } from '#engine';
import { plus } from '#framework';
import { Level } from '../../base/Level.ts';
import { PictureSetters } from '../../mixins/nodes/PictureSetters.ts';
import {
  type ContactCallback,
  type ContactCallbacks,
  WriteLevel_Utils_Contact,
} from '../../mixins/physics/WriteLevel_Utils_Contact.ts';
import { WriteLevel_Utils_DragonBones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { WriteLevel, WriteLevel_1 } from '../../mixins/WriteLevel.ts';
import type { Animal, Block } from '../animals/blocks.ts';
import { WriteLevel_animals_are_not_adjacent } from '../animals/WriteLevel_animals_are_not_adjacent.ts';

const { playOnce, playLoop } = WriteLevel_Utils_DragonBones;
/**
 * Besides the skeletons, these are the names by which #find looks up the nodes in the layer.
 */
const [boom, waterfall, fish] = ['108_boom_ske', '795_waterfall_ske', '78_fish_ske'];

interface Contacts extends Omit<ContactCallbacks, 'onBeginContact'> {
  node: Node;
  onBeginContact?: (...args: [...Parameters<ContactCallback>, relay: WriteLevel_Utils_Contact]) => void;
}

/** An animal that is put on a block bursts, and clears a cross of five. With all blocks gone the fish gets its water. */
export class LevelOxlo38_Parent_Orlik1311_1315 extends WriteLevel_animals_are_not_adjacent(
  WriteLevel_1(WriteLevel(PictureSetters(Level))),
) {
  declare level_mainLayer: Node;
  declare level_background: Node;
  animal_animationArr: string[] = [];
  imageList = ['bg', 'common_river', 'close'];

  get #pictures(): Record<string, string> {
    return this.resUtils[this.className];
  }
  #find(name: string): Node {
    return this.find_node(name, this.layer)!;
  }

  onLoad(): void {
    // The layer has to be set first, because #find searches below it.
    this.layer = this.level_mainLayer = this.find_node('level_mainLayer', this.node)!;
    this.level_background = this.find_node('level_background', this.node)!;
    this.fight_1 = this.#find('fight_1');
    this.setNetWorkTexture2D(this.resUtils.commentImage.mainbg, this.level_background);
    this.animal_animationArr = Object.keys(this.#pictures).filter(key => key.includes('animal_'));
    for (const url of Object.values(this.#pictures)) this.setNetWorkFrameTexture(url);
  }
  onReady(): void {
    this.renderSprite();
    this.displayImage(this.className, this.imageList);
    this.init_onLoad();
    this.init_onReady();
    for (const { animal_node } of this.animals_arr) playLoop(animal_node.child('bg')!, 'idle');
  }
  /**
   * Each name becomes a field that holds its node. A node that the scene lacks is added empty, so
   * the field is filled either way.
   */
  renderSprite(): void {
    for (const name of this.imageList)
      Reflect.set(this, name, this.find_node(name, this.layer, false) ?? this.layer.addChild(new Node(name)));
  }

  set_colorBlock_sprite(node: Node, { type }: Block, resize: () => void): void {
    if (!type) return;
    this.setNetWorkSpriteImage(this.#pictures.grid, node, resize);
    // A type other than 0 and 1 stays invisible, yet check_win2 still waits for it to be cleared.
    node.opacity = type === 1 ? 255 : 0;
  }
  set_animal_sprite(node: Node, animal: Animal): void {
    animal.imgUrl = this.#pictures.animal_1;
    this.setNetWorkSpriteImage(animal.imgUrl, node);
  }

  /** Neighbours don't fight here: the burst is judged instead. */
  check_win(): void {}
  /**
   * The animal's place is read before its node is destroyed, since the burst appears there, 25
   * lower. Neighbours that an earlier burst has cleared are simply marked again.
   */
  touch_end_Callback_2({ animal_node: node }: Animal, block: Block): void {
    const layout = this.colorBlocks.getComponent(Layout);
    // or the other blocks would close the gaps
    if (layout) layout.enabled = false;
    playOnce(node.child('bg')!, 'play', () => {
      const worldPosition = plus(node.worldPosition, { x: 0, y: -25 });
      const burst = Object.assign(this.#find(boom), { worldPosition, active: true });
      node.destroy();
      this.clear_currentTouch_RUSK();
      for (const cleared of [block, ...block.aroundArr.map(cell => this.get_colorBlock(cell))]) {
        cleared.node.active = false;
        // Marked as taken as well as hidden, so that a cleared block accepts no further animal.
        cleared.idle = true;
      }
      playOnce(burst, 'boom', () => {
        burst.active = this.notClickBtn = false;
        this.check_win2();
      });
    });
  }

  /**
   * The board is looked at before the tray, so a last animal that clears the last block wins.
   * Cells of type 0 count as cleared. With blocks and animals both left, nothing happens and play
   * goes on.
   */
  check_win2(): void {
    if (this.colorBlocks_arrObj.flat().every(({ type, node }) => !type || !node.active))
      playOnce(Object.assign(this.#find(waterfall), { active: true }), 'play', () =>
        playOnce(this.#find(fish), 'win', () => {
          playLoop(this.#find(fish), 'win_2');
          this.gameWin({ x: 0, y: 0 });
        }),
      );
    else if (!this.remaining_count) this.gameFail();
  }
  gameFail(): void {
    if (this.gameOver) return;
    this.replayLevel_delayed(1.5);
    this.gameFail_animation();
  }
  gameFail_animation(): void {
    // A copy explodes at the fish, which leaves the node that the drops use where it is.
    const burst = this.layer.addChild(copy(this.#find(boom)));
    Object.assign(burst, { worldPosition: this.#find(fish).worldPosition, active: true });
    playOnce(burst, 'boom', () => {
      playOnce(this.#find(fish), 'die');
      this.errorIcon();
    });
  }

  /**
   * The other callbacks go to the component as they are. onBeginContact is wrapped, because it
   * gets the component itself as an extra last argument, and may be left out.
   */
  addScriptV2({ node, onBeginContact, ...callbacks }: Contacts): WriteLevel_Utils_Contact {
    const relay = node.addComponent<WriteLevel_Utils_Contact>(WriteLevel_Utils_Contact, callbacks);
    relay.onBeginContact = (...args) => onBeginContact?.(...args, relay);
    return relay;
  }
}
