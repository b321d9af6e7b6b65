/*
 * Shows the secretary skeleton Animation1007 under a node of that name.
 */
import { Figure } from '#skin';

export default <Figure name="Animation1007" skeleton="Figures/secretaries/Animation1007" />;
