/*
 * Makes a secretary's node, idling; one name serves both node and skeleton path.
 */
import type { Element } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';

export const secretary = (name: string): Element => (
  <node name={name}>
    <TrackSkeleton skeleton={`Figures/secretaries/${name}`} animation="idle" />
  </node>
);
