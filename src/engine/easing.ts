/**
 * Maps progress from 0 to 1 onto eased progress, looked up by name. A family gives only its
 * beginning, and the loop at the end derives the other two forms from it.
 */
export type Easing = (t: number) => number;

/**
 * This is the ending form, with the bounces at the finish; `families` mirrors it into a beginning.
 */
const bounce: Easing = t => {
  const n = 7.5625;
  if (t < 1 / 2.75) return n * t * t;
  if (t < 2 / 2.75) return n * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return n * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return n * (t - 2.625 / 2.75) ** 2 + 0.984375;
};

/** How each family begins; its Out and InOut follow from that. */
const families = {
  sine: t => 1 - Math.cos((t * Math.PI) / 2),
  quad: t => t ** 2,
  cubic: t => t ** 3,
  quart: t => t ** 4,
  quint: t => t ** 5,
  // The power alone would give about 0.001 at 0, not a clean start.
  expo: t => (t === 0 ? 0 : 2 ** (10 * (t - 1))),
  circ: t => 1 - Math.sqrt(1 - t * t),
  back: t => t * t * (2.70158 * t - 1.70158),
  elastic: t => (t === 0 || t === 1 ? t : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1.075) * 2 * Math.PI) / 0.3)),
  bounce: t => 1 - bounce(1 - t),
} satisfies Record<string, Easing>;

type Family = keyof typeof families;
export type EasingName = 'linear' | 'smooth' | 'fade' | `${Family}${'In' | 'Out' | 'InOut'}`;

export const easings = {
  linear: t => t,
  smooth: t => t * t * (3 - 2 * t),
  fade: t => t ** 3 * (t * (t * 6 - 15) + 10),
} as Record<EasingName, Easing>;
for (const [name, begin] of Object.entries(families) as [Family, Easing][]) {
  easings[`${name}In`] = begin;
  easings[`${name}Out`] = t => 1 - begin(1 - t);
  // Two half-size copies meet at 0.5, the second mirrored: quadInOut at 0.75 is 1 - 0.25 / 2 =
  // 0.875.
  easings[`${name}InOut`] = t => (t < 0.5 ? begin(2 * t) / 2 : 1 - begin(2 - 2 * t) / 2);
}
