import type { StoryTalkRow } from '#data';
import { clock, Label } from '#engine';
import { BasePopup, LabelUtils, Log, qel } from '#framework';

const left = 1;
const letterSeconds = 1.5 / 21;

/** A talk, line by line; opened with the story's id. */
export class StoryTalkView extends BasePopup<number> {
  #lines: StoryTalkRow[] = [];
  #index = 0;
  /** Letters still to be typed. */
  #rest = '';

  onStart(): void {
    this.autoSearchNode();
    if (!this.args) {
      Log.error('StoryTalkView storyId == null');
      return super.closeSelf();
    }
    this.#lines = qel.StoryTalkMgr.getTalkVOListByStoryId(this.args);
    if (this.args === 2) qel.GuideCtrl.requireReportGuide(201);
    this.onClick(this.dd.btnFast, this.#goOn);
    this.#show();
  }
  closeSelf(): void {
    const storyId = this.args;
    qel.EventLemb.emit('StoryTalkFinish', storyId);
    clock.after(20, () => qel.EventLemb.emit('StoryTalkFinishLazy', storyId));
    super.closeSelf();
  }

  get #word(): Label {
    return this.dd.labWord.getComponent(Label)!;
  }

  #goOn(): void {
    if (this.#rest) {
      this.#word.text += this.#rest;
      this.#rest = '';
      this.#mark();
      return;
    }
    this.#index++;
    this.#show();
  }

  #show(): void {
    const line = this.#lines[this.#index];
    if (!line) return this.closeSelf();
    const { nodeLeft, nodeRight, sprIcon0, sprIcon1, labName0, labName1 } = this.dd;
    nodeLeft.active = nodeRight.active = false;
    const [group, icon, name] =
      line.headPos === left ? [nodeLeft, sprIcon0, labName0] : [nodeRight, sprIcon1, labName1];
    LabelUtils.setString(name, line.name);
    qel.IconMgr.loadHeadIconByName(icon, line.icon, () => {
      // a tap may have been faster than the picture
      if (this.#lines[this.#index] === line) group.active = true;
    });
    this.#rest = line.word;
    this.#word.text = '';
    this.#mark();
    this.unschedule(this.#type);
    this.#type();
    this.schedule(this.#type, letterSeconds);
  }
  #type(): void {
    if (!this.#rest) return this.unschedule(this.#type);
    this.#word.text += this.#rest[0];
    this.#rest = this.#rest.slice(1);
    if (!this.#rest) this.#mark();
  }
  /** The sign that the line is over. */
  #mark(): void {
    this.dd.nodeGoOn.active = !this.#rest;
  }
}
