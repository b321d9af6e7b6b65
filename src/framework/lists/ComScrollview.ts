/*
 * Clears the rows of an earlier call and adds one row for each config within the same call.
 */
import { type Fill, TemplateList } from './TemplateList.ts';

/** All rows at once. */
export class ComScrollview<T = any> extends TemplateList<T> {
  initialize(configs: readonly T[], fill?: Fill<T>): void {
    this.configs = configs;
    this.fill = fill;
    this.clear();
    configs.forEach((_, index) => {
      this.content.addChild(this.makeRow(index));
    });
  }
}
