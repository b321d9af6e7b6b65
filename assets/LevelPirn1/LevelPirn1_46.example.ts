/*
 * Taps every hot spot once, in the table's order and in reverse.
 */
import { spots } from '#levels/find/LevelPirn1_46/places.ts';
import { type Move, officeExample } from '../../tests/office.ts';

const finds = Object.keys(spots).map((tap): Move => ({ tap }));

export default officeExample({ 'from the plane to the lock': finds.toReversed(), 'from the lock to the plane': finds });
