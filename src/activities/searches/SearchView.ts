import { TrackSkeleton } from '#engine/skeleton';
import { AudioManager, BasePopup, qel, TipsUtils, ViewInfo, WEvent } from '#framework';
import { AdConst } from '#host';
import { type Place, places } from './places.ts';

/** A place to search: one find for a tap, five for a video, one search at a time. */
abstract class SearchView extends BasePopup {
  protected abstract readonly place: Place;
  /** From the tap until the find is taken, or the video refused. */
  #isBusy = false;

  onStart(): void {
    const { one, five } = places[this.place];
    this.#bindSearch(one.button, () => this.#search(false));
    this.#bindSearch(five.button, () => this.#askForVideo());
    this.eventOn(WEvent.CloseView, row => {
      // a late video may have begun the next search behind it
      if (row !== ViewInfo.AcceptPropWithDoubleView || this.#figure.onComplete) return;
      this.#isBusy = false;
      if (places[this.place].hides) this.#playAll(places[this.place].rest, true);
    });
    this.#rest();
  }

  protected draw(byAd: boolean): void {
    qel[`${this.place}Mgr`].requireOpen(byAd);
  }

  #bindSearch(button: string, begin: () => void): void {
    this.onClick(this.getC(button), () => {
      if (this.#isBusy) return TipsUtils.showTips('别急，再等一会就好');
      this.#isBusy = true;
      begin();
    });
  }

  #askForVideo(): void {
    qel.AdLemb.requireShowVideoAd({
      type: AdConst.Type[`${this.place}AdFetch`],
      showTips: false,
      callback: isRewarded => {
        this.#isBusy = isRewarded;
        if (!isRewarded) return;
        // who has left, or has begun another search, sees only the finds
        if (this.isValid && !this.#figure.onComplete) this.#search(true);
        else this.draw(true);
      },
    });
    qel[`${this.place}Mgr`].preloadIcon();
  }

  #search(byAd: boolean): void {
    const { one, five, plays = 1, guideStep } = places[this.place];
    qel.PrizeMgr.waitFor(this);
    // what a video brings is saved before it is shown
    if (byAd) this.draw(true);
    if (guideStep) qel.GuideCtrl.requireReportGuide(guideStep);
    this.#act((byAd ? five : one).act, plays, () => {
      this.#rest();
      if (!byAd) this.draw(false);
      qel.PrizeMgr.waitFor(null);
    });
  }

  #act(act: string, plays: number, done: () => void): void {
    this.#figure.node.active = true;
    this.#figure.onComplete = plays > 1 ? () => this.#act(act, plays - 1, done) : done;
    this.#playAll(act, false);
    AudioManager.Instance.playEffectByBundle('AllView', `SearchRes/Sound/${act}`);
  }
  #rest(): void {
    const { rest, hides } = places[this.place];
    this.#figure.onComplete = null;
    // what was under the net stays away until the player has seen what it was
    if (hides) this.#figure.node.active = false;
    else this.#playAll(rest, true);
  }
  /** Whoever is on the stage plays along. */
  #playAll(animation: string, loops: boolean): void {
    for (const node of this.getC('nodeStage')!.children)
      if (node.active) node.getComponent(TrackSkeleton)?.setAnimation(animation, loops);
  }
  get #figure(): TrackSkeleton {
    return this.getC(places[this.place].figure)!.getComponent(TrackSkeleton)!;
  }
}

export class RubbishView extends SearchView {
  protected readonly place = 'Rubbish';

  protected draw(byAd: boolean): void {
    qel.RubbishMgr.requireFan(byAd);
  }
}
export class HuntingView extends SearchView {
  protected readonly place = 'Hunting';
}
export class UnderWaterView extends SearchView {
  protected readonly place = 'UnderWater';
}
export class FishView extends SearchView {
  protected readonly place = 'Fish';
}
