/*
 * Puts the family, the dog, a radio and a fire into the shared NewHome room. The plain cradle
 * picture waits inactive at the same place as the cradle figure with the baby. The lights follow
 * the people and tint them, while the button comes later and keeps its colour.
 */
import { Home4 } from '#activities/home/Home4.ts';
import { design } from '#engine';
import { Btn } from '#skin';
import { NewHome } from '../parts/newHome.tsx';
import { places } from '../parts/places.ts';
import { Dog, Fire, NightLight, onFloor, Radio, Ske, Spr, standing, WarmLight } from '../parts/things.tsx';

export default (
  <node name="Home4" {...design}>
    <Home4 />
    <NewHome />
    <Radio name="skeRadio" />
    <Fire of="Texture3" />
    <Spr name="sprBabyBed" frame="Texture3/cradle" {...standing(places.cradle)} active={false} />
    <Ske name="skeBabyBed" of="4057_bb" {...onFloor(places.cradle)} />
    <Ske name="skeRoleNew" of="family/mother" play="idle3" {...onFloor(places.mother)} />
    <Ske name="skeHero" of="family/father" play="play" {...onFloor(places.father, -1)} />
    <Dog {...onFloor([-150, 536])} />
    <WarmLight of="Texture3" />
    <NightLight of="Texture3" />
    <Btn name="btnLegWash" text="开始修脚" kind="sure" x={-190} y={-470} active={false} />
  </node>
);
