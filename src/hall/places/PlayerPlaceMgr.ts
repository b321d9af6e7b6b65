import { EventSingleton, PlayerPlaceConst, qel, ViewInfo, WEvent } from '#framework';

const { Place } = PlayerPlaceConst;

/** Where the player is, for talks that are held at one place only. The rich district is no place of its own. */
export class PlayerPlaceMgr extends EventSingleton {
  #place: number = Place.Loading;

  onMade(): void {
    this.eventOn(WEvent.ShowViewBegin, row => {
      if (row === ViewInfo.HallHouseView) this.setPlace(Place.Home);
      else if (row === ViewInfo.HallOutsideView) this.setPlace(Place.OutSide);
    });
  }
  getPlace(): number {
    return this.#place;
  }
  isPlace(place: number): boolean {
    return this.#place === place;
  }
  setPlace(place: number): void {
    this.#place = place;
    qel.EventLemb.emit(WEvent.PlayerPlaceChange, place);
  }
}
