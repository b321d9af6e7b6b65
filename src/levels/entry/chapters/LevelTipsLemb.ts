import { DataLemb } from '#framework';

/** The tips that were opened in chapters. Nothing opens more; the record stays a part of the save. */
export class LevelTipsLemb extends DataLemb {
  onMade(): void {
    this.init('LevelTipsLemb').getValue('LevelTipsInfo', { gameInfo: {}, sceneTipsInfo: {} });
  }
}
