import { type Point, Sprite, touch } from '#engine';
import { qel } from '#framework';
import { find, isShown, run, tap } from '../../../tests/player.ts';

const at = (name: string): Point => find(`ThrowCircleView/${name}`)!.worldPosition;
const gauge = (): number => Math.round(find('ThrowCircleView/sprPower')!.getComponent(Sprite)!.fillRange * 100);
/** How far a ring goes, as a player has learnt it. */
const reach = (power: number): number => (500 + ((power - 10) * 1420) / 90) ** 2 / 3000 + 15;

/** Holds a finger on a point, and lets go when the gauge shows that power. */
export const throwRings = async (aim: Point, power: number, frame = 1 / 30): Promise<void> => {
  const finger = touch.press(at('nodeCircleBeginPos')).moveTo(aim);
  await run(0.6, frame);
  for (let frames = 0; gauge() !== power; frames++) {
    if (frames > 200) throw new Error(`The gauge never shows ${power}`);
    await run(frame, frame);
  }
  finger.release();
};

/** Throws at the snowman of a place, 1 to 9. */
export const throwAt = (place: number, frame?: number): Promise<void> => {
  const [from, aim] = [at('nodeCircleBeginPos'), at(`place${place}`)];
  const miss = (power: number) => Math.abs(reach(power) - Math.hypot(aim.x - from.x, aim.y - from.y));
  const [best] = Array.from({ length: 19 }, (_, i) => 10 + 5 * i).sort((a, b) => miss(a) - miss(b));
  return throwRings(aim, best, frame);
};

/** From the start panel until the rings lie ready. Five that are paid for already lie there by themselves. */
export const takeRings = async (count: 1 | 5): Promise<void> => {
  if (!qel.ThrowCircleMgr.hasFiveToThrow()) tap(`ThrowCircleView/${count === 1 ? 'btnPlay' : 'btnAdPlay'}`);
  await run(count === 1 ? 0.3 : 2);
};

/** From the street and back to it: throws five rings at a time until the bag holds each of these items. */
export const winAtRingToss = async (...itemIds: number[]): Promise<void> => {
  tap('btnCircle');
  await run(1);
  for (let plays = 0; !itemIds.every(id => qel.ItemGameMgr.isItemEngouht(id, 1)); plays++) {
    if (plays >= itemIds.length) throw new Error(`Five rings didn't bring ${itemIds}`);
    await takeRings(5);
    await throwAt(5);
    await run(3);
    tap('AcceptPropWithDoubleView/btnSure');
    await run(0.5);
  }
  if (isShown('ThrowCircleView')) tap('ThrowCircleView/btnBack');
  await run(0.5);
};
