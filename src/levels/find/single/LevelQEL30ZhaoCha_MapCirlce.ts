import { Button, type Node } from '#engine';

declare global {
  interface NodeData {
    circleCom?: LevelQEL30ZhaoCha_MapCirlce;
  }
}

/** One thing to find in the picture. */
export class LevelQEL30ZhaoCha_MapCirlce {
  readonly node: Node;
  #isCanClick = true;
  #isUserClick = false;
  #locIdx = -1;
  #tipsKey?: string;

  constructor(node: Node) {
    this.node = node;
    node.data.circleCom = this;
    // it would keep the touches from the window
    const button = node.getComponent(Button);
    if (button) node.removeComponent(button);
  }

  /** Its place among the hot spots, and so among the answers. */
  getLocIdx = (): number => this.#locIdx;
  getIsCanClick = (): boolean => this.#isCanClick;
  /** It has been found. */
  getIsUserClick = (): boolean => this.#isUserClick;
  getTipsKey = (): string | undefined => this.#tipsKey;

  setLocIdx(index: number): void {
    this.#locIdx = index;
  }
  setIsCanClick(canBeFound: boolean): void {
    this.#isCanClick = canBeFound;
  }
  flagIsNotCanClick(): void {
    this.#isCanClick = false;
  }
  setIsUserClick(isFound: boolean): void {
    this.#isUserClick = isFound;
  }
  setTipsKey(key: string): void {
    this.#tipsKey = key;
  }
}
