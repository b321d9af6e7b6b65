import { animate, copy, type Node, type Point, Sprite, to } from '#engine';
import { LabelUtils, plus, Toast } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Heard } from '../../mixins/gestures/touches.ts';
import type { Class } from '../../mixins/mixin.ts';

const titles = [
  '能找到这处不同的都是天才',
  '大学生都找不到这处不同',
  '只有1%的人能找出这处不同',
  '99%的人找不出图中这处不同',
  '据说没有人能找出下图的这处不同',
];

declare global {
  interface NodeData {
    isClicked?: boolean;
    flag?: number;
  }
}

/**
 * Find the differences, in one of two ways. With boxes each is one node, and a miss loses. With pairs each is a node on
 * either copy of the picture, and a miss costs nothing.
 */
export const WriteLevel_Find_Different = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    declare bg: Node;
    declare title: Node;
    declare boxNodeArr: Node[];
    /** Takes the boxes that are found. */
    declare mainLayer: Node;
    /** Holds a group for each pair; the children of a pair's nodes are the icons that show it as found. */
    declare touch: Node;

    /** 1 after a box with `data.flag` 1, 2 after one with another flag. */
    currentClickStr = 0;
    touchNodeArr: Node[] = [];
    iconArr: Node[] = [];

    /** For the level to show its progress, after each box. */
    setTip(): void {}

    set_title(): void {
      const number = Number.parseInt(this.className.split('_')[1], 10) || 0;
      LabelUtils.setString(this.title, titles[number % titles.length]);
    }
    #bind(elementNode: Node, released: Heard): void {
      this.clickTarget({
        elementNode,
        singlePoint: true,
        endType: 'userCallback',
        endCallback: event => this.gameOver || released(event),
      });
    }

    startFindDifferent(): void {
      for (const box of this.boxNodeArr) {
        box.data.isClicked = false;
        this.#bind(box, () => box.data.isClicked || this.#find(box));
      }
      this.#bind(this.bg, event => this.loseOver(undefined, event));
    }
    #find(box: Node): void {
      box.data.isClicked = true;
      this.check_node(box);
      box.moveTo(this.mainLayer);
      this.rotate(box);
      this.setTip();
      this.showRightSprite(box.position);
      if (this.boxNodeArr.every(({ data }) => data.isClicked)) this.win();
    }
    check_node({ data: { flag } }: Node): void {
      if (flag !== undefined) this.currentClickStr = flag === 1 ? 1 : 2;
    }
    rotate(node: Node, done?: () => void): void {
      animate(node, to(0.8, { angle: -360, scale: 2 }), to(0.8, { angle: -720, scale: 0 }), () => {
        node.removeFromParent();
        done?.();
      });
    }

    /** For laying a level out: the second copy stands to the right, or below. */
    symmetry_y(): void {
      this.#addPartners({ x: this.bg.width / 2, y: 0 });
    }
    symmetry_x(): void {
      this.#addPartners({ x: 0, y: -this.bg.height / 2 });
    }
    #addPartners(offset: Point): void {
      for (const group of this.touch.children.filter(({ children }) => children.length === 1)) {
        const partner = group.addChild(copy(group.children[0]));
        partner.position = plus(partner.position, offset);
      }
    }

    touch_bg_init_data(): void {
      this.touchNodeArr = this.touch.children.flatMap(group => group.children);
      this.iconArr = this.touchNodeArr.flatMap(node => node.children);
      for (const node of this.touchNodeArr) node.data.isClick = false;
    }
    touch_bg_init(): void {
      for (const icon of this.iconArr) {
        icon.active = true;
        Object.assign(icon.getComponent(Sprite)!, { mode: 'radial', fillCentre: [0.5, 0.5], fillRange: 0 });
      }
    }
    startTouchBg(): void {
      for (const node of this.touchNodeArr) this.#bind(node, () => this.#reveal(node));
      this.touchBg_click_bg();
    }
    touchBg_click_bg(): void {
      this.#bind(this.bg, event => {
        this.errorIcon(event);
        Toast.show('再仔细找找', 1, { x: 0, y: -(this.bg.height / 2 + 40) }, this.bg);
      });
    }
    #reveal(node: Node): void {
      const partner = this.find_bro_node(node);
      if (!partner || node.data.isClick || partner.data.isClick) return;
      node.data.isClick = partner.data.isClick = true;
      const icons = [node.children[0], partner.children[0]];
      for (const icon of icons) icon.active = true;
      this.play_ani(icons, () => !this.gameOver && this.touch_is_end() && this.win());
    }
    find_bro_node(node: Node): Node | undefined {
      return this.touchNodeArr.find(other => other !== node && other.parent === node.parent);
    }
    /** `done` comes once for each icon. */
    play_ani(icons: readonly Node[], done?: () => void): void {
      for (const icon of icons) {
        const sprite = icon.getComponent(Sprite)!;
        const wipe = () => {
          sprite.fillRange = Math.min(1, sprite.fillRange + 0.015);
          if (sprite.fillRange < 1) return;
          this.unschedule(wipe);
          done?.();
        };
        this.schedule(wipe, 0.01, 100);
      }
    }
    touch_is_end(): boolean {
      return this.touchNodeArr.every(({ data }) => data.isClick);
    }
  };
