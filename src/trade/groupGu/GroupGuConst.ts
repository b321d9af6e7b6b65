declare global {
  interface GameEvents {
    GroupGuEventRequireTalkTo: [partnerId: number];
    /** A talk was cleared away: it ran out, or its partner was taken over. */
    GroupGuEventTalkFinish: [partnerId: number];
    /** An event was added to the talk, or a rumour resolved. */
    GroupGuEventUpdateEvent: [eventId: number];
    GroupGuEventUpdateEventFinished: [eventId: number];
    GroupGuEventControlParner: [partnerId: number];
    GroupGuEventUpdateSecIncome: [];
    /** A talk's progress has reached 100. */
    GroupGuEventFinishParner: [partnerId: number];
    /** The talk's screen sees that the time is up. */
    GroupGuEventCountDownFinsih: [];
    /** A talk ran out short of 100. */
    GroupGuEventClearTalk: [];
  }
}

export const GroupGuConst = {
  /** An `Action` is a rumour: it changes nothing until the player follows it up. */
  EventType: { Sub: 1, Add: 2, Action: 3 },
  ChairmanId: 1,
  /** The progress at which a partner gives in. */
  Goal: 100,
} as const;
