// Runs before the game and counts its bytes at the browser's doors, trusting nothing that the game says.
(() => {
  const sizes = new Map();
  const sounds = [];
  const sum = values => [...values].reduce((all, one) => all + one, 0);
  let peak = 0;
  let draws = 0;
  const note = (thing, bytes) => {
    sizes.set(thing, bytes);
    peak = Math.max(peak, sum(sizes.values()));
  };
  const after = (owner, name, then) => {
    const own = owner[name];
    owner[name] = function (...args) {
      const result = own.apply(this, args);
      then.call(this, args, result);
      return result;
    };
  };

  const gl = WebGL2RenderingContext.prototype;
  const plain = new WeakMap();
  after(gl, 'texImage2D', function (args) {
    if (args[1] > 0) return;
    const { width, height } = args.length === 6 ? args[5] : { width: args[3], height: args[4] };
    const texture = this.getParameter(this.TEXTURE_BINDING_2D);
    // an unpacked picture counts until it has become a texture
    sizes.delete(args.at(-1));
    plain.set(texture, width * height * 4);
    note(texture, plain.get(texture));
  });
  after(gl, 'generateMipmap', function () {
    const texture = this.getParameter(this.TEXTURE_BINDING_2D);
    note(texture, (plain.get(texture) * 4) / 3);
  });
  after(gl, 'deleteTexture', ([texture]) => sizes.delete(texture));
  const lose = () => {
    for (const thing of sizes.keys()) if (thing instanceof WebGLTexture) sizes.delete(thing);
  };
  addEventListener('webglcontextlost', lose, true);
  after(gl, 'drawElements', () => draws++);
  after(window, 'createImageBitmap', (_, coming) => coming.then(it => note(it, it.width * it.height * 4), Boolean));
  after(ImageBitmap.prototype, 'close', function () {
    sizes.delete(this);
  });
  after(BaseAudioContext.prototype, 'decodeAudioData', (_, coming) =>
    coming.then(it => sounds.push(new WeakRef(it)), Boolean),
  );

  window.meter = {
    draws: () => draws,
    /** Without a graphics card, drawing would take longer than all that is measured. */
    drawNothing() {
      gl.drawElements = () => draws++;
      gl.clear = () => {};
    },
    /** Megabytes: of pictures the most since the last reading, of sound what the garbage has left. */
    read() {
      const pictures = peak;
      peak = sum(sizes.values());
      const alive = sounds.flatMap(sound => sound.deref() ?? []);
      return { pictures: pictures / 1e6, sound: sum(alive.map(it => it.length * it.numberOfChannels * 4)) / 1e6 };
    },
  };
})();
