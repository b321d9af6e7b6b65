/*
 * Lays out a pen of four columns on a dark board and gives it a boar as its animal. Pen and board
 * share y 40, so they have to move together.
 */
import { Board } from '#skin';
import { Critter, Pen } from './parts/critters.tsx';
import { LevelAnimals } from './parts/LevelAnimals.ts';
import { Stage } from './parts/stage.tsx';

export default (
  <Stage title="放好六头野猪，别让它们挨着" on={<LevelAnimals />}>
    <Board kind="dark" y={40} width={610} height={610} />
    <Pen columns={4} y={40} animal={<Critter kind="boar" animation="idle" scale={1.15} />} />
  </Stage>
);
