/*
 * Builds a toast with a padded label on a dark ground.
 */
import { type Element, Label, Layout, Sprite } from '#engine';
import { PopIn } from '#framework';

export const Toast = ({ text = '' }: { text?: string }): Element => (
  <node name="Toast" width={300} height={76}>
    <PopIn />
    <Sprite frame="skin/pieces/dark" />
    <Layout kind="grid" columns={1} paddingLeft={44} paddingRight={44} paddingTop={18} paddingBottom={18} />
    <node name="labToast">
      <Label text={text} size={30} lineHeight={42} />
    </node>
  </node>
);
/**
 * The prefab is the toast with empty text; other code can pass its own.
 */
export default <Toast />;
