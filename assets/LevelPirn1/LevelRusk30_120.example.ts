/*
 * Plays the level through in two orders that do every deed and end on welcome, and in six more
 * that leave something undone and tap submit instead. The moves are named once and put together
 * into runs, so a run shows at a glance what it leaves out.
 */
import { type Move, officeExample } from '../../tests/office.ts';

/**
 * The tip is optional because one number covers all three vessels: it goes to the one that reaches
 * the cart last, beiZi2 in the first run and jiuPing in the backward one.
 */
const toCart = (drag: string, tip?: number): Move => ({ drag, onto: 'boxCanZhuoBottom', tip });
const locker: Move = { tap: 'boxGuiZiMen' };
const flowers: Move = { drag: 'hua', onto: 'boxGuiZiMen' };

const her = { drag: 'yiFuNv', onto: 'boxGirl', tip: 1 };
const scarf = { drag: 'boxYanZhao', onto: 'boxGirlStand', tip: 2 };
const him = { drag: 'yiFuMan', onto: 'boxMan', tip: 3 };
/**
 * Leaves the locker open; the same tap closes it later as shut.
 */
const stow = [locker, { ...flowers, tip: 4 }];
const shut = { ...locker, tip: 10 };
const cart = [toCart('jiuPing'), toCart('beiZi'), toCart('beiZi2', 5)];
const seat = { drag: 'luoSiDao', onto: 'boxHuaiYiZi', tip: 7, wait: 1 };
const photo = [{ tap: 'boxBiLu' }, { tap: 'boxDel', tip: 8 }];
const submit = { tap: 'btnCommit' };
/** It takes the other's place when the bar is full. */
const welcome = { tap: 'btnCommit2' };

/**
 * The backward run also drops the flowers on a closed locker twice, once before it was ever opened
 * and once after two taps have opened and closed it, before stow does it properly.
 */
export default {
  ...officeExample(
    {
      'by its tips': [her, scarf, him, ...stow, ...cart, seat, ...photo, shut, welcome],
      'backwards, with second thoughts': [
        ...[photo[0], { tap: 'boxClose' }, ...photo, toCart('beiZi2'), toCart('beiZi'), toCart('jiuPing', 5)],
        ...[him, seat, flowers, her, locker, locker, flowers, ...stow, shut, scarf, welcome],
      ],
    },
    {
      'with both asleep': [submit],
      'with her scarf on his brow': [her, him, ...stow, shut, ...cart, seat, submit],
      'with him asleep': [her, scarf, ...stow, shut, ...cart, submit],
      'with the locker open': [her, scarf, him, ...stow, ...cart, seat, submit],
      'with a glass on the floor': [her, scarf, him, ...stow, shut, ...cart.slice(0, 2), seat, submit],
      'with the seat broken': [her, scarf, him, ...stow, shut, ...cart, submit],
    },
  ),
  isJudgedAtTimeOut: true,
};
