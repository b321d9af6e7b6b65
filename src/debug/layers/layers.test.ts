/*
 * Tests the layers and tools for laying out levels within a running hall. Prefabs are loaded by
 * `show` and worked like a player would, and `lend` supplies the chapter services that this game
 * lacks. The later cases build nodes from descriptions and put pictures on sprites without any
 * prefab.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { assets, EditBox, Graphics, Label, Layout, Mask, make, Node, Sprite, Widget } from '#engine';
import { BoxCollider } from '#engine/physics';
import { canvasOf, qel, TipsUtils } from '#framework';
import { screwCommonImage } from '#levels/screws/pictures.ts';
import { expectErrors } from '../../../tests/log.ts';
import { playHall, until } from '../../../tests/play.ts';
import { find, run, tap, text } from '../../../tests/player.ts';
import { EditorView } from './EditorView.ts';
import { Level_Comp_DebugShowImg } from './Level_Comp_DebugShowImg.ts';
import { type Description, testJosnInfo } from './testJosnInfo.ts';

/**
 * The high zIndex puts the prefab above the rest of the canvas, and the half second gives it time
 * to load and start.
 */
const show = async (path: string) => {
  assets.load(`FrameWorkMain/${path}`, 'prefab', (_, prefab) => {
    canvasOf()!.addChild(make(prefab!.data)).zIndex = 1e6;
  });
  await run(0.5);
};
const typeAndTap = async (button: string, typed: string) => {
  find('EditBox')!.getComponent(EditBox)!.type(typed);
  tap(button);
  await run(0.2);
};
/** Gives a member of the registry more, for this test. */
const lend = (name: keyof typeof qel, more: object) => {
  // The additions go on an object that inherits from the real member, so the member itself is not
  // changed. When the test ends, the registry gets the real one back.
  const own = qel[name];
  Object.assign(qel, { [name]: Object.assign(Object.create(own), more) });
  onTestFinished(() => void Object.assign(qel, { [name]: own }));
};

test('without chapters the layers keep their captions, and the guide is gone at once', async () => {
  expectErrors('ChapterScene ------------ 91');
  await playHall({ task: 13 });
  for (const name of ['_Begin_Test_Layer', '_Chapter_Test_Layer']) await show(`~unused/Prefab/${name}`);
  expect([text('_Begin_Test_Layer/Label_1'), text('_Chapter_Test_Layer/Label_1')]).toEqual([
    '当前开启的大关：',
    '当前大关：',
  ]);
  await show('Prefab/~DesignResolution');
  expect(find('~DesignResolution')).toBeNull();
});

test('with chapters a level in range is entered, and stays chosen', async () => {
  await playHall({ task: 13 });
  const [load, toast] = [vi.fn(), vi.spyOn(TipsUtils, 'showTips')];
  lend('SceneLemb', { loadSceneToLevelByIdx: load });
  lend('LevelOrderManager', {
    getCurrentGameLevelCount: () => 30,
    getCurrentLevelOrderTitle: () => '雪夜',
    getCurrentGameLastLevel: () => 4,
  });
  await show('~unused/Prefab/_Chapter_Test_Layer');
  // The first empty box enters level 1. 31 is beyond the 30 levels and loads nothing, 30 is
  // entered, and the last empty box enters 30 again.
  for (const typed of ['', '31', '30', '']) await typeAndTap('Button', typed);
  expect([text('Label_3'), load.mock.calls.flat()]).toEqual(['大关名字：雪夜', [1, 30, 30]]);
  expect(toast).toHaveBeenCalledWith('请输入[1, 30]之间的数字');
});

test('descriptions build nodes, and update those of their names', async () => {
  await playHall({ task: 13 });
  // The second description has the same names as the first, so it must update the card and its
  // word instead of adding others.
  const descriptions: Description[] = [
    {
      Node: {
        name: 'card',
        with: 80,
        children: [{ Node: { name: 'word', pos: { x: 9, y: 0 } }, Label: { string: '旧' } }],
      },
      Sprite: { color: 0xff0000, isTrim: true },
      Mask: {},
      Graphics: {},
      Layout: { spacingX: 5 },
      BoxCollider2D: { tag: 3, density: 9 },
      Widget: { top: 999999, bottom: 20 },
    },
    {
      Node: { name: 'card', children: [{ Node: { name: 'word' }, Label: { string: '新' } }] },
      Layout: { spacingX: 5 },
    },
  ];
  const root = new Node('built');
  // The leading null is a slot without an asset, which has to be skipped.
  root.addComponent(testJosnInfo, { jsonInfoArr: [null, ...descriptions.map(data => ({ assetPath: '', data }))] });
  canvasOf()!.addChild(root);
  await run(0.2);
  expect(root.children).toMatchObject([{ name: 'card', width: 80, color: 0xff0000, children: [{ x: 9 }] }]);
  const [card] = root.children;
  // The word shows the second text. The card has no Mask because it has a Sprite entry, and no
  // Graphics because it has a Mask entry.
  expect([card.getComponentInChildren(Label)!.text, card.getComponent(Mask), card.getComponent(Graphics)]).toEqual([
    '新',
    null,
    null,
  ]);
  // 999999 marks a side as not aligned, so top becomes null while bottom keeps its 20.
  expect(card.getComponent(Widget)).toMatchObject({ top: null, bottom: 20 });
  // Without a RigidBody2D entry the collider is plain, and the density of 9 is left out; the tag
  // is still taken.
  expect(card.getComponent(BoxCollider)).toMatchObject({ plain: true, tag: 3, density: 1 });
  // The layout was added switched off, so neither description sets its spacing.
  expect(card.getComponent(Layout)!.spacingX).toBe(0);
});

test('the previews put pictures on the sprites of their names', async () => {
  expectErrors('不是一个图片节点');
  await playHall({ task: 13 });
  const [name, url] = Object.entries(screwCommonImage)[0];
  class Board extends EditorView {
    /**
     * The preview looks for this static table on the classes of the components beside it.
     */
    static resUtils = screwCommonImage;
  }
  const root = canvasOf()!.addChild(new Node('board'));
  const [named, other] = [name, 'other'].map(own => root.addChild(new Node(own)).addComponent(Sprite));
  const editor = root.addComponent(Board);
  const preview = root.addComponent(Level_Comp_DebugShowImg);
  preview.initData();
  preview.showImg();
  // The picture arrives later, so the test waits for it before it checks that the other sprite
  // stayed empty.
  await until(() => named.frame);
  expect(other.frame).toBeNull();
  // The root has no Sprite, so its call logs the expected error; it must still resolve, or the
  // wait would never end.
  await Promise.all([editor.getImg(url, other.node), editor.getImg(url, root)]);
  expect([other.frame, editor.findNodes('other')]).toEqual([named.frame, [other.node]]);
});
