import { type AssetTypes, animate, by, Component, make, type Node, type Point, parallel, settings, to } from '#engine';
import { PointUtils } from '../geometry/PointUtils.ts';

const speed = 1000;

/** A handful of coins that jump aside and fly to their end. */
export class ComMoneyEffect extends Component {
  static settings = settings('createcoin', 'randomCoin', 'random1', 'random2', {
    coinNode: 'node',
    moneyPrefab: 'prefab',
  });
  /** The layer in which they fly. */
  coinNode: Node | null = null;
  moneyPrefab: AssetTypes['prefab'] | null = null;
  /** At least so many, and up to so many more. */
  createcoin = 3;
  randomCoin = 5;
  /** How far they jump. */
  random1 = -100;
  random2 = 100;

  /** Both places are the layer's. */
  onPlayCoinAni(start: Point, end: Point, done?: () => void): void {
    const { coinNode, moneyPrefab, random1, random2 } = this;
    if (!coinNode?.isValid || !moneyPrefab) return;
    const jump = (part: number) => Math.floor((random1 + Math.random() * (random2 - random1 + 1)) / part);
    const flight = PointUtils.getDisatance(start, end) / speed;
    for (let left = Math.floor(this.createcoin + Math.random() * this.randomCoin); left > 0; left--) {
      const coin = coinNode.addChild(make(moneyPrefab.data));
      coin.position = start;
      const fly = parallel(to(flight, { position: end }), to(flight, { scale: 0.5 }));
      animate(coin, by(0.15, { position: { x: jump(1), y: jump(1.5) } }, 'sineOut'), 0.1, fly, () => {
        coin.destroy();
        if (left === 1) done?.();
      });
    }
  }
}
