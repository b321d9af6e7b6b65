import { Component, Sprite } from '#engine';
import { Log, SpriteUtils } from '#framework';

type Addresses = Record<string, string>;

/** Beside a level's script: puts the level's pictures on the sprites of their names, without playing it. */
export class Level_Comp_DebugShowImg extends Component {
  #tables: Addresses[] = [];

  initData(): void {
    this.#tables = this.node.components.flatMap(component => {
      const { name, resUtils }: { name: string; resUtils?: Addresses } = component.constructor;
      if (!resUtils) Log.log('Level_Comp_DebugShowImg 没有图片表', name);
      return resUtils ? [resUtils] : [];
    });
  }
  showImg(): void {
    this.node.walk(node => {
      const url = this.#tables.find(table => table[node.name])?.[node.name];
      if (url && node.getComponent(Sprite)) SpriteUtils.setNetSpriteFrame(node, url);
    });
  }
}
