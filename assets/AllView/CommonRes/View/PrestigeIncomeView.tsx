/*
 * Compares the current prestige and income with the next step's, one card above the other with an
 * arrow between them. Both cards come from `Rank`, and their number labels are left blank here and
 * told apart by name.
 */
import { type Element, Sprite } from '#engine';
import { PrestigeIncomeView } from '#hall/screens/PrestigeIncomeView.ts';
import { Board, Btn, CloseBtn, colors, Icon, money, Panel, Text } from '#skin';

/**
 * Each pair holds a fixed caption and the name of the label that shows the number.
 */
type Side = { y: number; kind?: 'cardOn'; points: [caption: string, label: string]; income: [string, string] };

/**
 * Index 0 is the prestige row at y 43, and index 1 the income row at y -37 with the money icon.
 * Swapping the two in the array would swap the icons' meaning.
 */
const Rank = ({ y, kind, points, income }: Side): Element => (
  <Board kind={kind} y={y} width={560} height={170}>
    {[points, income].map(([caption, label], i) => (
      <node y={i ? -37 : 43}>
        <Icon frame={i ? money : 'Texture/Things/prestige'} x={-224} side={60} />
        <Text align="left" x={-176} color={colors.inkSoft} text={caption} />
        <Text name={label} look="number" size={36} align="right" x={246} width={260} height={48} />
      </node>
    ))}
  </Board>
);

export default (
  <Panel name="PrestigeIncomeView" title="提高声望" closes={false} height={800}>
    <PrestigeIncomeView />
    <Rank y={200} points={['当前声望:', 'labCurrPrestige']} income={['当前收益:', 'labCurrIncome']} />
    <node y={88} color={colors.orange} scale={0.8}>
      <Sprite frame="Texture/Things/arrowDown" />
    </node>
    <Rank y={-22} kind="cardOn" points={['声望达到:', 'labNextPrestige']} income={['收益提升:', 'labNextIncome']} />
    <Text look="hint" size={26} y={-158} width={560} height={38} text="村事务所可以快速提高声望" />
    <Btn name="btnSure" y={-262} width={320} text="提高声望" />
    <CloseBtn name="btnBack" x={306} y={386} />
  </Panel>
);
