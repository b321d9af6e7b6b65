/*
 * Keeps the saved list of finished plot ids and announces each new one.
 */
import { DataLemb, listOf, PlotEvent, qel } from '#framework';

/** Which plots were played to their end, or skipped. */
export class StoryPlotDataMgr extends DataLemb {
  onMade(): void {
    this.init('StoryPlotDataMgr');
  }
  get #finished(): number[] {
    return this.getValue('info', { finishArr: listOf(0) }).finishArr;
  }

  isFinishPlot(plotId: number): boolean {
    return this.#finished.includes(plotId);
  }
  /**
   * A repeated id does nothing. The id is stored before the event goes out, so listeners already
   * find the plot finished.
   */
  requireAddFinishedPlot(plotId: number): void {
    if (this.isFinishPlot(plotId)) return;
    this.#finished.push(plotId);
    this.saveData();
    qel.EventLemb.emit(PlotEvent.StoryPlotFinished, plotId);
  }
}
