import { line, oval } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

/** Around a difference that was found. */
export default { ring: picture(140, 140, line(oval(70, 70, 64), '#ee4b3c', 9)) } satisfies Pictures;
