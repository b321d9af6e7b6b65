import type { Node } from '#engine';
import { type BaseComponent, QComponent } from '#framework';

/** One concern of a room: it shows what the managers remember, and lets the player change it. */
export abstract class RoomPart<Named extends object> extends QComponent {
  declare dd: Named;

  initialize(node: Node, home: BaseComponent): this {
    this.dd = home.dd as Named;
    return super.initialize(node);
  }
}

export const addParts = (home: BaseComponent, parts: (new () => RoomPart<object>)[]): void => {
  for (const part of parts) home.node.addComponent(part).initialize(home.node, home);
};
