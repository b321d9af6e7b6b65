/** The messenger's own colours; the phone's two bars take them up. */
export const coral = '#e8584a';
export const paper = '#fbeed6';
export const tray = '#f1dab4';
