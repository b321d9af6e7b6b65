import { Figure } from '#skin';
import { NewHome } from '../parts/newHome.tsx';
import { Ske } from '../parts/things.tsx';

export default (
  <NewHome name="Home4" window="Texture3/newWindow">
    <Ske name="skeRoleNew" of="4054_girl" play="idle3" x={-40} y={-300} />
    <Ske name="skeBabyBed" of="4057_bb" x={-230} y={-400} />
    <Figure name="skeCat" skeleton="Figures/animals/dog" x={-60} y={-450} />
    <Figure name="skeHero" skeleton="Figures/people/hero" x={120} y={-420} />
  </NewHome>
);
