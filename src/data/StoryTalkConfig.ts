/*
 * Holds the dialogue of twenty stories, one row for each spoken line. A line is identified by
 * `storyId` and `sort` together, since a story may have several rows. `speaker` fixes name, icon
 * and side once for each voice; the functions it returns add story, position, mood and words.
 * Their tuples go straight to `rows`, in the order of its field list.
 */
import { rows } from './rows.ts';

/** The face with which a line is said. */
export type TalkMood =
  | 'angry'
  | 'calm'
  | 'content'
  | 'freezing'
  | 'glad'
  | 'happy'
  | 'loving'
  | 'proud'
  | 'puzzled'
  | 'sad'
  | 'shy'
  | 'sly'
  | 'stern'
  | 'surprised'
  | 'tired'
  | 'wink'
  | 'worried';

export interface StoryTalkRow {
  /**
   * Matches an `id` of `StoryTalkSceneConfig`, which sets where the story may be told; both run
   * from 1 to 20.
   */
  storyId: number;
  /**
   * Starts at 1 in each story and rises by one, so a line put in between means renumbering those
   * after it.
   */
  sort: number;
  name: string;
  icon: string;
  /** 1 left, 2 right. */
  headPos: 1 | 2;
  word: string;
  /**
   * A misspelt mood fails to compile.
   */
  mood: TalkMood;
}

/**
 * Without this tuple type the array returned by `speaker` would widen to an array of mixed values,
 * which `rows` would reject.
 */
type Line = [storyId: number, sort: number, name: string, icon: string, headPos: 1 | 2, word: string, mood: TalkMood];
/**
 * Callers write the mood before the words, but the tuple stores it last: `me(1, 2, 'wink', 'x')`
 * gives `[1, 2, '顾冬生（我）', 'npc_icon_001', 2, 'x', 'wink']`.
 */
const speaker =
  (name: string, icon: string, headPos: 1 | 2) =>
  (storyId: number, sort: number, mood: TalkMood, word: string): Line => [
    storyId,
    sort,
    name,
    icon,
    headPos,
    word,
    mood,
  ];
/**
 * Sits on the right, because both partners below sit on the left.
 */
const me = speaker('顾冬生（我）', 'npc_icon_001', 2);
/**
 * The same name and icon as `me`, but on the left; used for stories 11 to 19, which are single
 * lines without a partner.
 */
const alone = speaker('顾冬生（我）', 'npc_icon_001', 1);
const xiaoman = speaker('姜小满（知己）', 'npc_icon_008', 1);
const merchant = speaker('秦掌柜', 'npc_icon_007', 1);

/**
 * Lines stand in the order in which they are said, and `records` keeps that order.
 */
export const StoryTalkConfig = rows<StoryTalkRow>()(
  ['storyId', 'sort', 'name', 'icon', 'headPos', 'word', 'mood'],
  xiaoman(1, 1, 'freezing', '（裹紧大衣）窗户关不上，床也塌了。冬生，咱们真住这儿？'),
  me(1, 2, 'wink', '先修床，再封窗。要嫌弃它，也等明天睡醒了再说。'),

  xiaoman(2, 1, 'worried', '风是进不来了，可炉子还空着，连老鼠都冻得直哆嗦。'),
  me(2, 2, 'sly', '我去交易所买柴火。你跟老鼠商量商量，先别抢被子。'),

  me(3, 1, 'puzzled', '大姐，这么冷的天，你围着垃圾站转什么？'),
  merchant(3, 2, 'stern', '叫掌柜。我一个文件夹、一瓶特殊药剂，让伙计当废品扔了。'),
  me(3, 3, 'surprised', '那伙计呢？'),
  merchant(3, 4, 'sly', '也让我扔了。你替我翻出来，五万，现钱。'),
  me(3, 5, 'glad', '五万？掌柜您往边上站站，别弄脏了鞋。'),

  merchant(4, 1, 'happy', '文件夹，药剂，都在。连松了的瓶盖都拧紧了，是个细心人。'),
  me(4, 2, 'surprised', '这文件夹上写着“顾氏”。顾氏是我父亲的公司。'),
  merchant(4, 3, 'sly', '你是老顾的儿子？那这里头全是你爹欠我的账。'),
  me(4, 4, 'worried', '……他欠你多少？'),
  merchant(4, 5, 'content', '早还清了。我舍不得扔，是因为他字写得好看。'),
  me(4, 6, 'sad', '他走得急，什么话也没留下。'),
  merchant(4, 7, 'calm', '话没留，东西留了不少，慢慢找。五万拿好，以后有好货先送我这儿。'),

  xiaoman(5, 1, 'shy', '（把脚缩进毯子）没事，就是离开营地那天，在雪里走久了。'),
  me(5, 2, 'worried', '脚趾都紫了还没事？我去买浴足剂、指甲钳和精油。'),
  xiaoman(5, 3, 'shy', '那……再带双高跟鞋？棉靴穿久了，我都忘了自己有多高。'),
  me(5, 4, 'wink', '行。先治脚，后长个儿。'),

  xiaoman(6, 1, 'glad', '脚好了！我一口气走到后山，听见树洞里有只小狗在叫。'),
  me(6, 2, 'surprised', '你穿着高跟鞋上的山？'),
  xiaoman(6, 3, 'worried', '揣怀里呢，脚上还是棉靴。它不肯出来，我胳膊又不够长。'),
  me(6, 4, 'puzzled', '家里多一张嘴，可就多一份口粮。'),
  xiaoman(6, 5, 'loving', '它小，吃得少。名字我都起好了，叫包子。'),

  me(7, 1, 'happy', '鱼塘有了，屋子也该扩一扩，给村长捡的娃娃放张小床。'),
  xiaoman(7, 2, 'shy', '好。往后村里人再说我是你老婆，我就不纠正了，反正没人听。'),

  me(8, 1, 'proud', '冰洞买下来了。从今天起我也是有产业的人，产业是个窟窿。'),
  xiaoman(8, 2, 'worried', '恭喜窟窿老板。就是夜里光剩风声，静得我心里发慌。'),
  me(8, 3, 'happy', '那就买台收音机，听听外头还有谁醒着。'),

  xiaoman(9, 1, 'tired', '今天在雪里走了一整天，这双脚又不听使唤了。'),
  me(9, 2, 'content', '坐下吧，东西都在老地方。高跟鞋我先替你拿着。'),

  xiaoman(10, 1, 'worried', '（攥着小袜子）院里院外我都找遍了，地也没敢扫。'),
  me(10, 2, 'stern', '你做得对。人来过，总会落下点什么。'),
  xiaoman(10, 3, 'sad', '还有包子，饭一口没碰，光在那儿打嗝。'),
  me(10, 4, 'stern', '那就从它打嗝的地方找起。四处看看，一处都别漏。'),

  alone(11, 1, 'angry', '偷了孩子，还拿熊奎的钱包栽赃。贺平，你到底想要什么？'),
  alone(12, 1, 'puzzled', '谁的钱包？一分钱没有，只有张食堂饭票，盖着熊奎营地的章。'),
  alone(13, 1, 'puzzled', '小满从头到脚整整齐齐，没跟谁拉扯过。那人是等她出了门才来的。'),
  alone(14, 1, 'stern', '粮食、柴火、药，一样没少。来的人不图东西，只要年糕。'),
  alone(15, 1, 'surprised', '窗户大开，窗台上有根啃干净的肉骨头。难怪包子不叫。'),
  alone(16, 1, 'stern', '不偷粮，会哄狗，还掉了熊奎的钱包。先去问问熊奎。'),
  alone(17, 1, 'calm', '雪又大了。不要紧，柴火还够烧三天。'),
  alone(18, 1, 'content', '炉子还热着，先烤烤手再出门。'),
  alone(19, 1, 'tired', '这么静的晚上，适合数一数还剩几块柴火。'),

  xiaoman(20, 1, 'content', '（织着小毛衣）邀请函都到手了？年糕这件，我往大里放了两针。'),
  me(20, 2, 'happy', '放对了，守炉人说他又长了半斤。城里我先去探探路。'),
  xiaoman(20, 3, 'worried', '走之前问问村长吧，他那咳嗽，隔着两条街我都听得见。'),
  me(20, 4, 'calm', '好，我这就给他发消息。'),
);
