/*
 * Shows two jointed figures, one for each kind of skeleton, and drives them with the same three
 * buttons. A button starts an animation on both; when both have ended it, the matching step is
 * reported and they go back to idle. The cross face is set apart from the animations and is
 * checked after a wave.
 */
import { SlotSkeleton, TrackSkeleton } from '#engine/skeleton';
import { Btn, Speech, Text } from '#skin';
import { Sample, Stage } from './parts/sample.tsx';

/** Displays of a face's slots. */
const cross = { brows: 2, mouth: 3 };

/** The same figure by both kinds of skeleton. */
class Figures extends Sample {
  steps = { wave: 'They wave', speak: 'They speak', mood: 'They get cross, and stay so while they wave' };

  start(): void {
    const slots = this.node.getComponentInChildren(SlotSkeleton)!;
    const tracks = this.node.getComponentInChildren(TrackSkeleton)!;
    const words = this.node.find('words')!;
    // Ends heard since the last report, each as figure and animation.
    const ended: string[] = [];
    const hear = (who: string, animation: string) => {
      ended.push(`${who} ${animation}`);
      // The inner who runs over both figures. After "slots wave" alone this returns; once "tracks
      // wave" is there too, it goes on. Idle never counts as a step.
      if (animation === 'idle' || !['slots', 'tracks'].every(who => ended.includes(`${who} ${animation}`))) return;
      // Emptied so that the next step needs a new end from both.
      ended.length = 0;
      words.active = false;
      // Read after the animation has ended, so it holds only if the wave left the brows alone in
      // both skeletons.
      const isCross = slots.slot('brows')!.displayIndex === 2 && tracks.slot('brows')!.attachment === 'brows_2';
      // Talking reports speak whatever the face; a wave reports mood if both are cross, otherwise
      // wave.
      this.done(animation === 'talk' ? 'speak' : isCross ? 'mood' : 'wave');
      slots.play('idle', 0);
      tracks.setAnimation('idle', true);
    };
    slots.on('complete', ({ animation }) => hear('slots', animation));
    tracks.onComplete = animation => hear('tracks', animation);

    const play = (animation: string) => {
      slots.play(animation);
      tracks.setAnimation(animation);
    };
    this.node.find('btnWave')!.on('click', () => play('wave'));
    this.node.find('btnSpeak')!.on('click', () => {
      words.active = true;
      play('talk');
    });
    // Reports nothing itself: the mood step needs a wave afterwards.
    this.node.find('btnMood')!.on('click', () => {
      for (const [slot, display] of Object.entries(cross)) {
        // One skeleton takes the display's number, the other a name made from it: brows gives 2
        // and brows_2, mouth 3 and mouth_3.
        slots.slot(slot)!.displayIndex = display;
        tracks.slot(slot)!.attachment = `${slot}_${display}`;
      }
    });
  }
}

export default (
  <Stage name="Figures" title="Jointed figures">
    <Figures />
    <Speech name="words" tail="down" at={-170} y={280} active={false} text="It is cold today!" />
    <node x={-170} y={-180}>
      <SlotSkeleton skeleton="samples/Actors/hero" animation="idle" />
    </node>
    <node x={170} y={-180}>
      <TrackSkeleton skeleton="samples/Actors/girl" animation="idle" />
    </node>
    <Text look="hint" x={-170} y={-230} text="SlotSkeleton" />
    <Text look="hint" x={170} y={-230} text="TrackSkeleton" />
    <Btn name="btnWave" size="M" x={-225} y={-360} text="Wave" />
    <Btn name="btnSpeak" size="M" y={-360} text="Speak" />
    <Btn name="btnMood" size="M" x={225} y={-360} text="Get cross" />
  </Stage>
);
