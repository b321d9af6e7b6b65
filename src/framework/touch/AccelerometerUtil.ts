import { loop, tilt } from '#engine';

interface Reading {
  x: number;
  y: number;
  z: number;
}

const EventUpdate = 'AccelerometerUtilEventUpdate';
const onChange = ({ x, y, z }: Reading): void => loop.events.emit(EventUpdate, { x, y, z });

/** While enabled, `loop.events` hears `EventUpdate` with every reading of the device's tilt. */
export const AccelerometerUtil = {
  EventUpdate,
  enabled(): void {
    AccelerometerUtil.disabled();
    tilt.on();
    loop.events.on('tilt', onChange);
  },
  disabled(): void {
    tilt.off();
    loop.events.off('tilt', onChange);
  },
  onChange,
};
