/** What code knows of the main tasks. */
export const MainTaskConst = {
  TakState: { Enable: 0, Disable: 1, ExDisable: 2 },
  /** The table has the last word: its ids replace these at the start, so compare at the moment of use. */
  TaskId: {
    TaskFirsId: 1,
    TaskIdChangeLight: 2,
    TaskIdViewPhone: 3,
    TaskIdSellVase: 4,
    TaskIdOldRole: 5,
    TaskIdFindRubbish: 6,
    TaskIdChatBusinessman: 7,
    TaskIdBaoZaBuyItem: 8,
    TaskIdBaoZaUseItem: 9,
    BuyBabyBed: 13,
    TaskDragMoney: 18,
    LegWashing: 23,
    LoseBaby: 29,
    StaffTraining: 44,
    BackHomeGu: 53,
    RoleSendMessLi: 61,
    IdentifyEmployees: 64,
    EndTaskId: 2001,
  },
};
