import { record } from '../../../../../tests/saves.ts';

/** A minute into the talk with the third partner. */
export const midTalk = {
  task: 49,
  items: { 1: 38e8 },
  storage: {
    GroupGuMgr: record('info', {
      controlIdList: [5, 4],
      talkingIdList: [3],
      curTalkingEventInfoList: [
        [163, 7.2, 0],
        [104, -3.456, 1],
        [162, 0, 2],
        [135, 4.5, 3],
      ],
      finishActionEventInfoList: [[163, 0]],
      talkingTime: 60,
      freeEventTimes: 2,
      talkingProgress: [
        [5, 100],
        [4, 100],
        [3, 58],
      ],
    }),
  },
};
