import { Particles } from '#engine';
import { NewHome } from '../parts/newHome.tsx';
import { Ske, Spr } from '../parts/things.tsx';

/** The morning after the baby was taken. */
export default (
  <NewHome name="Home41" window="TextureHome41/openWindow">
    <node name="ptSnow" x={-200} y={330} width={190} height={150}>
      <Particles
        frame="AllView/HallHouseRes/Texture/flake"
        rate={26}
        life={[2, 3.4]}
        speed={[90, 190]}
        direction={[-70, -20]}
        gravity={[0, -40]}
        sizes={[5, 13]}
        opacities={[0, 255, 230, 0]}
      />
    </node>
    <Ske name="skeRole" of="4054_girl" play="ku" x={-90} y={-234} />
    <Spr name="sprBabyBed" frame="Texture3/cot" x={-230} y={-350} />
    <Spr name="sprPurse" frame="TextureHome41/purse" x={10} y={-480} />
    <Ske name="skeCat" of="/animals/dog" x={236} y={-250} />
    <Ske name="skeHero" of="/people/hero" x={130} y={-420} />
  </NewHome>
);
