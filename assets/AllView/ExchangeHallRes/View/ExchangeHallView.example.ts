import { qel } from '#framework';
import { buy } from '#trade/exchange/deals.ts';
import type { Example } from '../../../../tests/examples.ts';

export default {
  task: 47,
  items: { 1: 8e9 },
  // one house is bought in each of three markets that follow each other
  before: () => {
    for (const id of [5000, 5002, 5003]) {
      qel.ExchangeHallMgr.requireUpdateInfoByVideo(50);
      buy(qel.ExchangeHallMgr.getExchangeHallListDataById(id)!);
    }
    qel.ExchangeHallMgr.addExchangeTime(12);
  },
} satisfies Example<'ExchangeHallView'>;
