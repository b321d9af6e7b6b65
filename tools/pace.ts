/**
 * How long two players take from one company to the next: one watches only the videos that main tasks need, which bring
 * what they ask for, raise what the buyer pays for it and win over shareholders; the other watches them all. Expected
 * values, from the real tables. Run with `npx tsx tools/pace.ts`.
 */
import { type Amount, type DrawRow, type ItemPair, records, type TableData, tables } from '#data';

// Seconds that things take a player who knows the game.
const VIDEO = 35;
const SEARCH = 7;
const SALE = 2.5;
const CHAT = 30;
const SCENE = 90;
const LEVEL = 150;
const GAME_DAY = 288;
const APPRAISAL = 25;
const MERGE_DEALS = 40;

const amount = (text: Amount) => {
  const [mantissa, power = 0] = text.split('|').map(Number);
  return mantissa * 10 ** power;
};
const sum = (values: number[]) => values.reduce((a, b) => a + b, 0);
const mean = (values: number[]) => sum(values) / values.length;

const items = new Map(records(tables.ItemConfig).map(item => [item.id, item]));
const price = (id: number) => amount(items.get(id)!.price);
const tunable = new Map(records(tables.PublicConfig).map(row => [row.id, row]));
const rewards = new Map(records(tables.TaskRewardConfig).map(row => [row.id, row]));
const effects = new Map(records(tables.IncidentEffectConfig).map(row => [row.id, row]));
const goldOf = ([id, count]: ItemPair) => (id === '1' ? amount(count) : 0);
const companies = records(tables.BuyCompanyConfig);
const subTasks = new Map(records(tables.MiniTaskConfig).map(task => [task.id, task]));
const antiques = records(tables.OldStuffConfig);
const lastStep = records(tables.OldStuffStepConfig).at(-1)!;
const realSale = mean(lastStep.defectiveRange) * tunable.get('OldStuffResultNMultiple')!.param1![0];
const fakeSale = mean(lastStep.fakeRange!);
const prestige = records(tables.PrestigeConfig);
const level = (type: 1 | 2) => {
  const trends = records(tables.EHPriceConfig).filter(row => row.type === type);
  return sum(trends.map(row => row.weight * mean(row.priceRange))) / sum(trends.map(row => row.weight));
};
const marketGain = level(2) / level(1) - 1;

const shareIncome = amount(tunable.get('GroupGuSecIncomeParam')!.param2![0]);
const earnedProgress = mean(records(tables.GroupGuRangeConfig).find(row => row.id === 8888)!.range);

const value = (table: TableData<DrawRow>, weight: 'weight' | 'adWeight') => {
  const goods = records(table).filter(row => !row.conditionList);
  return sum(goods.map(row => row[weight] * price(row.itemId))) / sum(goods.map(row => row[weight]));
};
const places = [
  { after: 5, table: tables.RubbishConfig },
  { after: 10, table: tables.HuntingConfig },
  { after: 13, table: tables.UnderWaterConfig },
  { after: 19, table: tables.FishConfig },
].map(({ after, table }) => ({ after, common: value(table, 'weight'), rare: value(table, 'adWeight') }));

function play(allVideos: boolean) {
  let time = 0;
  let gold = 500;
  let perSecond = 0;
  let market = 0;
  let share = 0;
  let levelsWon = 0;
  const story = [`${allVideos ? 'All videos' : 'Only what main tasks need'}`];

  const income = () => {
    const rank = prestige.findLast(row => row.IQAmount <= 10 + levelsWon)!;
    return perSecond * (allVideos ? 8 : 1) + market * (1 + rank.addition / 100) + share * shareIncome;
  };
  const pass = (seconds: number) => {
    time += seconds;
    gold += income() * seconds;
  };

  /** Gold a second of whatever pays best now, beside the incomes. */
  const work = (task: number) => {
    const open = places.filter(place => place.after < task);
    // Six doubled searches, then the stall: half of the goods lie on its grids, raised five times, and all are sold.
    const goods = allVideos
      ? (60 * Math.max(...open.map(place => place.rare)) * (0.5 * 1.5 ** 5 + 0.5)) / (18 * VIDEO + 6 * SEARCH)
      : Math.max(...open.map(place => place.common)) / (SEARCH + SALE);
    // Assets bought at a falling market and sold at a rising one; each turn comes at every second draw.
    const trading = task > 46 ? (gold * marketGain) / (4 * (allVideos ? VIDEO : GAME_DAY)) : 0;
    const affordable = antiques.filter(row => allVideos && task > 39 && amount(row.priceBase) <= gold);
    const profits = affordable.map(
      row => amount(row.priceBase) * (row.realRate * realSale + (1 - row.realRate) * fakeSale * 100 - 1),
    );
    return Math.max(goods, trading, profits.length && mean(profits) / (APPRAISAL + (4 / 3) * VIDEO));
  };
  const earn = (wanted: number, task: number) => {
    while (gold < wanted) {
      gold += work(task) * 10;
      pass(10);
    }
    gold -= wanted;
  };

  /** Task items come with a video: from a search, a fresh store or an antique that proves real. */
  const fetch = (id: number, task: number) => {
    const offer = records(tables.StoreConfig).find(row => row.itemParam[0] === id);
    const antique = antiques.find(row => row.realRewardItem[0] === id);
    if (offer) earn(amount(offer.price), task);
    for (let tries = antique ? 1 / antique.realRate : 0; tries > 0; tries--) {
      earn(amount(antique!.priceBase), task);
      pass(APPRAISAL + (4 / 3) * VIDEO);
      if (tries > 1) gold += amount(antique!.priceBase) * fakeSale * 100;
    }
    if (!antique) pass(offer?.refreshType === 0 ? SALE : VIDEO + SEARCH);
  };

  /** Talks with shareholders, the smallest first, until the player holds so many per cent. */
  const takeOver = (percent: number, task: number) => {
    for (const partner of records(tables.GroupGuPartnerConfig).reverse()) {
      const before = records(tables.GroupGuPartnerConfig).filter(other => other.id > partner.id);
      const held = sum(before.map(other => other.stockPrecent)) / 100;
      if (held >= percent / 100 || held < share) continue;
      earn(amount(partner.talkPrice), task);
      pass((100 / earnedProgress) * VIDEO);
      share = held + partner.stockPrecent / 100;
    }
  };

  let last = 0;
  for (const task of records(tables.MainTaskConfig)) {
    if (task.state || !task.miniTaskIdList || task.id > 60) continue;
    const { type, taskParamNum, taskParamStr } = subTasks.get(task.miniTaskIdList[0])!;
    const [first] = taskParamNum ?? [];
    if (type === 53) gold += price(20);
    if (type === 54 || type === 76) {
      const wanted = type === 54 ? taskParamNum! : records(tables.MarketConfig).map(row => row.unlockList[0]);
      for (const id of wanted) fetch(id, task.id);
      if (type === 76) market = sum(records(tables.MarketConfig).map(row => amount(row.secIncome)));
    } else if (type === 75) {
      const company = companies.find(row => row.viewName === taskParamStr![0])!;
      const request = records(tables.NPCCollectConfig).find(row => row.conditionList[0] === `正在进行任务${task.id}`);
      if (request) {
        const [bonus, raise, raises] = tunable.get('NPCCollectAdUpPrecent')!.param1!;
        for (const [id] of request.itemList) fetch(+id, task.id);
        pass(raises * VIDEO);
        gold += sum(request.itemList.map(([id]) => price(+id))) * (1 + bonus + raise * raises);
      }
      earn(amount(company.price), task.id);
      perSecond += amount(company.secIncome);
      const minutes = (time - last) / 60;
      story.push(
        `  ${company.name}: after ${minutes.toFixed(0)} min, then ${Math.round(income()).toLocaleString('en')} Gold/s`,
      );
      last = time;
    } else if (type === 88) {
      const deal = tunable.get('ComposeNumberUsedResMul')!.param1![0];
      for (const target of records(tables.ComposeNumberConfig)) {
        earn((MERGE_DEALS / 5) * deal * 2 ** (target.id - 1), task.id);
        pass((MERGE_DEALS / 5) * SEARCH * 2);
        gold += amount(target.param1[1]);
      }
    } else if (type === 90) {
      // Eight assets at each turn of the market.
      pass((first / 8) * (allVideos ? 2 * VIDEO : 2 * GAME_DAY));
    } else if (type === 101) {
      takeOver(first, task.id);
    } else if (type === 95) {
      pass(first * LEVEL);
    } else {
      pass(type === 52 || type === 55 ? CHAT : SCENE);
    }
    gold += sum(task.finishRewardIdList?.map(id => goldOf(rewards.get(id)!.param1)) ?? []);
    const incident = records(tables.IncidentConfig).find(row => row.conditionList[0] === `完成任务${task.id}`);
    if (incident) gold -= goldOf(effects.get(incident.effect)!.paramStrList!);
    // One office level a task, for the prestige.
    if (levelsWon < 22 && task.id > 13) {
      levelsWon++;
      pass(LEVEL);
    }
  }
  return story.join('\n');
}

console.log(`${play(false)}\n${play(true)}`);
