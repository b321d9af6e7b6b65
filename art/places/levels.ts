import { down, rect } from '../kit.ts';
import { cloud, drift, ground, peak, pine, scatter, scene, sky, wide } from './land.ts';

/** Behind every level that has no place of its own: a quiet evening in the snow, pale where the puzzle stands. */
export const levelBackground = scene([
  sky('dusk', wide.height),
  cloud(180, 330, 260, '#ffffff', 0.25),
  cloud(760, 240, 320, '#ffffff', 0.2),
  peak(160, 1350, 620, 480, '#8ea6cf'),
  peak(820, 1350, 700, 560, '#7f99c6'),
  peak(500, 1350, 520, 350, '#9db3d8'),
  scatter(9, (a, b, i) => pine(40 + i * 118 + a * 30, 1330 + b * 26, 120 + b * 90, '#5f86a5')),
  ground('M0 1330 Q260 1270 520 1320 T1000 1300', '#eef4fd', '#b9cbe8'),
  drift(170, 1560, 420),
  drift(840, 1660, 460),
  rect(
    0,
    0,
    wide.width,
    wide.height,
    0,
    down([0, '#dfe9f8', 0], [0.3, '#dfe9f8', 0.35], [0.7, '#dfe9f8', 0.35], [1, '#dfe9f8', 0]),
  ),
]);
