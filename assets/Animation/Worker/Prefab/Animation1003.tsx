/*
 * Shows the secretary skeleton Animation1003 under a node of that name.
 */
import { Figure } from '#skin';

export default <Figure name="Animation1003" skeleton="Figures/secretaries/Animation1003" />;
