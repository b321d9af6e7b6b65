import type { Element } from '#engine';
import { places } from './places.ts';
import { at, Outside, Spr, standing } from './things.tsx';

/** The shelter after its extension, without light and people. */
export const NewHome = ({ window = 'Texture3/window' }: { window?: string }): Element => (
  <>
    <Spr name="sprNewBg" frame="Texture3/home" />
    <Outside of="Texture3" />
    <Spr name="sprNewWindow" frame={window} {...at(places.window)} />
    <Spr name="sprNewDresser" frame="Texture3/dresser" {...standing(places.dresser)} />
    <Spr name="sprNewBed" frame="Texture3/bed" {...standing(places.bed)} />
  </>
);
