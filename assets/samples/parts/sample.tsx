import { Component, type Element, Label, Widget } from '#engine';
import { Screen, Text } from '#skin';

/** The samples that were seen to work since the page was opened. */
export const passed = new Set<string>();

/** What a sample asks for; a step is ticked off when it was seen to work. */
export abstract class Sample extends Component {
  /** By a short name: what to do. */
  abstract readonly steps: Record<string, string>;
  #done = new Set<string>();

  onLoad(): void {
    this.node.find('btnBack')!.on('click', this.close, this);
    this.#tell();
  }

  close(): void {
    this.node.destroy();
  }

  done(step: string): void {
    this.#done.add(step);
    if (Object.keys(this.steps).every(step => this.#done.has(step))) passed.add(this.node.name);
    this.#tell();
  }

  #tell(): void {
    this.node.find('labSteps')!.getComponent(Label)!.text = Object.entries(this.steps)
      .map(([step, text]) => `${this.#done.has(step) ? '✓' : '○'} ${text}`)
      .join('\n');
  }
}

/** The screen of a sample: its steps on top, the children around the middle. */
export const Stage = ({ name, title, children }: { name: string; title: string; children: Element }): Element => (
  <Screen name={name} title={title} back="btnBack" strip={null}>
    <Widget left={0} right={0} top={0} bottom={0} />
    <Text name="labSteps" x={-330} y={520} anchor={[0, 1]} align="left" lineHeight={44} />
    {children}
  </Screen>
);
