import { type Element, Layout, type NodeProps } from '#engine';
import { ComTopCompanyName, ComTopNameAndSecIncome } from '#hall/economy/ComTopCompanyName.ts';
import { ComBtnSecretary } from '#hall/screens/ComBtnSecretary.ts';
import type { AdConst } from '#host';
import { Board, Btn, colors, Icon, Text } from '#skin';

/** The player, as the story calls him. */
export const owner = '顾冬生';

interface HeaderProps extends NodeProps {
  /** The company's place; the names of the nodes begin with it. */
  viewName: string;
  /** Of the video that hires a secretary; a company without one has no secretaries. */
  locKey?: keyof typeof AdConst.Type;
}

/** Whose company it is, what it earns, and the way to its secretaries. */
export const CompanyHeader = ({ viewName, locKey, ...node }: HeaderProps): Element => {
  const own = (name: string) => viewName + name;
  const names = { viewName, labMyName: own('Owner'), labViewName: own('Name') };
  return (
    <Board {...node} width={560} height={124}>
      {locKey ? <ComTopNameAndSecIncome {...names} labSec={own('Income')} /> : <ComTopCompanyName {...names} />}
      <node x={locKey ? -250 : 0} y={locKey ? 26 : 3} anchor={[locKey ? 0 : 0.5, 0.5]}>
        <Layout spacingX={4} />
        <Text name={own('Owner')} color={colors.orange} text={`${owner}的`} />
        <Text name={own('Name')} look="head" />
      </node>
      {locKey && (
        <>
          <ComBtnSecretary
            viewName={viewName}
            locKey={locKey}
            btn={own('BtnSecretary')}
            labAddition={own('Addition')}
            nodeCoolDown={own('CoolDown')}
            labCoolDown={own('Seconds')}
          />
          <Text name={own('Income')} look="hint" size={26} align="left" x={-250} y={-22} width={290} height={36} />
          <Btn name={own('BtnSecretary')} kind="sure" size="M" label={own('Addition')} x={166} y={16} width={190} />
          <node name={own('CoolDown')} x={166} y={-38}>
            <Icon frame="Texture/Things/clock" x={-60} side={28} />
            <Text name={own('Seconds')} look="hint" x={14} width={110} height={28} />
          </node>
        </>
      )}
    </Board>
  );
};
