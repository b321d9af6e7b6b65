import { qel } from '../core/qel.ts';
import { BaseComponent } from '../ui/BaseComponent.ts';

/** The base of what `PrefabShowLemb` shows. Its nodes are known by name from the start hooks on. */
export class BasePrefaber extends BaseComponent {
  onLoad(): void {
    super.onLoad();
    this.autoSearchNode();
  }
  hide(): void {
    qel.PrefabShowLemb.hide(this.node);
  }
}
