import { type Component, Node } from '#engine';
import { Log } from '#framework';
import type { Where } from '../gestures/Outcomes.ts';
import { HandsOff } from '../gestures/TapMarks.ts';
import type { Class } from '../mixin.ts';
import { find_node } from './find_node.ts';

const name = 'blockInput<Script>';
/** Wider than any screen, wherever its parent stands. */
const side = 10_000;

interface Host extends Component {
  gameOver: boolean;
  errorIcon(where?: Where): void;
  replayLevel(): void;
}

/** Keeps the player's hands off while something plays out. Blockers add up: each is closed by one call. */
export const InputBlock = <B extends Class<Host>>(Base: B) =>
  class extends Base {
    gameReplay = false;

    add_BlockInput(parent = this.node): Node {
      const blocker = new Node(name);
      blocker.setSize(side, side);
      blocker.addComponent(HandsOff);
      return parent.addChild(blocker);
    }
    /** Answers whether there was one. */
    close_BlockInput(parent: Node | null = this.node): boolean {
      if (!parent) Log.log('error: parent return');
      const blocker = find_node(name, parent, false);
      blocker?.destroy();
      return !!blocker;
    }

    replayLevel_delayed(delay = 0): void {
      this.gameOver = this.gameReplay = true;
      this.add_BlockInput();
      this.scheduleOnce(() => this.replayLevel(), delay);
    }
    replayLevel_icon(delay?: number, where?: Where): void {
      this.errorIcon(where);
      this.replayLevel_delayed(delay);
    }
  };
