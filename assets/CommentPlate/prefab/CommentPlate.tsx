/*
 * Asks whether the player likes the game, with two equally wide answers; their positions are not
 * set here.
 */
import { CommentPlate } from '#hall/social/CommentPlate.ts';
import { Btn, Dialog } from '#skin';

export default (
  <Dialog name="CommentPlate" title="评价" text="喜欢雪岭镇的生活吗？" icon="Texture/Things/heart" height={520}>
    <CommentPlate />
    <Btn name="btnNo" kind="quiet" width={230} text="一般" />
    <Btn name="btnYes" kind="sure" width={230} text="喜欢" />
  </Dialog>
);
