import { Drags } from './gestures/Drags.ts';
import { Outcomes } from './gestures/Outcomes.ts';
import { Pinches } from './gestures/Pinches.ts';
import { Presses } from './gestures/Presses.ts';
import { Rubs } from './gestures/Rubs.ts';
import { Slides } from './gestures/Slides.ts';
import { Strokes } from './gestures/Strokes.ts';
import { Taps } from './gestures/Taps.ts';
import { Turns } from './gestures/Turns.ts';
import type { GestureHost } from './gestures/touches.ts';
import { HostCalls } from './HostCalls.ts';
import type { Class } from './mixin.ts';
import { Geometry } from './nodes/Geometry.ts';
import { InputBlock } from './nodes/InputBlock.ts';
import { NodeTools } from './nodes/NodeTools.ts';
import { PathMoves } from './nodes/PathMoves.ts';
import { Shapes } from './nodes/Shapes.ts';
import { Bodies } from './physics/Bodies.ts';
import { Music } from './sounds/Music.ts';
import { WriteLevel_CallPeripheral } from './tips/WriteLevel_CallPeripheral.ts';

const Gestures = <B extends Class<GestureHost>>(Base: B) =>
  Strokes(Presses(Turns(Pinches(Rubs(Slides(Taps(Drags(Outcomes(Base)))))))));

/** What every level and every board can do: gestures, each bound by one call, and the tools around them. */
export const WriteLevel = <B extends Class<GestureHost>>(Base: B) =>
  HostCalls(Music(Shapes(NodeTools(Geometry(Gestures(Base))))));

/** On top of that, for what plays out by itself: blocked input, a replay, paths and bodies. */
export const WriteLevel_1 = <B extends Class<GestureHost & { errorIcon(): void }>>(Base: B) =>
  Bodies(PathMoves(InputBlock(WriteLevel_CallPeripheral(Base))));
