/*
 * A snowman in its fifth look, built wholly by the shared `Snowman`.
 */
import { Snowman } from '../parts/pieces.tsx';

export default <Snowman look={5} />;
