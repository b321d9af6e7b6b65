import { Component } from '#engine';
import { physics } from '#engine/physics';

const living = new Set<PhysicalSwitch>();

/** The physical world runs as long as its screen lives; one that replaces another keeps it. */
export class PhysicalSwitch extends Component {
  onLoad(): void {
    living.add(this);
    this.open();
  }
  onDestroy(): void {
    living.delete(this);
    if (!living.size) this.close();
  }
  open(): void {
    physics.isOn = true;
  }
  close(): void {
    physics.isOn = false;
  }
}
