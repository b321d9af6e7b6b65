import { design } from '#engine';
import { Gloom, Outside, Ske, Spr } from '../parts/things.tsx';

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
    <Ske name="skeFire" of="Home1/fire" play="fire_loop" x={270} y={14} scale={0.8} />
    <Gloom />
    <Ske name="skeRoleNoBaby" of="4054_girl" play="idle3" x={-30} y={-340} />
    <Ske name="skeBabyBed" of="4057_bb" x={-210} y={-430} />
    <Ske name="skeDog" of="/animals/dog" x={-40} y={-500} />
    <Ske name="skeHero" of="/people/hero" play="happy" x={130} y={-440} />
  </node>
);
