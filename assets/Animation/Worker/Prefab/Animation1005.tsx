/*
 * Shows the secretary skeleton Animation1005 under a node of that name.
 */
import { Figure } from '#skin';

export default <Figure name="Animation1005" skeleton="Figures/secretaries/Animation1005" />;
