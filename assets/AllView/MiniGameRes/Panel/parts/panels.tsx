import { type Element, Layout, Mask, Sprite } from '#engine';
import { Btn, Panel } from '#skin';

export const art = (name: string) => `AllView/MiniGameRes/Panels/${name}`;

interface Props {
  name: string;
  title: string;
  sky: 'sunrise' | 'snowfall' | 'evening';
  /** Stands in the picture, around its middle. */
  sight: Element;
  /** In a row at the foot. */
  buttons: Element;
  /** The script, and what lies between the picture and the buttons. */
  children: Element;
}

/** A panel over a level: a picture of what happened, some words, and the ways on. */
export const LevelPanel = ({ name, title, sky, sight, buttons, children }: Props): Element => (
  <Panel name={name} title={title} height={780}>
    <node y={136}>
      <Sprite frame={art(sky)} />
      <node width={570} height={350}>
        <Mask />
        {sight}
      </node>
    </node>
    {children}
    <node y={-282}>
      <Layout spacingX={24} />
      {buttons}
    </node>
  </Panel>
);

export const Cancel = ({ text = '关闭' }): Element => <Btn name="btnCancel" kind="quiet" width={240} text={text} />;

/** Hangs under the panel, where there is a recording. */
export const Share = (): Element => <Btn name="btnShare" kind="sure" y={-462} text="分享" />;
