import { design } from '#engine';
import { Figure } from '#skin';
import { Fire, Gloom, Outside, Ske, Spr } from '../parts/things.tsx';

/** The house in the camp, after the return. */
export default (
  <node name="Home5" {...design}>
    <Spr name="sprNewBg" frame="Texture5/villa" x={0} y={0} />
    {[-254, 56].map((x, i) => (
      <>
        <Outside of="Texture5" x={x} y={317} />
        <Spr name={`sprNewWindow${i + 1}`} frame="Texture5/window" x={x} y={317} />
      </>
    ))}
    <Gloom />
    <Fire />
    <Ske name="skeRoleNoBaby" of="4054_girl" play="idle3" x={-30} y={-340} />
    <Ske name="skeBabyBed" of="4057_bb" x={-210} y={-430} />
    <Figure name="skeDog" skeleton="Figures/animals/dog" x={-40} y={-500} />
    <Figure name="skeHero" skeleton="Figures/people/hero" animation="happy" x={130} y={-440} />
  </node>
);
