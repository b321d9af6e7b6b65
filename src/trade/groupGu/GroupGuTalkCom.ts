import { type Node, RichText } from '#engine';
import { QComponent, qel, ViewInfo } from '#framework';
import type { EventText } from './GroupGuMgr.ts';

interface Entry {
  textInfo: EventText;
  /** Its place among the talk's events. */
  eventIdx: number;
  /** Its place in the list, whose newest is 0. */
  index: number;
}

const [white, brown, red, green] = ['#ffffff', '#69402d', '#de5a39', '#5fb858'];
const lettersInLine = 21;
const inked = (colour: string, text = ''): string => `<color=${colour}>${text}</color>`;
const write = (label: Node, text: string): void => {
  label.getComponent(RichText)!.text = inked(white, text);
};

/** One event of a talk: an offer and its answer, or a rumour to follow up. */
export class GroupGuTalkCom extends QComponent {
  declare dd: Nodes<'GroupGuTalkView'>;
  #entry?: Entry;

  onQStart(): void {
    this.autoSearchNode();
    this.onClick(this.dd.btnAction, () =>
      qel.PopupLemb.showView(ViewInfo.GroupGuEventView, [this.#entry!.textInfo.id, this.#entry!.eventIdx]),
    );
    this.eventOn('GroupGuEventCountDownFinsih', () => {
      this.dd.btnAction.active = false;
    });
  }

  /** It is marked as news only the first time. */
  show(entry: Entry): void {
    const { dd } = this;
    const { textInfo, eventIdx, index } = entry;
    const { id, desc, isActionBtn, actionDesc } = textInfo;
    const isOpen = isActionBtn && !qel.GroupGuMgr.isFinishEvent(id, eventIdx);
    const isFirst = !isActionBtn && !index;
    dd.labNewMess.active = !this.#entry && !index;
    this.#entry = entry;
    dd.nodeActionBtn.active = isOpen;
    dd.nodeCommonFirst.active = isFirst;
    dd.nodeCommon.active = !isOpen && !isFirst;

    const change = qel.GroupGuMgr.getEventChangeProcessById(id, eventIdx);
    dd.sprRise.active = change > 0;
    dd.sprFall.active = change < 0;
    if (isOpen) return write(dd.labRichActionBtn, inked(brown, actionDesc));
    const source = isActionBtn ? inked(green, '小道消息:') : '';
    const outcome = inked(change > 0 ? red : green, `(完成进度${change > 0 ? '+' : ''}${change.toFixed(2)})`);
    // the outcome isn't broken in two where it can have the second line
    const gap = desc.length + (isActionBtn ? 5 : 0) <= lettersInLine ? '<br/>' : '';
    write(isFirst ? dd.labRichCommonFirst : dd.labRichCommon, source + inked(brown, desc) + gap + outcome);
  }
}
