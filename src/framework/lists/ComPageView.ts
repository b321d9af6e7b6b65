/*
 * Makes a row for each config and adds it as a page, after clearing what an earlier call left, so
 * a repeated call starts afresh.
 */
import { PageView } from '#engine';
import { type Fill, TemplateList, viewOf } from './TemplateList.ts';

/** All pages at once. */
export class ComPageView<T = any> extends TemplateList<T> {
  initialize(configs: readonly T[], fill?: Fill<T>): void {
    const view = viewOf(this.node, PageView);
    this.configs = configs;
    this.fill = fill;
    this.clear();
    view.removeAllPages();
    configs.forEach((_, index) => {
      view.addPage(this.makeRow(index));
    });
  }
}
