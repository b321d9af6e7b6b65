/*
 * Shows the robot and its chip from Works.skels.ts, under one name.
 */
import { Figure } from '#skin';

export default <Figure name="AIXinPian" skeleton="AllView/AllRichRes/GroupLiRes/Animation/Works/AIXinPian" />;
