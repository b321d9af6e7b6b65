/*
 * Sets its node's scale on load to the rate ResolutionPolicyUtils returns.
 */
import { Component } from '#engine';
import { ResolutionPolicyUtils } from './ResolutionPolicyUtils.ts';

export class ComScreenScaleBaseW750 extends Component {
  onLoad(): void {
    this.node.scale = ResolutionPolicyUtils.getScreenRateBase750();
  }
}
