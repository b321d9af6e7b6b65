// What was paid in a game over all its starts, kept apart from the game's own records.
import { EventLemb, qel, tbl } from '#framework';
import { GraduateSchoolMgr } from '#levels/entry/GraduateSchoolMgr.ts';
import { ComposeNumberSingleton } from '#levels/merge/ComposeNumberSingleton.ts';
import { IncidentEffectMgr } from '#story/incidents/IncidentEffectMgr.ts';
import { TaskRewardMgr } from '#story/tasks/TaskRewardMgr.ts';
import { pots } from './money.ts';
import { task } from './town.ts';
import { afterEachCall } from './watch.ts';

/** From now on lists the payments that a game makes once, to the player or by him, as "kind id". */
export const openLedger = (): string[] => {
  const ledger: string[] = [];
  afterEachCall(TaskRewardMgr.prototype, 'fetchRewardById', id => ledger.push(`reward ${id}`));
  afterEachCall(IncidentEffectMgr.prototype, 'requireTriggerIncident', id => ledger.push(`incident ${id}`));
  afterEachCall(GraduateSchoolMgr.prototype, 'requireFinishedLevelCb', level => ledger.push(`board ${level}`));
  afterEachCall(
    ComposeNumberSingleton.prototype,
    'getTargetLevelNumReward',
    (targets, number) => targets.includes(number) && ledger.push(`target ${number}`),
  );
  const kinds: Record<string, string | undefined> = {
    BuyCompanySignSuc: 'company',
    NPCCollectUploadItem: 'set',
    GroupGuEventControlParner: 'partner',
    InvestmentItemsUnlock: 'industry',
  };
  afterEachCall(
    EventLemb.prototype,
    'emit',
    (name, ...[id]) => kinds[name] && ledger.push(`${kinds[name]} ${id ?? task()}`),
  );
  return ledger;
};

/** What the running game holds for the player, or has drawn for him. */
export const belongings = () => ({
  bag: tbl.ItemTable.VOList.flatMap(({ id }) => {
    const drawn = qel.PrizeMgr.getWaiting().filter(prize => prize.id === id).length;
    const amount = qel.ItemGameMgr.getItemAmount(id).getSimpleNumber() + drawn;
    return amount ? `${id}×${amount}` : [];
  }),
  prestige: qel.IQMgr.getIQ(),
  pots: pots(),
});
type Belongings = ReturnType<typeof belongings>;

/** What a start has added or lost, beyond the income of its seconds. */
export const changesOf = (before: Belongings, after: Belongings, seconds: number): string[] => [
  ...before.bag.filter(item => !after.bag.includes(item)).map(item => `lost ${item}`),
  ...after.bag.filter(item => !before.bag.includes(item)).map(item => `gained ${item}`),
  ...(after.prestige === before.prestige ? [] : [`prestige ${before.prestige} became ${after.prestige}`]),
  ...before.pots.flatMap(({ bubble, money, rate }, i) => {
    const added = after.pots[i].money - money;
    return added < 0 || added > rate * seconds ? `${bubble} changed by ${added}` : [];
  }),
];
