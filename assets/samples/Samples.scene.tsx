/*
 * Shows a menu of samples, opens the chosen one over it and ticks those that have passed. One
 * record drives it all: its keys name the buttons and the prefabs, its values are the titles, and
 * its order is the order on screen.
 */
import { assets, Canvas, Component, design, Label, make, sceneRoot, Widget } from '#engine';
import { Btn, Panel } from '#skin';
import { passed } from './parts/sample.tsx';

/**
 * A key has to match the name of a prefab under samples, because the path is built from it.
 */
const samples = {
  Hooks: 'A scene change',
  Popup: 'A popup',
  Fingers: 'Tap, drag, two fingers',
  Rows: 'A list of 500 rows',
  Pages: 'A page view',
  Writing: 'An edit box',
  Plank: 'A plank on two screws',
  Figures: 'Jointed figures',
  Hole: 'A hole in a mask',
  Picture: 'A level picture',
  Levels: 'Levels and their kits',
};

/** Opens a sample and marks those that have passed. */
class Samples extends Component {
  start(): void {
    for (const name of Object.keys(samples)) this.node.find(`btn${name}`)!.on('click', () => this.#open(name));
  }

  /**
   * The titles are written anew on each frame from the shared set, so a sample that passes need
   * not tell the menu.
   */
  update(): void {
    for (const [name, title] of Object.entries(samples))
      this.node.find(`btn${name}`)!.getComponentInChildren(Label)!.text = passed.has(name) ? `✓ ${title}` : title;
  }

  /**
   * The new node is added as the last child, after the menu. If the load gives no prefab, nothing
   * happens.
   */
  #open(name: string): void {
    assets.load(`samples/${name}`, 'prefab', (_, prefab) => {
      if (prefab) this.node.addChild(make(prefab.data));
    });
  }
}

/**
 * The last of the eleven buttons is at 466 - 10 * 97 = -504. A twelfth would be at -601, below the
 * edge of a centred panel 1200 high.
 */
export default (
  <node name="Samples" {...sceneRoot}>
    <node name="Canvas" {...design}>
      <Canvas />
      <Samples />
      <Panel name="menu" title="Samples" closes={false} height={1200}>
        <Widget left={0} right={0} top={0} bottom={0} />
        {Object.entries(samples).map(([name, title], i) => (
          <Btn name={`btn${name}`} kind="quiet" width={560} y={466 - i * 97} text={title} />
        ))}
      </Panel>
    </node>
  </node>
);
