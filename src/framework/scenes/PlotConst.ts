/** The prologue, the staff training (which has no scene), the return to the camp and the strange visitors. */
export const PlotID = { P1: 1, P2: 2, P100: 100, P201: 201, P202: 202 } as const;

export const PlotEvent = { StoryPlotFinished: 'PlotEventStoryPlotFinished' } as const;
