import { type Node, Sprite } from '#engine';

/** A count from full to empty; as type 1 it shows on its node's filled sprite. */
export class LevelPirnBlood {
  readonly tNode: Node;
  readonly maxNum: number;
  readonly type: number;
  currentNum: number;

  constructor(node: Node, maxNum: number, type = 1) {
    this.tNode = node;
    this.maxNum = this.currentNum = maxNum;
    this.type = type;
  }

  add(n = 1): void {
    this.currentNum = Math.max(0, Math.min(this.maxNum, this.currentNum + n));
    if (this.type === 1) this.typeFILLED();
  }
  sub(n = 1): void {
    this.add(-n);
  }
  typeFILLED(): void {
    this.tNode.getComponent(Sprite)!.fillRange = this.currentNum / this.maxNum;
  }
}
