import { design, type Element } from '#engine';
import { Fire, Gloom, Outside, Spr } from './things.tsx';

/** The extended home: what all that happens in it has in common. */
export const NewHome = ({ name, window, children }: { name: string; window: string; children: Element }): Element => (
  <node name={name} {...design}>
    <Spr name="sprNewBg" frame="Texture3/newHome" x={0} y={0} />
    <Outside x={-200} y={305} />
    <Spr name="sprNewWindow" frame={window} x={-200} y={300} />
    <Spr name="sprNewDresser" frame="Texture3/newDresser" x={96} y={62} />
    <Spr name="sprNewBed" frame="Texture3/newBed" x={-150} y={-96} />
    <Gloom />
    <Fire />
    {children}
  </node>
);
