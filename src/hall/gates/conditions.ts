/*
 * Turns rows of the condition table into objects that answer whether they are met and, for some
 * kinds, describe what is lacking. The factory picks a class by the row's type number, and the
 * class gives the row's parameters their meaning and asks the matching manager. No answer is kept
 * here, so it holds for the moment of asking. Descriptions with values in them come from the tips
 * table through one shared filler. What a class does not override falls back to the base: not met,
 * and an error logged in place of a description.
 */
import type { ConditionRow, TipId } from '#data';
import { Log, qel, RoleEnum, tbl } from '#framework';

/**
 * The numbers are what a row's type holds and what the class map below is keyed by, so a changed
 * number cuts its rows off from their class.
 */
const ConditionType = {
  FALSE: 0,
  TRUE: -1,
  RoleLevelEnought: 1,
  PlayerClickLevel: 2,
  PlayerJobLevel: 3,
  FinishChat: 4,
  SecretaryLevel: 5,
  TaskUnlock: 6,
  TodoUnlock: 7,
  TaskCurTaskId: 8,
  TaskFinishTask: 9,
  BuyCompany: 10,
  None: 999,
  PreviewFalse: 1000,
  PreviewTrue: 1001,
  WaitToOpen: 2000,
} as const;

export interface ConditionDesc {
  desc: string;
  originDesc: string;
  param?: number | number[] | null;
}

/** A row of the condition table that can be asked. */
export class BaseCondition {
  readonly config: ConditionRow;
  constructor(config: ConditionRow) {
    this.config = config;
  }
  /**
   * A row without parameters gives an empty list; a level read from it is undefined, and a >=
   * comparison with that fails.
   */
  get params(): number[] {
    return this.config.param1 ?? [];
  }
  /**
   * Not met is the default, and several kinds rely on it by not overriding this. An undefined
   * answer is falsy and so counts as not met too.
   */
  isConditionEnought(): boolean | undefined {
    return false;
  }
  getDescInfo(): ConditionDesc | undefined {
    Log.error('BaseCondition 条件需要重写此函数 ', this.constructor.name);
    return undefined;
  }

  /** A word of the tips table with its places filled. */
  protected fill(type: 1 | 2 | 3 | 5, places: Record<string, string | number>): ConditionDesc | undefined {
    const id: TipId = `ConditionNotEnought${type}`;
    const word = tbl.TipsTable.findById(id)?.word;
    if (!word) {
      Log.error(`${this.constructor.name} has no text, id = `, id);
      return undefined;
    }
    // The places are plain strings, so their brackets are literal and only the first occurrence of
    // each is replaced: '[name] [N]' with Ann and 5 becomes 'Ann 5'.
    const desc = Object.entries(places).reduce((text, [place, value]) => text.replace(place, String(value)), word);
    return { desc, originDesc: word, param: this.config.param1 };
  }
}

class ConditionFalse extends BaseCondition {}
class ConditionTrue extends BaseCondition {
  isConditionEnought(): boolean {
    return true;
  }
}
class Condition1 extends BaseCondition {
  isConditionEnought(): boolean {
    // Parameters [2, 10] ask for role 2 at level 10: level 9 fails, 10 passes.
    const [role, level] = this.params;
    return qel.RoleLevelCtrl.getRoleLevel(role) >= level;
  }
  getDescInfo(): ConditionDesc | undefined {
    const [role, level] = this.params;
    return this.fill(1, { '[N]': level, '[name]': qel.RoleCtrl.getRoleName(role) });
  }
}
class Condition2 extends BaseCondition {
  isConditionEnought(): boolean {
    return qel.RoleLevelCtrl.getRoleLevel(RoleEnum.Player) >= this.params[0];
  }
  getDescInfo(): ConditionDesc | undefined {
    const [level] = this.params;
    const info = this.fill(2, { '[N]': level });
    // Hands out the bare level in place of the parameter list, so [10] becomes 10.
    return info && { ...info, param: level };
  }
}
/** The player has no jobs. */
class Condition3 extends BaseCondition {
  getDescInfo(): ConditionDesc | undefined {
    return this.fill(3, { '[name]': tbl.JobTable.findById(this.params[0])?.name ?? '' });
  }
}
class Condition4 extends BaseCondition {
  isConditionEnought(): boolean {
    // One unfinished chat is enough to fail; an empty list is met.
    return this.params.every(chat => qel.ChatMgr.isChatFinish(chat));
  }
}
/** The player has no friends whose presence could be asked. */
class Condition5 extends BaseCondition {
  getDescInfo(): ConditionDesc | undefined {
    const [secretary, count] = this.params;
    return this.fill(5, { '[name]': tbl.SecretaryTable.findById(secretary)?.name ?? '', '[N]': count });
  }
}
class Condition6 extends BaseCondition {
  getDescInfo(): ConditionDesc {
    return { desc: '未知', originDesc: '未知' };
  }
}
class Condition7 extends BaseCondition {
  isConditionEnought(): undefined {
    Log.error('Condition7 >>>>>>>> 21 TODO had delete');
  }
}
class Condition8 extends BaseCondition {
  isConditionEnought(): boolean {
    // Holds only while the task is the current one: with [8] it turns false again once task 9
    // takes over. A condition that should outlast the task needs Condition9.
    return qel.MainTaskMgr.getCurrMainTaskId() === this.params[0];
  }
}
class Condition9 extends BaseCondition {
  isConditionEnought(): boolean {
    return qel.MainTaskMgr.isTaskFinish(this.params[0]);
  }
}
class Condition10 extends BaseCondition {
  isConditionEnought(): boolean {
    return qel.BuyCompanyMgr.hadBuyCompanyById(this.params[0]);
  }
}
/**
 * Stays unmet through the base class and only brings its own words, so asking for a description
 * logs no error.
 */
class Condition999 extends BaseCondition {
  getDescInfo(): ConditionDesc {
    return { desc: '否', originDesc: '否' };
  }
}
/** The two previews answer the opposite of their names. */
class Condition1000 extends ConditionTrue {}
class Condition1001 extends ConditionFalse {}
class Condition2000 extends ConditionFalse {}

const ConditionTypeMap: Record<number, new (row: ConditionRow) => BaseCondition> = {
  [ConditionType.FALSE]: ConditionFalse,
  [ConditionType.TRUE]: ConditionTrue,
  [ConditionType.RoleLevelEnought]: Condition1,
  [ConditionType.PlayerClickLevel]: Condition2,
  [ConditionType.PlayerJobLevel]: Condition3,
  [ConditionType.FinishChat]: Condition4,
  [ConditionType.SecretaryLevel]: Condition5,
  [ConditionType.TaskUnlock]: Condition6,
  [ConditionType.TodoUnlock]: Condition7,
  [ConditionType.TaskCurTaskId]: Condition8,
  [ConditionType.TaskFinishTask]: Condition9,
  [ConditionType.BuyCompany]: Condition10,
  [ConditionType.None]: Condition999,
  [ConditionType.PreviewFalse]: Condition1000,
  [ConditionType.PreviewTrue]: Condition1001,
  [ConditionType.WaitToOpen]: Condition2000,
};

export const ConditionFactory = {
  createCondition(row: ConditionRow): BaseCondition {
    const Type = ConditionTypeMap[row.type];
    // An unknown type is logged with its whole row and then becomes a condition that is not met,
    // so a bad row keeps its gate shut instead of throwing.
    if (!Type) Log.error('ConditionFactory 找不到对应的条件类型', JSON.stringify(row));
    return new (Type ?? ConditionFalse)(row);
  },
};
