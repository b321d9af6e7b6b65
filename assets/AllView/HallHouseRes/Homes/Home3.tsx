import { design } from '#engine';
import { Figure } from '#skin';
import { places } from '../parts/places.ts';
import { at, Fire, NightLight, Outside, onFloor, Ske, Spr, standing, WarmLight } from '../parts/things.tsx';

/** The hut before its extension. */
export default (
  <node name="Home3" {...design}>
    <Spr name="sprBg" frame="Texture/hut" />
    <Outside of="Texture" />
    <Ske name="skeWindow" of="Home1/window" play="men-3" {...at(places.window)} />
    <Ske name="skeBabyBed" of="Home1/radio" {...at(places.shelf, -24)} />
    <Fire of="Texture" />
    <Spr name="sprGoodBed" frame="Texture/goodBed" {...standing(places.bed)} />
    <Ske name="skeRoleOld" of="4054_girl" play="idle2" {...onFloor(places.onBed)} />
    <Figure name="skeCat" skeleton="Figures/animals/dog" {...onFloor(places.dog)} />
    <Ske name="skeHero" of="hero" {...onFloor([94, 492], -1)} />
    <WarmLight of="Texture" />
    <NightLight of="Texture" />
  </node>
);
