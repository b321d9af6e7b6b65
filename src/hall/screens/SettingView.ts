/*
 * Shows and changes the player's settings and, behind a second popup, wipes everything and loads
 * the main scene anew. A switch first writes to its manager and is then redrawn from what that
 * reports. An avatar goes a longer way: a tap leads to wearing it, through a video if it isn't
 * owned yet, and then the change is announced and the list rebuilt.
 */
import { clock, loop, type Node, scenes } from '#engine';
import {
  BasePopup,
  Dask,
  LabelUtils,
  nodeMap,
  qel,
  ScrollView2DUtils,
  Sprite2DUtils,
  TouchUtils,
  User2DUtils,
  ViewInfo,
  WEvent,
} from '#framework';
import { AdConst, DestroyFeedAd, PlatformUtils, ShowFeedAd, ShowInterstitialAd, watchVideo } from '#host';

const flip = (button: Node, isOn: boolean): void => {
  button.child('nodeOpen')!.active = isOn;
  button.child('nodeClose')!.active = !isOn;
};

/** Sound, vibration, avatar, the player's id, and the way back to the very beginning. */
export class SettingView extends BasePopup {
  declare dd: Nodes<'SettingView'>;

  onStart(): void {
    ShowInterstitialAd();
    ShowFeedAd();
    this.autoSearchNode();
    const { btnClose, btnMusic, btnShake, btnLabCopy, btnDataReset, btnGM, labVersion, labUserId } = this.dd;
    const { AudioCtrl, SettingMgr, ServerLemb, Platform } = qel;
    const id = ServerLemb.getUUID();
    const canShake = () => !!SettingMgr.getValByKey('canShake');
    LabelUtils.setString(labVersion, `版本号:${Platform.getVersion()}`);
    LabelUtils.setString(labUserId, id);
    flip(btnMusic, AudioCtrl.isOpenMusic());
    flip(btnShake, canShake());

    this.onClick(btnClose, () => {
      DestroyFeedAd();
      this.closeSelf();
    });
    this.onClick(btnMusic, () => {
      AudioCtrl.openMusic(!AudioCtrl.isOpenMusic());
      flip(btnMusic, AudioCtrl.isOpenMusic());
      AudioCtrl.openSound(!AudioCtrl.isOpenSound());
    });
    this.onClick(btnShake, () => {
      SettingMgr.setValByKey('canShake', !canShake());
      flip(btnShake, canShake());
    });
    // elsewhere there is no clipboard to write to
    btnLabCopy.active = PlatformUtils.isTT();
    this.onClick(btnLabCopy, () => qel.SystemLemb.copy(id));
    this.onClick(btnDataReset, () => qel.PopupLemb.showView(ViewInfo.SettingWarnView));
    // This button answers on the mobile web alone. Whoever handles the event is given a callback
    // that closes this screen.
    if (PlatformUtils.isWebMobile())
      TouchUtils.endTouch(btnGM, () => this.emit(WEvent.ShowGMView, () => this.closeSelf()));
    this.#showHeads();
  }

  /**
   * Called again after an avatar was put on, so that the selection mark, the grey and the ad badge
   * of the entries match the manager.
   */
  #showHeads(): void {
    const { HeadIconMgr, IconMgr } = qel;
    ScrollView2DUtils.loadContent(this.dd.content, HeadIconMgr.getHeadIconNameArray(), (entry, name) => {
      const { sprIcon, sprSelect, sprAd } = nodeMap(entry);
      const isOwned = HeadIconMgr.isHadHeadIconByName(name);
      IconMgr.loadHeadIconByName(sprIcon, name);
      Sprite2DUtils.setGray(sprIcon, !isOwned);
      sprSelect.active = HeadIconMgr.isUsingIconWithName(name);
      sprAd.active = !isOwned;
      this.onClick(entry, () => {
        // Asked at the moment of the tap, because isOwned dates from when the entry was built.
        if (!HeadIconMgr.isHadHeadIconByName(name))
          watchVideo(AdConst.Type.HeadIconUnlock, () => {
            HeadIconMgr.requireUnlockHeadIconByName(name);
            this.#wear(name);
          });
        else if (!HeadIconMgr.isUsingIconWithName(name)) this.#wear(name);
      });
    });
  }
  #wear(name: string): void {
    qel.HeadIconMgr.setCurrUsingIconWithName(name);
    // the video may have outlasted this screen
    clock.after(0, () => {
      // Emitted even when this screen has gone, since the avatar shown elsewhere is redrawn on
      // this event; only the list needs the screen to be alive.
      qel.EventLemb.emit('ChangeHeadIcon');
      if (this.isValid) this.#showHeads();
    });
  }
}

/** Whether everything is to be forgotten. */
export class SettingWarnView extends BasePopup {
  declare dd: Nodes<'SettingWarnView'>;

  onStart(): void {
    this.autoSearchNode();
    this.onClick(this.dd.btnNo, this.closeSelf);
    this.onClick(this.dd.btnSure, () => {
      // The order counts: recording and music are stopped and the event goes out while the scene
      // still stands, and the new scene is loaded last.
      qel.RecordScreenLemb.stopRecordVideo();
      qel.RecordScreenLemb.cancelShareRecordVideo();
      this.emit(WEvent.ClearUserData);
      qel.AudioCtrl.stopMusic();
      // what still stands needs the registry until its end
      loop.scene!.destroy();
      Dask.getInstance().destroy();
      // Comes after the scene and Dask have ended, so that anything they may still save on their
      // way out is cleared too.
      User2DUtils.clearAll();
      scenes.load('MainScene');
    });
  }
}
