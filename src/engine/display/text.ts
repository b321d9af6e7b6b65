import { settings, withSettings } from '../component.ts';
import { loop } from '../loop.ts';
import { screen } from '../screen.ts';
import { Drawn } from './drawn.ts';
import { advance, type Glyph, glyphs, isWide } from './glyphs.ts';
import { Piece } from './view.ts';

/** A stretch of text in one look. */
export interface Run {
  text: string;
  size?: number;
  bold?: boolean;
  color?: number;
}

interface Sign {
  char: string;
  size: number;
  bold: boolean;
  color: number | undefined;
  width: number;
}

interface Line {
  signs: Sign[];
  width: number;
  height: number;
}

const neverFirst = /[，。、！？：；）】》”’…,.!?:;)\]%]/;
const neverLast = /[（【《“‘([]/;

/** What labels and rich texts share: lines, box and drawing. */
export abstract class Text extends withSettings(Drawn, {
  text: '',
  size: 28,
  bold: true,
  /** The colour around the letters; null for none. */
  outline: null as number | null,
  outlineWidth: 3,
  align: 'center' as 'left' | 'center' | 'right',
  verticalAlign: 'center' as 'top' | 'center' | 'bottom',
  /** 0: what suits the size. */
  lineHeight: 0,
  /** Between letters. */
  spacing: 0,
  /** Breaks lines that are wider than the node. */
  wrap: false,
  /** It comes letter by letter, so that a line may begin with a lone one. */
  isTyped: false,
  /** What happens in a box that is too small. `grow` breaks lines and makes the node as high as they are. */
  overflow: 'none' as 'none' | 'shrink' | 'clip' | 'grow',
  /** Which sides of the node follow the text: those that nobody has set. */
  follows: 'both' as 'both' | 'height' | 'none',
}) {
  static settings = settings('color');

  #lines: Line[] = [];
  #pieces: Piece[] = [];
  #edition = 0;

  protected abstract runs(): Run[];

  onMade(): void {
    const { width, height } = this.node;
    this.follows = height ? 'none' : width ? 'height' : 'both';
    super.onMade();
  }
  onEnable(): void {
    texts.add(this);
    if (this.#edition !== glyphs.edition) this.changed();
  }
  onDisable(): void {
    texts.delete(this);
  }

  /** The node's colour is the text's. */
  get color(): number {
    return this.node.color;
  }
  set color(color: number) {
    this.node.color = color;
  }

  protected sizeGiven(): void {
    this.follows = 'none';
  }

  protected measure(): void {
    const runs = this.runs();
    const followsHeight = this.follows !== 'none' || this.overflow === 'grow';
    const room = this.follows === 'both' ? Number.POSITIVE_INFINITY : this.node.width;
    const wraps = this.wrap || this.overflow === 'grow';
    const lay = (scale: number) => {
      this.#lines = this.#layOut(runs, wraps ? room : Number.POSITIVE_INFINITY, scale);
      const width = Math.max(0, ...this.#lines.map(line => line.width));
      return { width, height: this.#lines.reduce((sum, line) => sum + line.height, 0) };
    };
    let box = lay(1);
    if (this.overflow === 'shrink') {
      const high = followsHeight ? Number.POSITIVE_INFINITY : this.node.height;
      for (let scale = 1; scale > 0.3 && (box.width > room + 0.5 || box.height > high + 0.5); ) {
        // one line fits by its width at once; broken lines have to be tried
        scale = wraps ? scale - 0.05 : Math.min(scale - 0.01, (scale * room) / box.width, (scale * high) / box.height);
        box = lay(scale);
      }
    }
    this.node.setSize(
      this.follows === 'both' ? box.width : this.node.width,
      followsHeight ? box.height : this.node.height,
    );
  }

  #layOut(runs: Run[], room: number, scale: number): Line[] {
    const lines: Line[] = [];
    const size = this.size * scale;
    let line: Line;
    let isBroken = false;
    const begin = (signs: Sign[] = []) => {
      line = { signs, width: 0, height: this.lineHeight * scale || size * 1.25 };
      for (const sign of signs) grow(sign);
      lines.push(line);
    };
    const grow = (sign: Sign) => {
      line.width += sign.width + (line.width ? this.spacing * scale : 0);
      if (!this.lineHeight) line.height = Math.max(line.height, sign.size * 1.25);
    };
    // a letter that is left alone on the last line looks lost: the word before it comes down, or at least its end
    const endParagraph = () => {
      const isLost = isBroken && letters(line.signs) === 1;
      isBroken = false;
      if (!isLost || this.isTyped) return;
      const { signs } = lines.at(-2)!;
      const last = breakAt(signs);
      if (last < 2 || ![last - 1, last].some(at => isWide(signs[at].char))) return;
      const word = breakAt(signs.slice(0, wordAt([...signs, ...line.signs], last) + 1));
      const isRoomFor = (moved: Sign[]) => moved.reduce((width, sign) => width + sign.width, line.width) <= room;
      const cut = [word, last].find(at => letters(signs.slice(0, at)) > 1 && isRoomFor(signs.slice(at)));
      if (!cut) return;
      const rest = [...signs.splice(cut), ...line.signs];
      lines.length -= 2;
      begin(signs);
      begin(rest);
    };
    begin();
    for (const run of runs) {
      const bold = run.bold ?? this.bold;
      const runSize = run.size ? run.size * scale : size;
      for (const char of run.text) {
        if (char === '\n') {
          endParagraph();
          begin();
          continue;
        }
        const sign = { char, size: runSize, bold, color: run.color, width: advance(char, bold) * runSize };
        line!.signs.push(sign);
        grow(sign);
        if (line!.width <= room || char === ' ' || line!.signs.length < 2) continue;
        const { signs } = line!;
        const cut = breakAt(signs);
        const rest = signs.splice(cut);
        lines.pop();
        begin(signs);
        while (rest[0]?.char === ' ') rest.shift();
        begin(rest);
        isBroken = true;
      }
    }
    endParagraph();
    // blanks at the end of a line take no room
    for (const each of lines)
      while (each.signs.length > 1 && each.signs.at(-1)!.char === ' ') each.width -= each.signs.pop()!.width;
    return lines;
  }

  protected draw(): readonly Piece[] {
    this.#edition = glyphs.edition;
    const density = screen.scale * screen.density;
    const box = this.node.ownBox;
    const outline = this.outline === null ? 0 : Math.max(1, this.outlineWidth * density);
    const below = new Map<string, Quads>();
    const above = new Map<string, Quads>();
    const put = (layer: Map<string, Quads>, color: number, glyph: Glyph | null, x: number, y: number) => {
      if (!glyph) return;
      const key = `${color} ${glyph.page.source.uid}`;
      let quads = layer.get(key);
      if (!quads) layer.set(key, (quads = { texture: glyph.page.texture, color, positions: [], uvs: [] }));
      let [x0, y0] = [(x + glyph.left) / density, (y + glyph.top) / density];
      let [x1, y1] = [x0 + glyph.width / density, y0 + glyph.height / density];
      let [u0, v0, u1, v1] = [glyph.x, glyph.y, glyph.x + glyph.width, glyph.y + glyph.height];
      if (this.overflow === 'clip') {
        const [left, top, right, bottom] = [box.x, -box.y - box.height, box.x + box.width, -box.y];
        if (x0 >= right || x1 <= left || y0 >= bottom || y1 <= top) return;
        u0 += Math.max(0, left - x0) * density;
        v0 += Math.max(0, top - y0) * density;
        u1 -= Math.max(0, x1 - right) * density;
        v1 -= Math.max(0, y1 - bottom) * density;
        [x0, y0, x1, y1] = [Math.max(x0, left), Math.max(y0, top), Math.min(x1, right), Math.min(y1, bottom)];
      }
      const { pixelWidth } = glyph.page.source;
      quads.positions.push(x0, y0, x1, y0, x1, y1, x0, y1);
      quads.uvs.push(...[u0, v0, u1, v0, u1, v1, u0, v1].map(place => place / pixelWidth));
    };

    const high = this.#lines.reduce((sum, line) => sum + line.height, 0);
    const spare = { top: 0, center: 0.5, bottom: 1 }[this.verticalAlign] * (box.height - high);
    let top = -box.y - box.height + spare;
    for (const line of this.#lines) {
      let x = box.x + { left: 0, center: 0.5, right: 1 }[this.align] * (box.width - line.width);
      const largest = Math.max(0, ...line.signs.map(sign => sign.size));
      // whole pixels, so that letters are as sharp as the device draws them
      const baseline = Math.round((top + line.height / 2 + largest * 0.37) * density);
      for (const { char, size, bold, color = this.node.color, width } of line.signs) {
        const pixels = Math.round(size * density * 2) / 2;
        const pen = Math.round(x * density);
        if (outline) put(below, this.outline!, glyphs.get(char, pixels, bold, outline), pen, baseline);
        put(above, color, glyphs.get(char, pixels, bold, 0), pen, baseline);
        x += width + this.spacing;
      }
      top += line.height;
    }

    const layers = [...below.values(), ...above.values()];
    if (layers.length !== this.#pieces.length) this.#pieces = layers.map(() => new Piece());
    for (const [i, { texture, color, positions, uvs }] of layers.entries()) {
      this.#pieces[i].quads(texture, positions, uvs);
      this.#pieces[i].tint = color;
    }
    return this.#pieces;
  }
}

interface Quads {
  texture: Glyph['page']['texture'];
  color: number;
  positions: number[];
  uvs: number[];
}

/** The texts on the screen, which are drawn anew when its sharpness changes or the letters' pages are full. */
const texts = new Set<Text>();
let sharpness = 0;

/** Before each picture: letters that came in are handed over, outdated ones drawn again. */
export const settleTexts = (): void => {
  loop.settle();
  if (glyphs.isFull || sharpness !== screen.scale * screen.density) {
    sharpness = screen.scale * screen.density;
    glyphs.clear();
    for (const text of texts) text.changed();
    loop.settle();
  }
  glyphs.upload();
};

/** Where a line that has become too long is best parted: before the last sign, or where its word begins. */
const breakAt = (signs: Sign[]): number => {
  for (let at = signs.length - 1; at > 0; at--) {
    const [before, after] = [signs[at - 1].char, signs[at].char];
    if (neverFirst.test(after) || neverLast.test(before)) continue;
    if (before === ' ' || isWide(before) || isWide(after)) return at;
  }
  return signs.length - 1;
};

const letters = (signs: Sign[]): number => signs.filter(({ char }) => !neverFirst.test(char)).length;

let words: Intl.Segmenter | undefined;
/** Where the browser knows words: the first time takes a modest phone a tenth of a second. */
export const learnWords = (): void => {
  if (Intl.Segmenter) words ??= new Intl.Segmenter('zh', { granularity: 'word' });
};

/** Where the word begins that a sign belongs to. */
const wordAt = (signs: Sign[], at: number): number => {
  learnWords();
  let start = 0;
  for (const { segment } of words?.segment(signs.map(({ char }) => char).join('')) ?? []) {
    const end = start + [...segment].length;
    if (end > at) return start;
    start = end;
  }
  return at;
};
