import { DataLemb, qel } from '#framework';

/** Adds a pass to the player's place in the publisher's rank. */
export class BignumRanLemb extends DataLemb {
  onMade(): void {
    this.init('BignumRanLemb');
  }

  upload(onSuccess?: (result: unknown) => void, onFail?: (error: unknown) => void): void {
    const score = { category: 'totalPassOrEnter', key_format: 'TotalPassOrEnter.Pass', score_str: '1' };
    qel.TorvaLemb.bignumRankUpload(score, onSuccess, onFail);
  }
}
