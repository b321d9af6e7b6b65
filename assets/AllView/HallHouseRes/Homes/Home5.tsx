import { Figure } from '#skin';
import { NewHome } from '../parts/newHome.tsx';
import { places } from '../parts/places.ts';
import { onFloor, Ske } from '../parts/things.tsx';

/** The house in the camp, after the return. */
export default (
  <NewHome name="Home5" of="Texture5">
    <Ske name="skeRoleNoBaby" of="4054_girl" play="idle3" {...onFloor([30, 380], -1)} />
    <Ske name="skeBabyBed" of="4057_bb" {...onFloor(places.cradle)} />
    <Ske name="skeHero" of="hero" {...onFloor([240, 440], -1)} />
    <Figure name="skeDog" skeleton="Figures/animals/dog" {...onFloor([100, 530], -1)} />
  </NewHome>
);
