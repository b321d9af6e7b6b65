import { Component } from '#engine';
import type { BoxInfo } from '../ThrowCircleConst.ts';

/** Tells which box a node is. */
export class TCVContainerInfo extends Component {
  info!: BoxInfo;
}
