import { Canvas, Component } from '#engine';
import { ResolutionPolicyUtils } from '#framework';

/** On a level's canvas: all of the design is visible, whatever the screen's shape. */
export class WriteLevel_CanvasFit extends Component {
  onLoad(): void {
    ResolutionPolicyUtils.fitBase750(this.getComponent(Canvas)!);
  }
}
