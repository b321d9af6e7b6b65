import { Figure } from '#skin';
import { NewHome } from '../parts/newHome.tsx';
import { places } from '../parts/places.ts';
import { at, onFloor, Ske, SnowIn, Spr, standing } from '../parts/things.tsx';

/** The morning after the baby was taken. */
export default (
  <NewHome name="Home41" window="TextureHome41/openWindow" isCold>
    <SnowIn />
    <Ske name="skeRole" of="4054_girl" play="ku" {...onFloor(places.onBed)} />
    <Spr name="sprBabyBed" frame="TextureHome41/cradle" {...standing(places.cradle)} />
    <Figure name="skeCat" skeleton="Figures/animals/dog" {...onFloor([270, 540], -1)} />
    <Ske name="skeHero" of="hero" play="search" {...onFloor([110, 420], -1)} />
    <Spr name="sprPurse" frame="TextureHome41/purse" {...at([-20, 500])} />
  </NewHome>
);
