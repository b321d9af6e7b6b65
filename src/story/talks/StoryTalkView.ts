import type { StoryTalkRow } from '#data';
import { assets, BlockInput, clock, Label, type Node, screen } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { BasePopup, GuideConst, LabelUtils, Loader2DUtils, Log, qel } from '#framework';

const left = 1;
const letterSeconds = 1.5 / 21;

/** A talk, line by line; opened with the story's id. */
export class StoryTalkView extends BasePopup<number> {
  declare dd: Nodes<'StoryTalkView'>;
  #lines: StoryTalkRow[] = [];
  #index = 0;
  /** Letters still to be typed. */
  #rest = '';
  #portrait?: SlotSkeleton;

  fload(): void {
    this.autoSearchNode();
    // phones have only slits there; on wider screens the place goes on
    this.dd.nodeBeside.active = screen.width < 800;
  }
  onStart(): void {
    if (!this.args) {
      Log.error('StoryTalkView storyId == null');
      return super.closeSelf();
    }
    this.#lines = qel.StoryTalkMgr.getTalkVOListByStoryId(this.args);
    if (this.args === 2) qel.GuideCtrl.requireReportGuide(GuideConst.ID.G201);
    this.onClick(this.dd.btnFast, this.#goOn);
    this.#word.isTyped = true;
    this.#show();
  }
  closeSelf(): void {
    const storyId = this.args;
    qel.EventLemb.emit('StoryTalkFinish', storyId);
    clock.after(20, () => qel.EventLemb.emit('StoryTalkFinishLazy', storyId));
    super.closeSelf();
    // who taps on would press what the hall has there
    const block = qel.PopupLemb.getParentLayer('BottomEnd')?.addComponent(BlockInput);
    clock.after(400, () => block?.destroy());
  }

  /** For a talk whose prefab has an "animationParent". */
  loadAnimation({ id, bundleName, path }: { id: number; bundleName: string; path: string }, scale: number): void {
    const parent = this.node.find('animationParent');
    const hang = (figure: Node) => Object.assign(figure, { parent, x: 0, y: id === 10086 ? 0 : -1000, scale });
    if (parent) Loader2DUtils.loadPrefabSucCallbackNode(bundleName, path, hang, parent);
  }
  clearAnimation(): void {
    for (const child of [...(this.node.find('animationParent')?.children ?? [])]) child.destroy();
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
    const { nodeLeft, nodeRight, sprIcon0, sprIcon1, labName0, labName1, skePortrait0, skePortrait1 } = this.dd;
    nodeLeft.active = nodeRight.active = false;
    const [group, icon, name, portrait] =
      line.headPos === left
        ? [nodeLeft, sprIcon0, labName0, skePortrait0]
        : [nodeRight, sprIcon1, labName1, skePortrait1];
    LabelUtils.setString(name, line.name);
    qel.IconMgr.loadHeadIconByName(icon, line.icon, () => {
      // a tap may have been faster than the picture
      if (this.#lines[this.#index] === line) group.active = true;
    });
    this.#bringOn(line, portrait.getComponent(SlotSkeleton)!);
    this.#rest = line.word;
    this.#word.text = '';
    this.#mark();
    this.unschedule(this.#type);
    this.#type();
    this.schedule(this.#type, letterSeconds);
  }
  /** Only the speaker's own pictures are loaded, and the line doesn't wait for them. */
  #bringOn(line: StoryTalkRow, portrait: SlotSkeleton): void {
    if (this.#portrait) this.#portrait.skeleton = null;
    this.#portrait = portrait;
    assets.load(`AllView/CommonRes/Portraits/${line.icon}`, 'skeleton', (error, figure) => {
      if (error) Log.error('StoryTalkView', error);
      else if (this.isValid && this.#lines[this.#index] === line) portrait.skeleton = figure;
    });
  }
  #type(): void {
    if (!this.#rest) return this.unschedule(this.#type);
    this.#word.text += this.#rest[0];
    this.#rest = this.#rest.slice(1);
    if (!this.#rest) this.#mark();
  }
  /** The speaker talks until the line is over; then the sign to go on shows. */
  #mark(): void {
    this.dd.nodeGoOn.active = !this.#rest;
    const { mood } = this.#lines[this.#index];
    this.#portrait!.play(this.#rest ? `${mood} says` : mood, 0);
  }
}
