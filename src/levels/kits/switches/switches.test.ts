/*
 * Tries the numbering mixin on a bare class, with the switch off and then on, and then copies
 * numbers between pieces.
 */
import { expect, onTestFinished, test } from 'vitest';
import { Label, Node } from '#engine';
import { WriteLevel_LevelConfig } from './WriteLevel_LevelConfig.ts';
import { WriteLevel_Othello } from './WriteLevel_Othello.ts';

test('pieces that count are numbered, once the switch is on, and a number can be copied', () => {
  const level = new (WriteLevel_Othello(Object))();
  const iconArr = [true, false, true, true, true].map(active => Object.assign(new Node(), { active }));
  const numbers = () =>
    iconArr.map(piece =>
      piece
        .getComponentsInChildren(Label)
        .map(({ text }) => text)
        .join(),
    );
  level.initSerialNumber({ iconArr });
  expect(numbers().join('')).toBe('');

  const { PiecesNum } = WriteLevel_LevelConfig.SeriesLevel.ConnectionOneTime_KOL;
  PiecesNum._show = true;
  // The switch is state shared by the whole module, so it is put back even when an expectation
  // fails.
  onTestFinished(() => void (PiecesNum._show = false));
  // Piece 1 is inactive and so is the node that piece 3 depends on, which leaves pieces 0, 2 and
  // 4.
  level.initSerialNumber({ iconArr, checkArr: [iconArr[0], null, null, iconArr[1]] });
  expect(numbers()).toEqual(['1', '', '2', '', '3']);

  // Piece 1 has no label, so piece 0 keeps its 1; piece 3 gets a new label, and piece 2 has its
  // text replaced.
  for (const [target, source] of [
    [0, 1],
    [3, 4],
    [2, 0],
  ])
    level.setSerialLabelText(iconArr[target], iconArr[source]);
  expect([numbers(), iconArr[3].child('Label')!.y]).toEqual([['1', '', '1', '3', '3'], -7]);
});
