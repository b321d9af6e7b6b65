import { design } from '#engine';
import { Figure } from '#skin';
import { Fire, Gloom, Outside, Ske, Spr } from '../parts/things.tsx';

/** The hut before its extension. */
export default (
  <node name="Home3" {...design}>
    <Spr name="sprBg" frame="Texture3/shelter" x={0} y={0} />
    <Outside x={-200} y={300} />
    <Ske name="skeWindow" of="Home1/window" play="men-3" x={-200} y={300} />
    <Ske name="skeBabyBed" of="Home1/radio" x={-14} y={279} />
    <Spr name="sprDresser" frame="Texture3/dresser" x={90} y={10} />
    <Spr name="sprGoodBed" frame="Texture/goodBed" x={-150} y={-96} />
    <Gloom />
    <Fire />
    <Ske name="skeRoleOld" of="4054_girl" play="idle2" x={-90} y={-234} />
    <Figure name="skeCat" skeleton="Figures/animals/dog" x={236} y={-250} />
    <Figure name="skeHero" skeleton="Figures/people/hero" x={60} y={-470} />
  </node>
);
