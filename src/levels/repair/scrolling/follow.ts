import type { Node } from '#engine';
import type { Heard } from '../../mixins/gestures/touches.ts';
import type { PropLevel } from '../room/WithProps.ts';

/** Hears the level's one finger on a node, for as long as touches are open. */
export const follow = (level: PropLevel, node: Node, heard: { start?: Heard; move: Heard; end?: Heard }): void =>
  level.clickTarget({
    elementNode: node,
    singlePoint: true,
    limitedRange: 'callback',
    endType: 'callback',
    startCallback: event => level.canAllTouch() && heard.start?.(event),
    moveCallback: event => level.canAllTouch() && heard.move(event),
    endCallback: event => level.canAllTouch() && heard.end?.(event),
  });
