/*
 * Shows the laboratory with its bubbling flask from Works.skels.ts.
 */
import { Figure } from '#skin';

export default <Figure name="HuaXueZhiZuo" skeleton="AllView/AllRichRes/GroupLiRes/Animation/Works/HuaXueZhiZuo" />;
