import type { Node } from '#engine';
import type { DragOptions } from '../../mixins/gestures/Drags.ts';
import type { PropLevel } from '../room/WithProps.ts';

/** Hears the level's one finger on a node, for as long as touches are open. */
export const follow = (level: PropLevel, elementNode: Node, { crashResultFun: hits, ...heard }: DragOptions): void =>
  level.traceFinger({
    ...heard,
    elementNode,
    endType: 'crashCallbackNotClickAndBack',
    startCallback: event => level.canAllTouch() && heard.startCallback?.(event),
    moveCallback: event => level.canAllTouch() && heard.moveCallback?.(event),
    crashResultFun: hits && (event => level.canAllTouch() && hits(event)),
  });
