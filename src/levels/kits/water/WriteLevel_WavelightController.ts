/*
 * Moves a time value up and down between about -0.5 and 1.5 and keeps it in the uniforms together
 * with a switch and a density. Starting copies the settings there; the later setters write through
 * at once.
 */
import { Component, settings } from '#engine';
import { MathUtils } from '#framework';

/** Keeps the three values by which a shader would sweep a light over its sprite, to and fro. */
export class WriteLevel_WavelightController extends Component {
  static settings = settings('speed', 'wavelightSW', 'lightDensity');
  speed = 0.75;
  wavelightSW = false;
  lightDensity = 20;
  time = 0;
  IsAdd = true;
  readonly uniforms = { u_wavelight: false, u_density: 0, u_time: 0 };

  start(): void {
    this.time = 0;
    this.IsAdd = true;
    this.uniforms.u_wavelight = this.wavelightSW;
    this.refreshLightDensity();
  }
  update(dt: number): void {
    this.uniforms.u_time = this.time;
    // The direction turns only after a bound is passed: at speed 0.75 and steps of 0.01 the time
    // overshoots by at most 0.0075.
    this.time += dt * (this.IsAdd ? this.speed : -this.speed);
    if (this.time > 1.5) this.IsAdd = false;
    if (this.time < -0.5) this.IsAdd = true;
  }

  openWavelight(): void {
    this.uniforms.u_wavelight = this.wavelightSW = true;
  }
  closeWavelight(): void {
    this.uniforms.u_wavelight = this.wavelightSW = false;
  }
  setLightDensity(density: number): void {
    this.lightDensity = MathUtils.fixNumberInRange(density, [10, 90]);
    this.refreshLightDensity();
  }
  refreshLightDensity(): void {
    this.uniforms.u_density = this.lightDensity;
  }
}
