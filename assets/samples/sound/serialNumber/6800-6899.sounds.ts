/*
 * Reuses three of the screws' sounds under keys of its own.
 */
import screws from '../../../levels_ext_res/sound/serialNumber/7500-7599.sounds.ts';

export default { '6880_BQ': screws['7552_click'], '6881_ZT': screws['7553_push'], '6883_WIN': screws['7554_fly'] };
