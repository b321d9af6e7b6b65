/*
 * Offers the plain black page, with nothing added, as a prefab.
 */
import { BlackPage } from './parts/curtain.tsx';

export default <BlackPage />;
