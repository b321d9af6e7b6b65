// An office scene is drawn around the middle of the screen, y down. One table says where its pictures lie: the recipe
// cuts them out there, and the scene puts them back. Plain numbers only, so that both may import it.

export type Place = readonly [left: number, top: number, width: number, height: number];

/** Where somebody's feet are. A negative scale faces left. */
export type Stand = { x: number; y: number; scale: number };

/** Fills every screen. Header and tray leave y −490 to 520 of the shortest, the narrowest shows x −375 to 375. */
export const everywhere: Place = [-500, -917, 1000, 1834];

/** How wide the window of a level is at most whose picture is panned. */
export const widestWindow = 852;

/** As the settings of a node. */
export const nodeAt = ([left, top, width, height]: Place) => ({
  x: left + width / 2,
  y: -top - height / 2,
  width,
  height,
});
