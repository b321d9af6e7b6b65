import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import type { ThrowCircleView } from '../ThrowCircleView.ts';

/** The player may leave at any moment; rings in the air are lost. */
export class TCVBtnBackMgr extends TCVBaseMgr {
  constructor(view: ThrowCircleView) {
    super(view);
    view.onClick(this.dd.btnBack, view.closeSelf);
  }
}
