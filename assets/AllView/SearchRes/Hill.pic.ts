/*
 * Draws the ground picture of a snowy hillside, from the sky down to the nearest snow. Three lists
 * hold the distance, the slopes and the foreground, and whatever is painted later lies nearer and
 * covers what came before. Things grow in size and colours get stronger towards the front, which
 * gives the depth.
 */
import { at, cap, each, form, line, luck, oval, part, rod, snow, sparkle, spot } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { backdrop } from '#art/places/backdrop.ts';
import { house } from '#art/places/buildings.ts';
import { birds, cloud, sky, sun } from '#art/places/sky.ts';
import { field, peak, rock, tracks } from '#art/places/terrain.ts';
import { forest, pine, pines, shrub } from '#art/places/trees.ts';

const far = [
  sky('day', 520) + spot(400, 250, 240, 200, '#ffffff', 0.5) + sun(400, 230, 40),
  cloud(600, 230, 1.3) + cloud(130, 60, 1.6) + cloud(560, -60, 1.4) + birds(290, 290),
  peak(90, 520, 270, 230, '#a4b4f0') + peak(800, 520, 220, 200, '#a4b4f0') + peak(520, 520, 300, 260, '#8c98e4'),
  forest(510, 60, '#8ca0e0') + forest(526, 50, '#6484cc'),
];
/**
 * Trees follow the field they stand on and come before the next one, which covers what reaches
 * below its edge. Their size grows with y, from 0.5 at 548 to 2.6 at 800; a new tree should keep
 * to that.
 */
const slopes = [
  field([500, 524, 530, 510, 480], '#fffaf4', '#c4d4fa'),
  house(300, 556, 0.5, '#c8703c'),
  pines(
    [-60, 590, 1.2],
    [40, 570, 0.9],
    [130, 560, 0.7],
    [200, 550, 0.55],
    [400, 548, 0.5],
    [640, 540, 0.7],
    [720, 556, 1],
    [820, 570, 1.2],
  ),
  field([620, 600, 640, 660, 610], '#fff6ec', '#b8ccf8'),
  pines([-40, 760, 2.5], [70, 690, 1.6], [770, 740, 2.2], [850, 800, 2.6]),
  rock(330, 660, 0.9) + shrub(372, 668, 0.8),
  field([790, 770, 800, 830, 800], '#fff4e4', '#c4dcfc'),
  spot(540, 1040, 290, 130, '#fffaf0'),
  pine(-60, 1040, 2.4),
  at(700, 1090, tracks([0, 0], [-40, -30]), 0, 1.8) + at(390, 900, tracks([0, 0], [70, -30]), 0, 1.5),
  each(14, i => sparkle(330 + luck(i) * 480, 840 + luck(i + 0.4) * 280, 4 + luck(i + 0.7) * 5, '#ffffff')),
];

/**
 * The greens come first, so the root covers their lower ends.
 */
const carrot =
  rod('M22 -4l20 -14M22 -2l26 -2', '#4cba72', 5) + part('M-30 6Q10 -20 24 -10Q32 2 20 8Q0 14 -30 6Z', '#f7822c');
/**
 * Drawn small and enlarged four times below: from 10, it then runs from -590 to 634, so just its
 * right part with the rings is in the picture.
 */
const log = [
  form('M-150 -84L130 -70V10L-150 4Z', '#96583c', line('M-130 -46l90 4M-10 -26l100 2M-110 -16h60', '#5f3430', 3)),
  part(oval(130, -30, 26, 41), '#eec088', line(oval(130, -30, 16, 27) + oval(130, -30, 6, 12), '#b8763f', 2.4)),
  cap(-156, -84, 270, 30),
];
/**
 * The last snow and the large pine close off the lower edge and must stay at the end.
 */
const near = [
  at(450, 1088, carrot, -8, 1.2),
  field([1130, 1150, 1190, 1170, 1120], '#ffffff', '#a4b8f4'),
  at(10, 1240, log, 4) +
    shrub(720, 1190, 1.7) +
    shrub(776, 1204, 2) +
    at(560, 1440, tracks([0, 0], [-110, -110]), 0, 2) +
    rock(90, 1480, 2.4),
  snow('M-130 1540Q200 1470 420 1540T880 1510V1590H-130Z') + pine(850, 1560, 3.2, '#18606c', '#dce6fe'),
];

export default { ground: backdrop([...far, ...slopes, ...near]) } satisfies Pictures;
