import { BaseComponent } from '#framework';

/** Stands for the common background picture; a widget stretches it over the window. */
export class LevelBgPrefaber extends BaseComponent {}
