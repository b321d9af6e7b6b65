/*
 * Shows the secretary skeleton Animation1009 under a node of that name.
 */
import { Figure } from '#skin';

export default <Figure name="Animation1009" skeleton="Figures/secretaries/Animation1009" />;
