/*
 * Gives the reception room and, in the hatch's own size, the street outside.
 */
import { type Pictures, picture } from '#art/picture.ts';
import { backdrop } from '#art/rooms/placing.ts';
import { hatch, reception, street } from '../parts/reception.ts';

export default { room: backdrop(reception), street: picture(hatch.width, hatch.height, street) } satisfies Pictures;
