/*
 * Remembers three stretches of the story in one saved record: the furniture replaced, the baby
 * lost and looked for, and the legs washed. Starting the extension or the search closes
 * HallTopUIView, and finishing or leaving shows it again. The extension has no mark for its end,
 * which is read from the length of the list of replaced pieces.
 */
import { DataLemb, Log, listOf, qel, StdBool, tbl, ViewInfo, WEvent } from '#framework';

const { True, False } = StdBool;
/**
 * So many different names in the list complete the extension.
 */
const furniture = 5;

interface Info {
  hadReplaceFurnitureNameList: string[];
  isStartFixHome: number;
  isLoseBaby: number;
  isCheckRoomFinish: number;
  isFinishLegWashing?: number;
}

/** The extension of the shelter, the search for the baby, and the treatment of cold feet. */
export class Home3Mgr extends DataLemb {
  onMade(): void {
    this.init('Home3Mgr');
    // half an extension is none
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      // With three of five pieces replaced, both the start and the list are cleared; with all
      // five, the record stays as it is.
      if (this.isStartFixHome() && !this.isDragMoneyFinish())
        this.#change({ isStartFixHome: False, hadReplaceFurnitureNameList: [] });
    });
  }
  get #info(): Info {
    return this.getValue('info', {
      hadReplaceFurnitureNameList: listOf(''),
      isStartFixHome: False,
      isLoseBaby: False,
      isCheckRoomFinish: False,
    });
  }
  #change(change: Partial<Info>): void {
    Object.assign(this.#info, change);
    this.saveData();
  }

  requireStartFixHome(): void {
    this.#change({ isStartFixHome: True });
    qel.EventLemb.emit('Home3StartFixHome');
    qel.PopupLemb.closeView(ViewInfo.HallTopUIView);
  }
  requireReplaceFuniture(name: string): void {
    const { hadReplaceFurnitureNameList: replaced } = this.#info;
    // A name counts once, so the length of the list is the number of different pieces. A repeat
    // ends here, before it could announce the end a second time.
    if (replaced.includes(name)) return Log.warn('Home3Mgr 已经替换过了', name);
    replaced.push(name);
    this.saveData();
    if (!this.isDragMoneyFinish()) return;
    qel.EventLemb.emit('Home3AllReplaceFunitureSuc');
    qel.PopupLemb.showView(ViewInfo.HallTopUIView);
  }
  requireBackHome3(): void {
    // The list has to be emptied too, or the extension would still count as finished and its
    // pieces as replaced.
    this.#change({ isStartFixHome: False, hadReplaceFurnitureNameList: [] });
    qel.EventLemb.emit('Home3BackHome');
    qel.PopupLemb.showView(ViewInfo.HallTopUIView);
  }

  requireLoseBaby(): void {
    // The loss is saved and announced once; later calls do nothing.
    if (this.isLoseBaby()) return;
    this.#change({ isLoseBaby: True });
    qel.EventLemb.emit('Home3LoseBaby');
  }
  /**
   * Saves nothing: a search that is broken off leaves no trace in the record, and only
   * requireCheckRoomFinish does.
   */
  requireStartCheckRoom(): void {
    qel.PopupLemb.closeView(ViewInfo.HallTopUIView);
    qel.EventLemb.emit('Home3StartCheckRoom');
  }
  requireCheckRoomFinish(): void {
    this.#change({ isCheckRoomFinish: True });
    // the next task is current before the room is built again
    qel.EventLemb.emit('Home3CheckRoomFinish');
    qel.EventLemb.emit('Home3CheckRoomFinishLazy');
    qel.PopupLemb.showView(ViewInfo.HallTopUIView);
  }
  requireBackHome41(): void {
    this.#change({ isCheckRoomFinish: False });
    qel.EventLemb.emit('Home41BackHome');
    qel.PopupLemb.showView(ViewInfo.HallTopUIView);
  }
  requireFinishLegWashing(): void {
    this.#change({ isFinishLegWashing: True });
    qel.EventLemb.emit('Home3FinishLegWashing');
  }

  isDragMoneyFinish(): boolean {
    return this.#info.hadReplaceFurnitureNameList.length >= furniture;
  }
  isStartFixHome(): boolean {
    return this.#info.isStartFixHome === True;
  }
  isLoseBaby(): boolean {
    return this.#info.isLoseBaby === True;
  }
  isCheckRoomFinish(): boolean {
    return this.#info.isCheckRoomFinish === True;
  }
  isFinishLegWashing(): boolean {
    return this.#info.isFinishLegWashing === True;
  }
  getTipsStr(): string | undefined {
    return tbl.TipsTable.findById('HomeTipsFixHouse')?.word;
  }
}
