/*
 * Shows the secretary skeleton Animation1010 under a node of that name.
 */
import { Figure } from '#skin';

export default <Figure name="Animation1010" skeleton="Figures/secretaries/Animation1010" />;
