/*
 * Starts the scene change that the scene Hooked then checks. A click empties the shared list, sets
 * a timer going and loads the other scene.
 */
import { scenes } from '#engine';
import { Btn } from '#skin';
import { Ear, heard } from './parts/ear.ts';
import { Sample, Stage } from './parts/sample.tsx';

class Hooks extends Sample {
  steps = { go: 'Go to the other scene' };

  start(): void {
    this.node.find('btnGo')!.on('click', () => {
      // Entries made before the click would spoil the comparison. The array is emptied in place
      // because other modules hold the same one.
      heard.length = 0;
      // it must end with this scene
      this.schedule(() => heard.includes('old destroyed') && heard.push('a timer of the old scene'));
      // The expected list has this entry after the enabled ones and before the started ones.
      scenes.load('Hooked', () => heard.push('launched'));
    });
  }
}

export default (
  <Stage name="Hooks" title="A scene change">
    <Hooks />
    <node name="old">
      <Ear />
    </node>
    <Btn name="btnGo" text="Go" />
  </Stage>
);
