/*
 * Plays the level with taps, slides and hammer drags, and checks what is shown and scored along
 * the way. Each test enters a fresh level. The waits between moves matter, since several tests act
 * on purpose while an animation or the letter's close-up is still running.
 */
import { expect, test } from 'vitest';
import example from '../../../../assets/LevelPirn1/LevelVosk1_67.example.ts';
import { playMove, playMoves } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import type { LevelVosk1_67 } from './LevelVosk1_67.ts';

const enter = () => playLevel<LevelVosk1_67>('LevelVosk1_67');
/**
 * The default wait lets the blow land before the next move; a wait of 0 makes the next one overlap
 * it.
 */
const strike = (onto: string, wait = 0.8) => playMove({ drag: 'chuizi', onto, wait });

test('each find counts when it has landed, in a slot that is in view', async () => {
  const { level, text } = await enter();
  const strip = level.getScrollViewMgr();
  const scores: string[] = [text('baiFenBiNode')];
  const moves = example.wins['by its tips'];
  for (const [i, slot] of strip._itemArr.entries()) {
    // A find takes two moves, one to open and one to tap, so slot 1 plays moves 2 and 3.
    await playMoves(moves.slice(2 * i, 2 * i + 2));
    scores.push(text('baiFenBiNode'));
    expect([strip.checkIsColliderBorder(slot), slot.child('iconSpr')!.width]).toEqual([false, 84]);
  }
  // The steps are the prices in the order of the slots: the sixth find is worth 100 and lifts 19
  // to 119.
  expect(scores).toEqual([0, 2, 12, 17, 18, 19, 119, 120, 121, 122, 123].map(score => `${score}/123`));
  expect(level.showBigLayer.children).toEqual([]);
});

test('nothing can be opened while the letter flies, and its line waits for the close-up to go', async () => {
  const { level, run, isShown } = await enter();
  // The tap on ditan falls while the close-up is open, so ditan must still be there at the end.
  await playMoves([{ tap: 'xin_1_box' }, { tap: 'ditan' }]);
  await playMoves([{ tap: 'xin_2' }, { tap: 'beizi_1' }]);
  expect([isShown('popupXin'), isShown('bubbleMan'), level.beizi_1.active]).toEqual([true, false, true]);
  await run(0.6);
  expect([isShown('popupXin'), isShown('bubbleMan'), level.ditan.active]).toEqual([false, true, true]);
});

test('a second blow during the first loses neither', async () => {
  const { level, run } = await enter();
  await strike('pingziBox', 0);
  await strike('wall', 0);
  // Both hammer drags are over, yet her hand stays empty while the second blow is running.
  expect(bones.getSlotIndex(level.woman, 'chui')).toBe(-1);
  await run(1);
  expect([level.girl_10.active, level.girl_12.active, level.hammerAnim.active]).toEqual([true, true, false]);
  expect([bones.getSlotIndex(level.woman, 'chui'), level.chuizi.opacity]).toEqual([0, 0]);
});

test('the compartment waits for the wardrobe to be empty, and nothing breaks twice', async () => {
  const { level } = await enter();
  await playMove({ tap: 'cabinet_1' });
  await strike('guiZiAnGe');
  expect(level.girl_5.active).toBe(false);
  await playMove({ tap: 'girl_4', wait: 1 });
  await strike('guiZiAnGe');
  await playMove({ tap: 'girl_5', wait: 1 });
  // The panel is already marked as struck, so girl_5 must not come out again and the count stays
  // at the two finds.
  await strike('guiZiAnGe');
  expect([level.girl_5.active, level.getMSceneMgr().getCurDaAnIdx()]).toEqual([false, 2]);
});

test('a strip that the player has pushed away comes back for the next find', async () => {
  const { level } = await enter();
  const strip = level.getScrollViewMgr();
  const [first] = strip._itemArr;
  await playMove({ slide: 'scrollViewBottom', by: { x: -250, y: 0 } });
  // True means that the slot lies beyond the strip's border.
  expect(strip.checkIsColliderBorder(first)).toBe(true);
  await playMoves([{ tap: 'ditan' }, { tap: 'girl_7', wait: 1 }]);
  expect(strip.checkIsColliderBorder(first)).toBe(false);
});
