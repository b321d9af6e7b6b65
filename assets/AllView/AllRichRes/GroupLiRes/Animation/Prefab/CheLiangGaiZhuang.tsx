/*
 * Shows the wind, solar and charging car scene from Works.skels.ts.
 */
import { Figure } from '#skin';

export default (
  <Figure name="CheLiangGaiZhuang" skeleton="AllView/AllRichRes/GroupLiRes/Animation/Works/CheLiangGaiZhuang" />
);
