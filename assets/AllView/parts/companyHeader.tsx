import { Button, type Element, Layout, type NodeProps, Sprite } from '#engine';
import { ComTopCompanyName, ComTopNameAndSecIncome } from '#hall/economy/ComTopCompanyName.ts';
import { IQAmountComp } from '#hall/economy/IQAmountComp.ts';
import { ComBtnSecretary } from '#hall/screens/ComBtnSecretary.ts';
import type { AdConst } from '#host';
import { Badge, Board, Counter, colors, Icon, money, Ribbon, Speech, Text, titleX } from '#skin';

/** The player, as the story calls him. */
export const owner = '顾冬生';

interface HeaderProps extends NodeProps {
  /** The company's place; the names of the nodes begin with it. */
  viewName: string;
  /** Of the video that hires a secretary; a company without one has no secretaries. */
  locKey?: keyof typeof AdConst.Type;
}

/** Hangs from under the ribbon. */
export const IncomePlaque = ({ label }: { label: string }): Element => (
  <Board kind="plaque" x={titleX} y={-68} width={304} height={96}>
    <Icon name="sprIncome" frame={money} x={-106} y={-3} side={42} />
    <Text name={label} look="number" size={26} x={24} y={-3} width={212} height={36} />
  </Board>
);

/** By which the income grows; hangs from under the Gold. */
export const Prestige = (place: NodeProps): Element => (
  <Counter name="labPrestige" icon="Texture/Things/prestige" x={280} y={-82} width={166} {...place}>
    <IQAmountComp />
  </Counter>
);

/** Whose company it is, what it earns, and the way to its secretaries: the `header` of a `Screen`. */
export const CompanyHeader = ({ viewName, locKey, ...node }: HeaderProps): Element => {
  const own = (name: string) => viewName + name;
  const names = { viewName, labMyName: own('Owner'), labViewName: own('Name') };
  return (
    <node {...node}>
      {locKey ? <ComTopNameAndSecIncome {...names} labSec={own('Income')} /> : <ComTopCompanyName {...names} />}
      {locKey && (
        <>
          <IncomePlaque label={own('Income')} />
          <ComBtnSecretary
            viewName={viewName}
            locKey={locKey}
            btn={own('BtnSecretary')}
            labAddition={own('Addition')}
            nodeCoolDown={own('CoolDown')}
            labCoolDown={own('Seconds')}
          />
          <node name={own('BtnSecretary')} x={296} y={-140} width={136} height={150}>
            <Button />
            <node y={10}>
              <Sprite frame="AllView/Texture/Secretary/medal" />
            </node>
            <Badge kind="sure" y={-46} text="秘书招聘" />
            <Speech x={-108} y={50} angle={6} tail="right" width={124} height={46}>
              <Text name={own('Addition')} size={23} color={colors.red} width={104} height={32} />
            </Speech>
          </node>
          <Board kind="dark" name={own('CoolDown')} x={296} y={-228} width={128} height={36}>
            <Text name={own('Seconds')} look="light" size={22} width={108} height={30} />
          </Board>
        </>
      )}
      <Ribbon x={titleX} y={-3}>
        <node y={1}>
          <Layout spacingX={8} />
          <Text name={own('Owner')} look="title" size={25} color={colors.lamp} y={-4} text={`${owner}的`} />
          <Text name={own('Name')} look="title" size={43} />
        </node>
      </Ribbon>
    </node>
  );
};
