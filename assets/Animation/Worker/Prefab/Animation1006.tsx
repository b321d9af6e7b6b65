/*
 * Shows the secretary skeleton Animation1006 under a node of that name.
 */
import { Figure } from '#skin';

export default <Figure name="Animation1006" skeleton="Figures/secretaries/Animation1006" />;
