/*
 * Lists sets of items asked for while a given task is running, each with a coloured bubble text.
 * `oneOfEach` builds the item pairs and `hint` the markup, so the rows hold only ids and words.
 * The ids skip 6, so a row must be found by `id`, not by position.
 */
import type { ConditionId, ItemPair } from './cells.ts';
import { rows } from './rows.ts';

export interface NPCCollectRow {
  id: number;
  name: string;
  conditionList: ConditionId[];
  itemList: ItemPair[];
  /** Rich text. */
  bubble: string;
}

/**
 * `oneOfEach(509, 510)` gives `[['509', '1'], ['510', '1']]`; ids become text because `ItemPair`
 * holds both parts as text.
 */
const oneOfEach = (...ids: number[]) => ids.map((id): ItemPair => [`${id}`, '1']);
/**
 * Paints the sum red between two brown texts. Nothing is escaped, which lets `after` carry
 * `<br/>`.
 */
const hint = (before: string, sum: string, after: string) =>
  `<color=602400>${before}</color><color=ff0000>${sum}</color><color=602400>${after}</color>`;

export const NPCCollectConfig = rows<NPCCollectRow>()(
  ['id', 'name', 'conditionList', 'itemList', 'bubble'],
  [
    1,
    '黄金套装',
    ['正在进行任务13'],
    oneOfEach(509, 510, 511),
    hint('废弃冰洞要', '50万', '，<br/>钱不够就点【加价出售】，<br/>我多付点。'),
  ],
  [
    2,
    '名贵药材',
    ['正在进行任务19'],
    oneOfEach(519, 520, 521, 522),
    hint('熊奎的鱼塘要', '250万', '，<br/>先点【加价出售】，<br/>零头再去挣。'),
  ],
  [
    3,
    '极品鲜鱼',
    ['正在进行任务22'],
    oneOfEach(523, 524, 525, 526),
    hint('盘下套雪人要', '600万', '，<br/>趁鱼新鲜，点【加价出售】。'),
  ],
  [
    4,
    '贵重物件',
    ['正在进行任务27'],
    oneOfEach(527, 528, 529, 530, 531),
    hint('机器工厂要', '1200万', '，<br/>【加价出售】多点几下，<br/>我不心疼。'),
  ],
  [
    5,
    '传说电板',
    ['正在进行任务35'],
    oneOfEach(540, 541, 542, 543, 544, 545, 546),
    hint('军工厂要', '8888万', '，<br/>为了年糕，点【加价出售】，<br/>我认了。'),
  ],
  [
    7,
    '极品珍藏',
    ['正在进行任务44'],
    oneOfEach(560, 561, 562, 563, 564),
    hint('你爹的科研中心要', '88亿', '，<br/>别硬撑，点【加价出售】。'),
  ],
);
