import { DaskUtils, DataLemb, looseEqual, qel, ViewInfo, WEvent } from '#framework';
import { PlatformUtils } from '../PlatformUtils.ts';

/** The iOS app asks for a rating at the level that the service names. */
export class CommentLemb extends DataLemb {
  #at?: { gameId: number; level: number };

  onMade(): void {
    this.init('CommentLemb');
    this.eventOn(WEvent.TimeToInitGameConfig, (list, isRemote) => {
      if (isRemote) this.#at = DaskUtils.getConfigValueByKey(list, 'commentCtrl') ?? this.#at;
    });
  }
  get #info() {
    return this.getValue('HadShowCommentView', { isShow: false });
  }

  tryShowCommentView(): void {
    if (!this.#at || !PlatformUtils.isIOS() || qel.ServerLemb.isElderIn() || this.hadShowCommentView()) return;
    const { gameId, level } = this.#at;
    if (looseEqual(qel.LevelLemb.getCurGameId(), gameId) && looseEqual(qel.LevelLemb.getCurLevel(), level))
      // a level asks while it loads, before its scene has layers
      qel.TimeLemb.delayCallback(() => this.showIOSComment());
  }
  showIOSComment(): void {
    qel.PopupLemb.show(ViewInfo.CommentPlate);
  }

  hadShowCommentView(): boolean {
    return this.#info.isShow;
  }
  setHadShowCommentView(flag: boolean): void {
    this.#info.isShow = flag;
    this.saveData();
  }
}
