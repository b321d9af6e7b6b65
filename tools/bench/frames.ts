/** Frames by hand: only so can the main thread's own work be told from that of the browser and the graphics card. */
const waiting: FrameRequestCallback[] = [];
window.requestAnimationFrame = fn => waiting.push(fn);
// there may be no graphics card, and all benches draw the same
WebGL2RenderingContext.prototype.drawElements = () => {};

let now = performance.now();

export const playFrames = (count: number): void => {
  for (let i = 0; i < count; i++) {
    now += 1000 / 60;
    for (const fn of waiting.splice(0)) fn(now);
  }
};

/** With pauses like those on a screen, after which the processor has forgotten things. Answers the middle one's milliseconds. */
export const timeFrames = async (count: number): Promise<number> => {
  const times: number[] = [];
  for (let i = 0; i < count; i++) {
    const begin = performance.now();
    playFrames(1);
    times.push(performance.now() - begin);
    await new Promise(done => setTimeout(done, 12));
  }
  return times.sort((a, b) => a - b)[count >> 1];
};
