/** Colours of texts and flat fields. */
export const colors = {
  ink: 0x5e3b28,
  inkSoft: 0x8a664a,
  white: 0xffffff,
  lamp: 0xffe9a8,
  orange: 0xc95f0c,
  red: 0xd8382b,
  redDeep: 0x7f1d1c,
  /** Around letters on orange and on wood. */
  brown: 0x8a4412,
  green: 0x3f8a44,
  blue: 0x2a6ea8,
  night: 0x16223a,
} as const;

export const gap = { small: 8, normal: 16, large: 28 } as const;

/** No finger hits anything smaller. */
export const touchSize = 88;

/** The height of a button's face and of its lip, the size of its letters and of its icon, and its usual width. */
export const buttonSizes = {
  /** At the foot of a whole screen; it has the pictures of L. */
  XL: { height: 102, lip: 12, text: 44, icon: 66, width: 316 },
  L: { height: 84, lip: 10, text: 36, icon: 56, width: 280 },
  M: { height: 64, lip: 7, text: 30, icon: 44, width: 200 },
  S: { height: 46, lip: 5, text: 25, icon: 36, width: 146 },
};

/** How texts look; screens name one of these. */
export const looks = {
  /** On the ribbon. */
  title: { size: 46, color: colors.white, outline: colors.redDeep, outlineWidth: 5.5, spacing: 2 },
  head: { size: 34, color: colors.ink },
  body: { size: 28, color: colors.ink },
  small: { size: 24, color: colors.ink },
  hint: { size: 22, color: colors.inkSoft },
  /** Amounts that count. */
  number: { size: 30, color: colors.orange },
  /** On dark ground. */
  light: { size: 28, color: colors.white },
  /** On orange and on wood. */
  carved: { size: 26, color: colors.white, outline: colors.brown, outlineWidth: 3.5 },
  /** Over pictures. */
  sign: { size: 28, color: colors.white, outline: colors.night, outlineWidth: 4 },
} as const;
export type Look = keyof typeof looks;
