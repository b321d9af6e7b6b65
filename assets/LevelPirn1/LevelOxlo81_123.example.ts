/*
 * Describes runs through a drag level as lists of moves, each naming what is dragged, where it is
 * dropped, the tip expected and the wait. pay builds a drop of money from moneyBox, and fromMouse
 * copies such a move with moneyBox2 as its source.
 */
import { type Move, officeExample } from '../../tests/office.ts';

const pay = (onto: string, tip?: number, wait = 0): Move => ({ drag: 'moneyBox/money', onto, tip, wait });
const fromMouse = (move: Move): Move => ({ ...move, drag: 'moneyBox2/money' });

const dog = pay('dog_11', 1, 1.3);
const mouse = pay('mouse_11', 2, 2.4);
/**
 * The names follow the order of the array, and i + 3 carries on after the dog's 1 and the mouse's
 * 2: the wall gets tip 3 and the skylight 10, which leaves 11 for the uniform.
 */
const [wall, stairs, paint, chit, she, floor, sofa, skylight] = [
  ...['bk', 'staircase', 'red_paint', 'chit'].map(thing => `level369_${thing}_11`),
  'nv_11',
  ...['bk2', 'sofa', 'window'].map(thing => `level369_${thing}_11`),
].map((spot, i) => pay(spot, i + 3));
const toDoor: Move = { drag: 'nan_move', onto: 'nan_box', wait: 0.6 };
const uniform = pay('nan_311', 11);
const boyfriend = [pay('nan_11'), pay('nan22_11')];

/**
 * Both runs of the first group take six stacks from moneyBox and five from moneyBox2, and the
 * mouse is paid before the first fromMouse move.
 */
export default officeExample(
  {
    'by its tips': [
      dog,
      mouse,
      ...[wall, stairs, paint, chit, she].map(fromMouse),
      floor,
      sofa,
      skylight,
      toDoor,
      uniform,
    ],
    'with the last stack for the mouse, and the boyfriend early at the door': [
      ...[chit, she, { ...dog, wait: 0.3 }, toDoor, uniform, sofa, mouse],
      ...[floor, skylight, paint, stairs, wall].map(fromMouse),
    ],
  },
  {
    'without the mouse': [dog, stairs, paint, chit, she, sofa],
    'by one stack for the boyfriend': [
      ...[boyfriend[0], dog, mouse, wall, stairs, paint],
      ...[chit, she, floor, sofa, skylight].map(fromMouse),
    ],
    'when the boyfriend leaves with the last': [stairs, paint, chit, she, ...boyfriend],
  },
);
