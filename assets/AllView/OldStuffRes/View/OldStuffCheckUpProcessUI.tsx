/*
 * Lays out the window in which a piece is cleaned and priced: a large area to tap, a board with
 * the purchase price above the appraised one, and two appraisers at the bottom. `appraiser` takes
 * a facing of 1 or -1 and multiplies every sideways measure by it, so 1 stands at x -256 looking
 * right and -1 is its mirror image. Speech bubbles, price arrows and the button for settling early
 * start inactive.
 */
import { Sprite, Widget } from '#engine';
import { Board, Btn, Figure, Speech } from '#skin';
import { OldStuffCheckUpProcessUI } from '#trade/antiques/OldStuffCheckUpProcessUI.ts';
import { OldStuffRole } from '#trade/antiques/OldStuffRole.ts';
import { Sum } from '../parts/sum.tsx';

/** Both face the middle; their feet are under the window's edge. */
const appraiser = (name: string, figure: string, facing: number) => (
  <node name={name} x={-256 * facing} y={-150}>
    <OldStuffRole />
    <Figure name="ske" skeleton={`AllView/OldStuffRes/Table/${figure}`} scale={[1.5 * facing, 1.5]} />
    <node name="talkBg" x={100 * facing} y={540} active={false}>
      <Speech tail={facing > 0 ? 'left' : 'right'} at={-24} x={216 * facing} width={380} height={116} size={30} />
    </node>
  </node>
);
/**
 * Both arrows take the same place beside the appraised price, so no more than one should be active
 * at a time.
 */
const arrow = (name: string, frame: string) => (
  <node name={name} x={206} y={-18} active={false}>
    <Sprite frame={`AllView/OldStuffRes/Room/${frame}`} />
  </node>
);

/**
 * The example for the check view taps `btnClickWash` by its name, so renaming the node breaks that
 * too.
 */
export default (
  <node name="OldStuffCheckUpProcessUI">
    <OldStuffCheckUpProcessUI />
    <Widget top={0} bottom={0} />
    <node name="btnClickWash" y={130} width={480} height={480} />
    <Board kind="plaque" y={462} width={520} height={156}>
      <Sum title="购买价格:" icon="buyPriceSprMoney" label="labBuyPrice" x={-20} y={34} />
      <Sum title="鉴定价格:" icon="sprOutputItem" label="labPrice" x={-20} y={-18} large />
      {arrow('sprUp', 'up')}
      {arrow('sprDown', 'down')}
    </Board>
    <node name="nodePeopleBottom">
      <Widget bottom={0} />
      {appraiser('People1', 'master', 1)}
      {appraiser('People2', 'professor', -1)}
      <Btn name="btnPreResult" kind="video" y={72} text="提前结算" active={false} />
    </node>
  </node>
);
