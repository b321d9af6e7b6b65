/*
 * Holds two spoken lines in a woman's voice, under numbered keys.
 */
import { voice } from '#art/voices.ts';

export default {
  '1_start': voice('天这么冷，包裹怎么还没送到呀，我都等了一上午了。', 'woman'),
  '2_thanks': voice('谢谢你！', 'woman'),
};
