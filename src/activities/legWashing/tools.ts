import type { ClipName } from '#framework';

export interface Tool {
  text: string;
  icon: string;
  /** What must have been used before it. */
  needs: Tool[];
  /** The leg plays these one after another. */
  moves: string[];
  sound?: ClipName;
  /** What the leg's slots show from then on. */
  leaves: Record<string, number>;
  /** How she asks for it when its turn has come. */
  wish: string;
}

export const nails = ['slot_zhijia', 'slot_zhijia3', 'slot_zhijia5', 'slot_zhijia7', 'slot_zhijia10'];

const clippers: Tool = {
  text: '指甲钳',
  icon: 'item_2',
  needs: [],
  moves: ['daoju_1'],
  sound: 'LegWashingClip',
  leaves: Object.fromEntries(nails.map(nail => [nail, 0])),
  wish: '指甲勾袜子了，\n先帮我剪剪吧',
};
const bath: Tool = {
  text: '浴足剂',
  icon: 'item_1',
  needs: [clippers],
  moves: ['daoju_2'],
  sound: 'LegWashingSoak',
  leaves: { slot_zang2: 1, slot_zang: 1 },
  wish: '还是冰凉的，\n好想泡一泡脚',
};
const oil: Tool = {
  text: '精油',
  icon: 'item_8',
  needs: [clippers, bath],
  moves: ['daoju_3', 'daoju_4'],
  sound: 'LegWashingDrip',
  leaves: { slot_sores: 1 },
  wish: '暖和多了！\n冻伤抹点油吧',
};
/** They can be put on at any time, but only fit a foot that has healed. */
export const heels: Tool = {
  text: '高跟鞋',
  icon: 'item_9',
  needs: [],
  moves: ['daoju_5'],
  leaves: {},
  wish: '一点都不疼了，\n试试新鞋吧！',
};

/** As they lie in the list. */
export const tools = [bath, clippers, oil, heels];
/** As they heal. */
export const cure = [clippers, bath, oil, heels];
