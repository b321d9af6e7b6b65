/*
 * Builds the dragon weapon's set of part pictures by handing its drawings to piecesOf.
 */
import { piecesOf, weapons } from '../../../parts/weapons.ts';

export default piecesOf(weapons.dragon);
