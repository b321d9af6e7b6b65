/*
 * Shows the crane, crates and lorry from Works.skels.ts.
 */
import { Figure } from '#skin';

export default <Figure name="WuLiuYunShu" skeleton="AllView/AllRichRes/GroupLiRes/Animation/Works/WuLiuYunShu" />;
