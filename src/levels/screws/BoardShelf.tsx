/*
 * Builds the boards of the screw levels out of layout data. A request loads the layout first and
 * then the common empty prefab, whose data is copied with planks put into its block layer and a
 * script class made for this board. Tutorial boards differ only in the class they extend and the
 * pictures they add.
 */
import { type AssetTypes, assets, type Element, Sprite, type Tree } from '#engine';
import { Body, CircleCollider, PolygonCollider } from '#engine/physics';
import { Log, tryLater } from '#framework';
import { LevelOxlo_SubLevelInfoMgr } from '../base/boards/LevelOxlo_SubLevelInfoMgr.ts';
import { screwLevels } from '../entry/MiniGameConfig.ts';
import { type Layout, loadLayout, type PlankRow, picturesOfBoard, plankOf, tipPicture } from './boards/index.ts';
import { LevelOxlo42_Parent_veRuvArGame002 } from './LevelOxlo42_Parent_veRuvArGame002.ts';
import { layerWindow } from './measures.ts';
import { guidePictures } from './pictures.ts';
import { LevelOxlo423_1_A, LevelOxlo423_1_B } from './tutorial/boards.ts';

type Script = [Base: typeof LevelOxlo42_Parent_veRuvArGame002, pictures: Record<string, string>];
const plain: Script = [LevelOxlo42_Parent_veRuvArGame002, tipPicture];
const tutorials: Record<string, Script | undefined> = {
  LevelOxlo423_1_A: [LevelOxlo423_1_A, guidePictures],
  LevelOxlo423_1_B: [LevelOxlo423_1_B, { ...guidePictures, ...tipPicture }],
};

/**
 * Makes a new class on each call, because `resUtils` is static and boards would otherwise share
 * one set of pictures. Where names clash, the script's pictures win over the layout's.
 */
const scriptOf = (name: string, layout: Layout) => {
  const [Base, pictures] = tutorials[name] ?? plain;
  const script = class extends Base {
    static resUtils = { ...picturesOfBoard(layout), ...pictures };
  };
  // A class's `name` can't be assigned to, but it can be redefined.
  return Object.defineProperty(script, 'name', { value: name });
};

/**
 * It falls briskly, so that the win needn't wait for it, and its swinging dies down. It is no bullet: those knock
 * hanging planks off their screws for a frame, and none falls by its own thickness in a step.
 */
const Plank = ({ row }: { row: PlankRow }): Element => {
  // `place` keeps the plank's angle, and the holes are turned back by it: on a plank at 30 degrees
  // they stand at -30 and so look upright.
  const { outline, holes, keys, picture, ...place } = plankOf(row);
  const { scaleX, scaleY, ...size } = picture;
  return (
    <node name="block" {...place}>
      <Body type="static" gravityScale={3} linearDamping={1.2} />
      <PolygonCollider points={outline} />
      {keys.map(key => (
        <node name={key} {...size} scale={[scaleX, scaleY]}>
          <Sprite />
        </node>
      ))}
      <node name="holeLayer">
        {holes.map(hole => (
          <node name="blockHole" {...hole} angle={-place.angle}>
            <Sprite />
            <CircleCollider plain />
          </node>
        ))}
      </node>
      <node name="nailLayer" />
    </node>
  );
};

/**
 * Layers run from bottom to top, and only the topmost start active: of five, with a
 * `topLayerCount` of 2, those are 3 and 4. A layer's index is its name, which the board later uses
 * as group id and colour index.
 */
const furnish = (empty: Tree, name: string, layout: Layout): Tree => {
  const layers = layout.layers.map((rows, i, all) => (
    <node name={`${i}`} active={i >= all.length - layerWindow.topLayerCount}>
      {rows.map(row => (
        <Plank row={row} />
      ))}
    </node>
  )) as Tree[];
  // Copies instead of changing `empty`, which other boards are built from too.
  return {
    ...empty,
    name,
    components: [{ component: scriptOf(name, layout), settings: {} }],
    children: empty.children.map(child => (child.name === 'BlockLayer' ? { ...child, children: layers } : child)),
  };
};

/** The screw boards share one prefab; each gets its planks, its pictures and its name from its layout. */
export class BoardShelf extends LevelOxlo_SubLevelInfoMgr {
  protected hasBoard(name: string): boolean {
    return name in tutorials || screwLevels.some(level => name === `${level}_A`);
  }
  protected loadBoard(name: string, done: (prefab: AssetTypes['prefab']) => void, tries = 0): void {
    assets.answer(loadLayout(name), (error, layout) => {
      // The level may have ended while the layout was loading.
      if (!this.level.isValid) return;
      if (layout)
        return super.loadBoard('LevelOxlo423', empty => done({ ...empty, data: furnish(empty.data, name, layout) }));
      Log.error('BoardShelf', name, error);
      // A failed load is tried again with the raised count, and `done` waits until one succeeds.
      tryLater(tries, next => this.loadBoard(name, done, next));
    });
  }
}
