/*
 * Draws item ids from a place's table and hands them to the prize manager. The base class does all
 * the work, and a subclass's place name picks the table, the view that triggers icon loading and
 * the ad type for doubling. A search without a video draws by the default weight; one with a video
 * puts an item that must be obtained first and fills up from a second weight.
 */
import { EventSingleton, Log, qel, tbl, WEvent } from '#framework';
import { AdConst } from '#host';
import type { Place } from './places.ts';

const findsForVideo = 5;

/** Draws what is found at a place, and hands it over as prizes. It remembers nothing. */
abstract class SearchMgr extends EventSingleton {
  protected abstract readonly place: Place;
  protected readonly channel: 'log' | 'pLog' = 'log';

  onMade(): void {
    this.eventOn(WEvent.ShowView, row => {
      if (row.name === `${this.place}View`) this.preloadIcon();
    });
  }

  getCareVOList() {
    return tbl[`${this.place}Table`].VOList;
  }
  getCareItemIdList(): number[] {
    return this.getCareVOList().map(row => row.itemId);
  }
  preloadIcon(): void {
    for (const id of this.getCareItemIdList()) qel.IconMgr.preloadIcon(id);
  }

  /** `byAd`: the caller has had its video. */
  requireOpen(byAd = false): void {
    qel.PrizeMgr.requireShow(this.#draw(byAd), AdConst.Type[`${this.place}DoubleFetch`]);
  }

  #draw(byAd: boolean): number[] {
    const list = qel.ShoppingListMgr;
    const rows = list.getMatchConditionVOList(this.getCareVOList());
    if (!byAd) return list.getVOListByWeightIgnoreOwnTaskItem(rows).map(row => row.itemId);

    const certain = list.getCertainObtainItemId(rows);
    Log[this.channel](`${this.place}Mgr ${certain ? '必得' : '无必得'} certainItemId = `, certain);
    const first = certain ? [certain] : [];
    // With a certain item, 5 - 1 = 4 others are drawn and its id is passed along; without one, all
    // 5 are drawn and first[0] is undefined.
    const others = list.getVOListByWeightIgnoreOwnTaskItem(rows, 'adWeight', findsForVideo - first.length, first[0]);
    return [...first, ...others.map(row => row.itemId)];
  }
}

export class RubbishMgr extends SearchMgr {
  protected readonly place = 'Rubbish';
  protected readonly channel = 'pLog';

  /**
   * Adds nothing to requireOpen; RubbishView draws through it.
   */
  requireFan(byAd = false): void {
    this.requireOpen(byAd);
  }
}
export class HuntingMgr extends SearchMgr {
  protected readonly place = 'Hunting';
}
export class UnderWaterMgr extends SearchMgr {
  protected readonly place = 'UnderWater';
}
export class FishMgr extends SearchMgr {
  protected readonly place = 'Fish';
}
