/*
 * Adds to a level a grid of blocks and a tray of animals whose nodes already stand in the scene.
 * init_onLoad finds the containers, lets the host fill in types and sizes through init_onLoad2,
 * then ties a Block or Animal record to each node. Sizes are queued on the way and applied when
 * init_onReady runs. The dragging and the rules are left to whoever extends it.
 */
import { Layout, type Node, type Point } from '#engine';
import { LabelUtils, Log, NodeUtils } from '#framework';
import type { Level } from '../../base/Level.ts';
import type { Class } from '../../mixins/mixin.ts';
import { find_node } from '../../mixins/nodes/find_node.ts';
import { type Animal, type Block, type Cell, sideNeighbours } from './blocks.ts';

/** A grid of blocks and a tray of animals, both laid out by the scene. */
export const AnimalGrid = <B extends Class<Level>>(Base: B) =>
  class extends Base {
    /** The host sets it: the kit's nodes lie somewhere below. */
    declare layer: Node;
    declare colorBlocks: Node;
    declare animals: Node;
    declare colorBlock_prefab: Node;
    declare animal_prefab: Node;
    declare step_count: Node;

    /**
     * The scene must hold a node for each: animal_0 to animal_5 for a count of 6.
     */
    animal_count = 6;
    /**
     * Animals not yet on the grid. Change it through showRemaining, which keeps the label in step.
     */
    remaining_count = 6;
    grid_width = 40;
    grid_height = 40;
    /** Where in a block an animal lands. */
    grid_pos: Point = { x: 0, y: 0 };
    /** The blocks' types, by row and column. */
    colorBlocks_arr: number[][] = [];
    colorBlocks_arrObj: Block[][] = [];
    animals_arr: Animal[] = [];
    onReady_callback_arr: (() => void)[] = [];

    /** For the host: here it fills the grid, and gives blocks and animals their pictures. */
    init_onLoad2(): void {
      Log.pLog('defautl init_onLoad2');
    }
    set_colorBlock_sprite(_node: Node, _block: Block, _resize: () => void): void {}
    set_animal_sprite(_node: Node, _animal: Animal, _index: number): void {}
    eventListenerAnimalNode(_animal: Animal): void {}

    init_onLoad(): void {
      for (const name of ['colorBlocks', 'animals', 'colorBlock_prefab', 'animal_prefab', 'step_count'] as const)
        this[name] = find_node(name, this.layer)!;
      // Must come before the rest: the host can set counts, types and sizes here, and the lines
      // below read them.
      this.init_onLoad2();
      this.showRemaining(this.animal_count);
      this.init_colorBlockNode();
      this.init_animalNode();
    }
    push_onReady_callFn(fn: () => void): void {
      this.onReady_callback_arr.push(fn);
    }
    init_onReady(): void {
      // splice empties the queue, so a second call doesn't run the same functions again.
      for (const fn of this.onReady_callback_arr.splice(0)) this.scheduleOnce(fn);
    }

    init_colorBlockNode(): void {
      const { grid_width: width, grid_height: height, colorBlocks_arr: rows } = this;
      this.colorBlocks_arrObj = rows.map((row, i) =>
        row.map((type, j) => {
          const node = this.createNode(`colorBlock_${i}_${j}`, this.colorBlocks)!;
          // idle is true while an animal holds the block, and animal_node is then its node; a new
          // block is free.
          const block: Block = { type, node, idle: false, animal_node: null, aroundArr: [] };
          const resize = () => node.setSize(width, height);
          this.set_colorBlock_sprite(node, block, resize);
          NodeUtils.setNodeSizeAndSizeChangeProhibited(node, width, height);
          this.push_onReady_callFn(resize);
          return (node.data.data_obj = block);
        }),
      );
      const columns = rows[0]?.length ?? 0;
      const spacing = this.colorBlocks.getComponent(Layout)?.spacingX ?? 0;
      // Four columns of 40 with a spacing of 5 make 4 × 40 + 3 × 5 = 175; the max keeps an empty
      // grid at 0 instead of -5.
      this.colorBlocks.setSize(columns * width + Math.max(0, columns - 1) * spacing, rows.length * height);
    }
    init_animalNode(): void {
      for (let k = 0; k < this.animal_count; k++) this.add_animalNode(this.createNode(`animal_${k}`, this.animals)!);
    }
    add_animalNode(node: Node): void {
      const animal: Animal = { animal_node: node };
      // The index passed is the animal's place in animals_arr, so this must run before the push.
      this.set_animal_sprite(node, animal, this.animals_arr.length);
      this.push_onReady_callFn(() => this.sizeAnimal(node));
      this.animals_arr.push(animal);
      this.eventListenerAnimalNode(animal);
    }
    sizeAnimal(node: Node): void {
      node.setSize(this.animal_prefab.width, this.animal_prefab.height);
    }
    showRemaining(count: number): void {
      this.remaining_count = count;
      LabelUtils.setString(this.step_count, `x${count}`);
    }

    /** Only finds it: the scene has them all. */
    createNode(name: string, parent: Node): Node | null {
      return find_node(name, parent);
    }
    get_colorBlock({ i, j }: Cell): Block {
      return this.colorBlocks_arrObj[i][j];
    }
    get_around_grid(i: number, j: number, grid: readonly (readonly unknown[])[]): Cell[] {
      return sideNeighbours(i, j, grid);
    }
    /**
     * Stores cells, not blocks, so what stands on a neighbour is looked up afresh when it is
     * needed.
     */
    update_aroundArr(): void {
      for (const [i, row] of this.colorBlocks_arrObj.entries())
        for (const [j, block] of row.entries()) block.aroundArr = this.get_around_grid(i, j, this.colorBlocks_arrObj);
    }
    setSiblingIndex_max(node: Node): void {
      node.siblingIndex = -1;
    }
  };
