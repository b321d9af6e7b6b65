import { circle, down, ellipse, glow, group, line, type Paint, path, rect, town } from '#art/kit.ts';
import { type Picture, type Pictures, picture } from '#art/picture.ts';

/** A flat colour that changes only in the middle, where the picture is stretched. */
const stretched = (top: string, bottom: string) => down([0.4, top], [0.6, bottom]);

/** Snow that lies on an edge. */
const drift = (width: number, top: string) =>
  path(
    `${top} V26 Q${width * 0.9} 34 ${width * 0.8} 25 T${width * 0.6} 27 T${width * 0.38} 24 T${width * 0.16} 26 Q4 30 4 20Z`,
    town.snow,
  );

const panel = (): Picture => {
  const wood = stretched(town.wood, town.woodDark);
  return picture(
    128,
    148,
    rect(0, 10, 128, 138, 44, '#2b1c14', { opacity: 0.45 }) +
      rect(0, 0, 128, 138, 44, wood) +
      rect(5, 4, 118, 128, 40, 'none', { stroke: '#d39a68', width: 3, opacity: 0.7 }) +
      rect(18, 18, 92, 102, 30, '#f3e4c8') +
      rect(18, 18, 92, 102, 30, 'none', { stroke: '#d9b88a', width: 3 }),
    [56, 56, 56, 66],
  );
};

const ribbon = picture(
  500,
  112,
  path('M4 18 H496 L470 64 L496 110 H4 L30 64Z', '#9d2f2b') +
    path('M42 96 V110 L60 96Z M458 96 V110 L440 96Z', '#6d1d1b') +
    rect(42, 4, 416, 94, 20, town.redDark) +
    rect(42, 2, 416, 90, 20, down(town.red, town.redDark)) +
    rect(54, 9, 392, 9, 4.5, '#fff', { opacity: 0.32 }) +
    line('M60 80 H440', '#fff', 2, { opacity: 0.22 }),
);

const close = (pressed: boolean) =>
  picture(
    76,
    80,
    (pressed ? '' : circle(38, 42, 37, town.redDeep)) +
      circle(38, pressed ? 41 : 37, 36, pressed ? town.redDark : down(town.red, town.redDark)) +
      line('M25 24 L51 50 M51 24 L25 50', '#fff', 10, pressed ? { opacity: 0.85 } : {}),
  );

/** The way out of a full screen. */
const back = (pressed: boolean) =>
  picture(
    84,
    84,
    (pressed ? '' : rect(2, 8, 80, 74, 26, '#a8703c')) +
      rect(2, pressed ? 7 : 2, 80, 74, 26, pressed ? '#ecd9b6' : down('#fffaf0', '#f4e2c2')) +
      line('M48 20 L28 39 L48 58 M30 39 H60', town.ink, 9),
  );

/** A house that still has to be dug out. */
const buried = picture(
  440,
  280,
  ellipse(220, 222, 214, 50, town.snowShade) +
    path('M112 130 L220 48 L328 130 V220 H112Z', '#a8603f') +
    path('M112 130 L220 48 L328 130 V150 H112Z', '#8a4b30') +
    rect(262, 52, 26, 54, 4, '#7b4c3a') +
    path(
      'M84 142 Q96 122 150 86 Q196 46 220 34 Q250 44 292 84 Q344 118 356 142 Q344 158 326 144 T282 144 T236 140 T190 146 T144 142 T100 150 Q86 152 84 142Z',
      town.snow,
    ) +
    rect(256, 40, 38, 18, 9, town.snow) +
    glow(220, 186, 80, town.warm, 0.75) +
    rect(190, 158, 60, 52, 8, '#6d3f28') +
    rect(196, 164, 48, 46, 4, town.lamp) +
    line('M220 164 V210 M196 186 H244', '#6d3f28', 5) +
    path(
      'M12 232 Q44 186 96 200 Q132 168 178 196 Q220 184 252 202 Q300 170 344 202 Q400 190 428 232 Q430 262 220 264 Q8 262 12 232Z',
      town.snow,
    ) +
    path('M40 236 Q80 214 120 232 T214 232 T310 234 T404 236 Q400 260 220 262 Q44 260 40 236Z', town.mist) +
    line('M356 112 L330 226', '#b9784a', 9) +
    line('M346 106 L368 112', '#8d5431', 11) +
    path('M318 204 L348 212 L340 244 Q322 252 308 236Z', '#7b8aa6', { stroke: '#7b8aa6', width: 6 }),
);

const track = (colour: Paint) => picture(44, 36, rect(0, 0, 44, 36, 18, colour), [20, 0, 20, 0]);

const frames: Pictures = {
  panel: panel(),
  ribbon,
  snowLeft: picture(150, 36, drift(150, 'M4 20 Q10 6 34 10 Q58 -4 84 8 Q122 4 146 22')),
  snowRight: picture(112, 36, drift(112, 'M4 22 Q22 4 48 10 Q80 2 108 20')),
  close: close(false),
  closeDown: close(true),
  back: back(false),
  backDown: back(true),
  barWarm: track(down('#ffd862', '#f79a2c')),
  barBlue: track(down('#8bd0f7', '#3b8fd1')),
  barGreen: track(down('#a8dc7c', '#57a84f')),
  handle: picture(
    60,
    64,
    circle(30, 34, 29, '#a8703c') + circle(30, 30, 28, down('#ffffff', '#f4e2c2')) + circle(30, 30, 11, '#f79a2c'),
  ),
  switchOn: picture(
    116,
    60,
    rect(0, 0, 116, 60, 30, '#57a84f') + circle(86, 33, 25, '#3b7d3f') + circle(86, 29, 25, '#fff'),
  ),
  switchOff: picture(
    116,
    60,
    rect(0, 0, 116, 60, 30, '#b9b1a6') + circle(30, 33, 25, '#8d857a') + circle(30, 29, 25, '#fff'),
  ),
  /** "Sold out" and the like stand on it. */
  stamp: picture(132, 48, rect(2, 2, 128, 44, 12, '#fff', { stroke: '#d8483c', width: 4 })),
  /** Rays behind a prize. */
  rays: picture(
    400,
    400,
    group(
      Array.from({ length: 12 }, (_, i) =>
        path('M0 0 L-24 -196 H24Z', down([0, '#ffe9a8', 0], [0.5, '#ffe9a8', 0.75], [1, '#ffe9a8', 0.9]), {
          rotate: i * 30,
        }),
      ),
      { x: 200, y: 200 },
    ),
  ),
  buried,
};
export default frames;
