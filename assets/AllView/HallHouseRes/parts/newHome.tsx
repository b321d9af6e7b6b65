import { design, type Element } from '#engine';
import { places } from './places.ts';
import { at, ColdLight, Fire, NightLight, Outside, Spr, WarmLight } from './things.tsx';

/** A home after the extension, from the recipe `of`, around those who are in it. */
export const NewHome = ({
  name,
  of = 'Texture3',
  window = `${of}/window`,
  isCold,
  children,
}: {
  name: string;
  of?: string;
  window?: string;
  isCold?: boolean;
  children: Element;
}): Element => (
  <node name={name} {...design}>
    <Spr name="sprNewBg" frame={`${of}/home`} />
    <Outside of={of} />
    <Spr name="sprNewWindow" frame={window} {...at(places.window)} />
    {isCold || <Fire of={of} />}
    {children}
    {isCold ? <ColdLight of={of} /> : <WarmLight of={of} />}
    <NightLight of={of} />
  </node>
);
