import { Log } from '#framework';

const below = (count: number) => Math.floor(Math.random() * count);
/** Up to each of these shares of the deal one more colour is in play; four at first. */
const widening = [0.08, 0.16, 0.24, 0.36, 0.4, 0.48];

/** Deals the colours of a board: its screws in threes, a box for each three, and a tint for each layer. */
export class LevelOxlo422_LSXC_colorCtrl {
  curColorPool = ['#D696FF', '#FDD68F', '#FFB59C', '#96E6FF', '#FFA0BD', '#B4F277'];
  ColorIndex = 0;
  allNailCount = 0;
  allLayerCount = 10;
  readonly allColorCount = 10;
  /** All colours, in the order in which they come into play. */
  curColorList: number[] = [];
  /** From the top of the board down. */
  nailList: number[] = [];
  /** The queue of the boxes. */
  boxList: number[] = [];
  layerColorList: number[] = [];
  lastNum?: number;
  readonly #levelName: string;

  constructor(level: { className: string }) {
    this.#levelName = level.className;
  }

  initData(): void {
    this.InitColorPool();
    this.initMap();
    this.checkNailCount();
  }
  InitColorPool(): void {
    this.ColorIndex = below(this.curColorPool.length);
  }
  initMap(): void {
    this.initNailData();
    this.layerColorList = Array.from({ length: this.allLayerCount }, () => this.getColor());
  }
  getColor(): number {
    const hex = this.curColorPool[this.ColorIndex];
    this.ColorIndex = (this.ColorIndex + 1) % this.curColorPool.length;
    return Number.parseInt(hex.replace('#', ''), 16) || 0;
  }

  /** The first screws get few colours, and find their two partners nearby. */
  initNailData(): void {
    const { allNailCount: count, allColorCount } = this;
    const colors = [...Array(allColorCount).keys()];
    this.curColorList = Array.from({ length: allColorCount }, () => colors.splice(below(colors.length), 1)[0]);
    Log.pLog('当前可用的颜色列表', this.curColorList);

    const open = [...Array(count).keys()];
    while (open.length) {
      const first = open.shift()!;
      const allowed = 4 + widening.filter(share => first >= share * count).length;
      const color = (this.nailList[first] = this.getCurColorRandom(allowed));
      this.boxList.push(color);
      for (let partner = 0; partner < 2 && open.length; partner++) {
        const near = open.filter(index => index < Math.ceil((count * allowed) / allColorCount));
        this.nailList[open.splice(below(near.length), 1)[0]] = color;
      }
    }
  }
  /** One of the first so many colours, never the same twice in a row. */
  getCurColorRandom(allowed: number): number {
    const candidates = this.arrNumEliminate(this.curColorList.slice(0, allowed), [this.lastNum]);
    return (this.lastNum = candidates[below(candidates.length)]);
  }
  arrNumEliminate(list: number[], unwanted: (number | undefined)[]): number[] {
    return list.filter(value => !unwanted.includes(value));
  }
  checkNailCount(): void {
    if (this.allNailCount % 3)
      Log.error('钉子数量错误，需要把钉子数量弄成3的倍数 ==>', this.allNailCount, this.#levelName);
  }

  /** The number in the names of a colour's pictures. */
  getNailPrefixByColor(color: number): number {
    const prefix = color === 10 ? 10 : 1 + (color % 10);
    if (!prefix) Log.error('getNailPrefixByColor ==>', color, prefix);
    return prefix;
  }
}
