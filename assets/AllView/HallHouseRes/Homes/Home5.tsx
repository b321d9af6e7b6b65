/*
 * Shows the parents resting at the sofa, the baby awake and the dog nearby. They share one node
 * with the room, and the two lights come after it, so everything in it is tinted.
 */
import { Home5 } from '#activities/home/Home5.ts';
import { design } from '#engine';
import { places } from '../parts/places.ts';
import { at, Dog, Fire, NightLight, Outside, onFloor, Ske, Spr, WarmLight } from '../parts/things.tsx';

/**
 * Both parents are placed from this point, at x + 100 and x - 124, so they move with the sofa.
 */
const [x, y] = places.sofa;

/** The house in the camp, after the return. */
export default (
  <node name="Home5" {...design}>
    <Home5 />
    <node name="nodeNewHome">
      <Spr name="sprNewBg" frame="Texture5/home" />
      <Outside of="Texture5" />
      <Spr name="sprNewWindow" frame="Texture5/window" {...at(places.window)} />
      <Fire of="Texture5" kettle={false} />
      <Ske name="skeHero" of="family/father" play="rest" {...onFloor([x + 100, y + 6])} />
      <Ske name="skeRoleNoBaby" of="family/mother" play="rest" {...onFloor([x - 124, y + 6])} />
      <Ske name="skeBabyBed" of="4057_bb" play="awake" {...onFloor([220, 440], -1)} />
      <Dog name="skeDog" {...onFloor([-250, 520])} />
    </node>
    <WarmLight of="Texture5" />
    <NightLight of="Texture5" />
  </node>
);
