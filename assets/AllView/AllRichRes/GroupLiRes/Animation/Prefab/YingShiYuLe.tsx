/*
 * Shows the film camera and ticket booth from Works.skels.ts.
 */
import { Figure } from '#skin';

export default <Figure name="YingShiYuLe" skeleton="AllView/AllRichRes/GroupLiRes/Animation/Works/YingShiYuLe" />;
