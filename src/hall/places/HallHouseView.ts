import { type AssetTypes, keepLastPicture, make, type Node } from '#engine';
import { BasePopup, Loader2DUtils, MainTaskConst, qel, TipsHelper } from '#framework';

/** The player's room, which changes with the story. */
export class HallHouseView extends BasePopup {
  declare dd: Nodes<'HallHouseView'>;
  #room: Node | null = null;
  #builds = 0;

  onStart(): void {
    this.autoSearchNode();
    for (const name of ['Home3StartDragMoney', 'Home3LoseBaby', 'Home3CheckRoomFinishLazy'] as const)
      this.eventOn(name, () => this.#build());
    this.eventOn('MainTaskNextTask', () => {
      if (qel.MainTaskMgr.isCurTaskId(MainTaskConst.TaskId.LoseBaby)) this.#build();
      this.#playMusic();
    });
    this.eventOn('Home3AllReplaceFunitureSuc', () =>
      TipsHelper.showConfirmView({ desc: '避难所已扩建完成', btnNoVisible: false, yesCb: () => this.#build() }),
    );
    this.#build();
    this.#playMusic();
  }

  /** The old room stays until the new one is there; of several that load at once the last one asked for counts. */
  #build(): void {
    const build = ++this.#builds;
    const { bundleName, path } = qel.HomeMgr.getCurHomePrefabInfo();
    const replace = ({ data }: AssetTypes['prefab']) => {
      if (build !== this.#builds) return;
      keepLastPicture();
      this.#room?.destroy();
      this.#room = this.dd.pnlMain.addChild(make(data));
    };
    Loader2DUtils.loadPrefabSuc(bundleName, path, replace, this);
  }

  #playMusic(): void {
    const { TaskIdChangeLight } = MainTaskConst.TaskId;
    qel.AudioCtrl.playMusic(qel.MainTaskMgr.isLastFinishTaskIdMoreEqualThan(TaskIdChangeLight) ? 'HomeBGM' : 'BgmHome');
  }
}
