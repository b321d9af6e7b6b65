/*
 * Eases its node towards a target, with both positions in the space of the node's parent. `fload`
 * turns the map's edges into limits for the camera's centre, and `lateUpdate` holds the goal
 * within these before it moves a part of the way. `MapNone` skips both.
 */
import { type Node, screen, settings } from '#engine';
import { Math2DUtils } from '../geometry/Math2DUtils.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { BaseComponent } from '../ui/BaseComponent.ts';

export const MapBorderTpye = { MapNone: 0, MapNode: 1, MapRegion: 2 } as const;

/** Trails its target within a map's borders. */
export class ComCameraFollow extends BaseComponent {
  static settings = settings('limitType', 'topBorder', 'bottomBorder', 'leftBorder', 'rightBorder', {
    targetNode: 'node',
    mapNode: 'node',
  });

  targetNode: Node | null = null;
  limitType: (typeof MapBorderTpye)[keyof typeof MapBorderTpye] = MapBorderTpye.MapNone;
  /** Its size gives the borders in mode `MapNode`. */
  mapNode: Node | null = null;
  /** The map's edges in mode `MapRegion`; from the load on how far the camera itself may go. */
  topBorder = 0;
  bottomBorder = 0;
  leftBorder = 0;
  rightBorder = 0;

  fload(): void {
    if (this.limitType === MapBorderTpye.MapNone) return;
    if (this.limitType === MapBorderTpye.MapNode && this.mapNode) {
      const { width, height } = this.mapNode;
      // The map counts as centred on the origin, so each edge is half its size away.
      this.leftBorder = -width / 2;
      this.rightBorder = width / 2;
      this.topBorder = height / 2;
      this.bottomBorder = -height / 2;
    }
    // Half a screen inward keeps the view on the map: 2000 wide on a 750 wide screen, x runs from
    // -625 to 625. This changes the fields themselves, so it must run only once.
    this.leftBorder += screen.width / 2;
    this.rightBorder -= screen.width / 2;
    this.topBorder -= screen.height / 2;
    this.bottomBorder += screen.height / 2;
  }

  lateUpdate(): void {
    const { node, targetNode } = this;
    if (!targetNode?.isValid) return;
    let { x, y } = NodeUtils.getLocalPos(NodeUtils.getWorldPos(targetNode), node.parent!);
    if (this.limitType !== MapBorderTpye.MapNone) {
      x = Math.max(this.leftBorder, Math.min(this.rightBorder, x));
      y = Math.max(this.bottomBorder, Math.min(this.topBorder, y));
    }
    node.position = Math2DUtils.smoothClosePos(node.position, { x, y }, 0.1);
  }
}
