/*
 * Shows the secretary skeleton Animation1004 under a node of that name.
 */
import { Figure } from '#skin';

export default <Figure name="Animation1004" skeleton="Figures/secretaries/Animation1004" />;
