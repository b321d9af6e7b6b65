/** How far from the middle of the chapter map its stations stand, and how much higher each one. */
export const bend = 176;
export const rise = 170;
