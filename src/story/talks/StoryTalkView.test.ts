/*
 * Plays each talk of the table in a running hall and checks every line twice: while it is being
 * typed and after a tap has completed it. When a talk is over, one more tap on the hall's exit
 * button must open nothing.
 */
import { expect, test } from 'vitest';
import { touch } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { tbl, ViewInfo } from '#framework';
import { playHall } from '../../../tests/play.ts';

test('each line of each talk is said by its speaker alone, on their side and with its face', async () => {
  const game = await playHall({ task: 13 });
  // Gives [side, figure, animation] for an end whose skeleton is set, so a portrait left over from
  // the line before would add a second entry and fail the comparison.
  const onStage = () =>
    [0, 1].flatMap(end => {
      const { skeleton, animation, animations } = game.find(`skePortrait${end}`)!.getComponent(SlotSkeleton)!;
      return skeleton && animations.includes(animation)
        ? [[end + 1, skeleton.assetPath.split('/').at(-1), animation]]
        : [];
    });
  for (const { id } of tbl.StoryTalkSceneTable.findAll(() => true)) {
    game.qel.PopupLemb.show(ViewInfo.StoryTalkView, id);
    for (const { headPos, icon, mood } of game.qel.StoryTalkMgr.getTalkVOListByStoryId(id)) {
      await game.run(0.2);
      expect(onStage()).toEqual([[headPos, icon, `${mood} says`]]);
      await game.tap('StoryTalkRes/btnFast');
      await game.run(0.2);
      expect(onStage()).toEqual([[headPos, icon, mood]]);
      await game.tap('StoryTalkRes/btnFast');
    }
    // one tap more
    touch.tap(game.find('btnGoout')!);
    await game.run(0.5);
    expect(game.isShown('HallOutsideView')).toBe(false);
  }
});
