import { type Node, stopAnimations } from '#engine';
import { Action2DUtils, Singleton } from '#framework';

/** Rocks the buttons that the guide points at. Whoever else would rock one asks here first. */
export class GuideShakeMgr extends Singleton {
  #shaken: { node: Node }[] = [];

  guideShake(node?: Node | null): void {
    if (!node || !this.checkNodeCanShake(node)) return;
    this.addShakeInfo(node);
    Action2DUtils.shakeOutSideRedpoint(node);
  }
  guideStopShake(node?: Node | null): void {
    if (!node) return;
    this.removeShakeInfo(node);
    stopAnimations(node);
    if (node.isValid) node.angle = 0;
  }

  checkNodeCanShake(node: Node): boolean {
    return !this.getShakeInfo(node);
  }
  /** A button that went with its screen rocks no more. */
  checkCanShake(): boolean {
    return !this.#shaken.some(({ node }) => node.isValid);
  }

  addShakeInfo(node: Node): void {
    if (this.checkNodeCanShake(node)) this.#shaken.push({ node });
  }
  removeShakeInfo(node: Node): void {
    this.#shaken = this.#shaken.filter(info => info.node !== node);
  }
  getShakeInfoIndex(node: Node): number {
    return this.#shaken.findIndex(info => info.node === node);
  }
  getShakeInfo(node: Node): { node: Node } | null {
    return this.#shaken[this.getShakeInfoIndex(node)] ?? null;
  }
}
