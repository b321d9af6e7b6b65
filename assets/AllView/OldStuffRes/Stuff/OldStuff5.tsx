/*
 * Exports what `antique` builds for the number 5.
 */
import { antique } from '../parts/antique.tsx';

export default antique(5);
