import { Figure } from '#skin';
import { NewHome } from '../parts/newHome.tsx';
import { Ske, SnowIn, Spr } from '../parts/things.tsx';

/** The morning after the baby was taken. */
export default (
  <NewHome name="Home41" window="TextureHome41/openWindow">
    <SnowIn />
    <Ske name="skeRole" of="4054_girl" play="ku" x={-90} y={-234} />
    <Spr name="sprBabyBed" frame="Texture3/cot" x={-230} y={-350} />
    <Spr name="sprPurse" frame="TextureHome41/purse" x={10} y={-480} />
    <Figure name="skeCat" skeleton="Figures/animals/dog" x={236} y={-250} />
    <Figure name="skeHero" skeleton="Figures/people/hero" x={130} y={-420} />
  </NewHome>
);
