import { at } from '#art/brush.ts';
import { cropped } from '#art/figure.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { headquarters, laboratory, observatory } from '#art/places/district.ts';
import { arsenal, factory, fishPond, iceCave, ringToss } from '#art/places/street.ts';

/** As large as a contract has room for. */
const fitted = (drawing: string) => {
  const { width, height, body } = cropped(drawing).picture;
  const scale = Math.min(380 / width, 290 / height);
  return picture(Math.ceil(width * scale), Math.ceil(height * scale), at(0, 0, body, 0, scale));
};

/** By the name of the screen that the place opens. */
export default {
  MarketView: fitted(factory()),
  ThrowCircleView: fitted(ringToss()),
  FixCarView: fitted(arsenal()),
  UnderWaterView: fitted(iceCave()),
  FishView: fitted(fishPond()),
  ComposeNumber: fitted(observatory()),
  GroupLiView: fitted(headquarters()),
  GraduateSchool: fitted(laboratory()),
} satisfies Pictures;
