import { voice } from '#art/voices.ts';

/** What the guests of the foot bath say. */
export default {
  '7349_lao': voice('老板，快来帮帮我！', 'oldMan'),
  '7350_lao': voice('老板的手艺真漂亮！', 'oldMan'),
  '7351_ni': voice('你轻点，疼疼疼！', 'woman'),
};
