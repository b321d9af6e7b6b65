import { GBigNum, Log, Singleton } from '#framework';

/** The price base of the tree and the ring toss. */
export class MiniGameJobMgr extends Singleton {
  getCurLevelPriceBase(_itemId?: number): GBigNum {
    Log.error('MiniGameJobMgr >>>>>>>> 24 弃用价格基数,系统需要重新定义,返回 1');
    return new GBigNum(1);
  }
}
