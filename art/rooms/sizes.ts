// A room is drawn around the middle of the screen, y down: a prefab takes the same x, and the y turned over.
// Plain numbers only, so that prefabs may import them.

/** Fills every screen from 9:22 to 3:4. The design's 750 × 1334 is its middle; the hall's bars leave y −530 to 540. */
export const stage = { width: 1000, height: 1834 };

/** The back wall stands right of `corner`, from `beam` down to `floor`. All that runs into the room meets at `eye`. */
export const room = { corner: -250, beam: -450, floor: -60, eye: [55, -300] } as const;

/** Heights at scale 1, to which people and furniture are drawn. */
export const sizes = { adult: 400, seat: 78, mattress: 96, table: 150, stove: 230, dresser: 250 };
/** The floor of a stove's mouth, where the fire stands. */
export const hearth = -56;

/** The scale of what stands on the floor at `y`: 0.72 at the back wall, 1.15 where people act, at 430. */
export const depth = (y: number) => 0.72 + (y - room.floor) * 0.00088;

/** How far up in a `standing` picture its foot lies: the y of its node's anchor. */
export const foot = 0.15;

/** How well a thing is kept. */
export type State = 'broken' | 'poor' | 'good';
