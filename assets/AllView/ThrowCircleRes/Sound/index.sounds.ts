/*
 * Names the sounds of the ring toss and takes each from the shared effects.
 */
import { effects } from '#art/effects.ts';

export default {
  charge: effects.pop,
  throw: effects.whoosh,
  hit: effects.right,
  miss: effects.thud,
  five: effects.enter,
};
