import { WriteLevel_TextParentFS } from '../mixins/WriteLevel_TextParentFS.ts';
import { LevelPirnViewBase } from './LevelPirnViewBase.ts';

/** What the host's shell asks of a family. */
class Hostable extends LevelPirnViewBase {
  _winDt = 0;

  get _timeMgr() {
    return this._timeNodeMgr;
  }
  showBlockNode(): void {
    this._UIMgr.showBlockNode();
  }
  hideBlockNode(delay = 0): void {
    this._UIMgr.hideBlockNode(delay);
  }
}

/** The same under the office's bar: what a script tells `getUIMgr()` goes to the host. */
export class LevelPirnViewBaseFS extends WriteLevel_TextParentFS(Hostable) {
  initUIMgr(): void {
    this._UIMgr.showWinView = delay => this.showWinView(delay);
    this._UIMgr.showFailView = delay => this.showFailView(delay);
  }
}
