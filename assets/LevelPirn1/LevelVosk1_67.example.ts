/*
 * Finds all ten hidden girls, in the order of the tips and in another order. Each is uncovered by
 * a tap, a slide or the hammer, then taken.
 */
import { type Move, officeExample } from '../../tests/office.ts';

const take = (tap: string): Move => ({ tap, wait: 1 });
const open = (cover: string, found: string): Move[] => [{ tap: cover }, take(found)];
const strike = (onto: string, found: string): Move[] => [{ drag: 'chuizi', onto, wait: 0.8 }, take(found)];

/**
 * Must come before `compartment`: the panel to be struck is inside the opened wardrobe, which
 * starts inactive.
 */
const wardrobe = open('cabinet_1', 'girl_4');
const compartment = strike('guiZiAnGe', 'girl_5');
const others = [
  open('ditan', 'girl_7'),
  open('xin_1_box', 'xin_2'),
  strike('pingziBox', 'girl_10'),
  [{ slide: 'sikaiBox', by: { x: 120, y: 0 } }, take('girl_9')],
  open('table_2', 'girl_14'),
  strike('wall', 'girl_12'),
  open('lockerBox', 'girl_8'),
];
const quilt = open('beizi_1', 'girl_2');

/**
 * `flat` joins the short lists of moves into one.
 */
export default officeExample({
  'by its tips': [quilt, wardrobe, ...others, compartment].flat(),
  backwards: [...others.toReversed(), wardrobe, compartment, quilt].flat(),
});
