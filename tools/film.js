// Runs before the game and films it: a small copy of every frame that it draws.
(() => {
  const [width, height] = [78, 168];
  const copy = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true });
  let frames = null;
  let draws = 0;
  for (const name of ['clear', 'drawElements']) {
    const own = WebGL2RenderingContext.prototype[name];
    WebGL2RenderingContext.prototype[name] = function (...args) {
      draws++;
      own.apply(this, args);
    };
  }
  const next = window.requestAnimationFrame.bind(window);
  window.requestAnimationFrame = fn =>
    next(now => {
      const before = draws;
      fn(now);
      if (!frames || draws === before) return;
      copy.drawImage(document.querySelector('canvas'), 0, 0, width, height);
      frames.push({ at: performance.now(), pixels: copy.getImageData(0, 0, width, height).data });
    });
  const wait = ms => new Promise(done => setTimeout(done, ms));

  /** The share of the pixels that anybody would call different. */
  const difference = (one, other) => {
    let count = 0;
    for (let i = 0; i < one.length; i += 4)
      if ([0, 1, 2].some(channel => Math.abs(one[i + channel] - other[i + channel]) > 40)) count++;
    return count / (width * height);
  };
  /** That mix of two pictures which comes closest to a third. */
  const mix = (from, to, like) => {
    let [product, square] = [0, 0];
    for (let i = 0; i < like.length; i++) {
      product += (like[i] - from[i]) * (to[i] - from[i]);
      square += (to[i] - from[i]) ** 2;
    }
    return from.map((value, i) => value + ((to[i] - value) * product) / (square || 1));
  };
  const strip = shown => {
    const sheet = Object.assign(document.createElement('canvas'), { width: width * shown.length, height });
    const context = sheet.getContext('2d');
    for (const [i, { pixels }] of shown.entries()) context.putImageData(new ImageData(pixels, width), i * width, 0);
    return sheet.toDataURL();
  };
  const scenesSeen = () => performance.getEntriesByType('mark').filter(({ name }) => name.endsWith(' stands')).length;

  /**
   * Films what an act leads to until a second after the picture has changed, and answers the holes: frames of which more than a
   * tenth is neither the old picture nor what stands there a second later. What fades may also be a mix of the two.
   */
  window.film = async (act, fades = false) => {
    frames = [];
    while (!frames.length) await wait(20);
    const [old] = frames;
    const scenes = scenesSeen();
    const begun = performance.now();
    act();
    while (scenesSeen() === scenes && difference(frames.at(-1).pixels, old.pixels) < 0.2) {
      if (performance.now() - begun > 30_000) throw new Error('Nothing changed');
      await wait(50);
    }
    await wait(1500);
    const all = frames;
    frames = null;
    const holes = all.filter(({ at, pixels }) => {
      const later = (all.find(frame => frame.at > at + 1000) ?? all.at(-1)).pixels;
      const known = [old.pixels, later, ...(fades ? [mix(old.pixels, later, pixels)] : [])];
      return known.every(picture => difference(pixels, picture) > 0.1);
    });
    return { holes: holes.map(({ at }) => Math.round(at - begun)), strip: strip([old, ...holes, all.at(-1)]) };
  };
})();
