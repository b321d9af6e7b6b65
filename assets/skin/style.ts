/** Colours of texts and flat fields. */
export const colors = {
  ink: 0x6b4a35,
  inkSoft: 0x8f6f55,
  white: 0xffffff,
  lamp: 0xffe9a8,
  orange: 0xd9741a,
  red: 0xd8382b,
  redDeep: 0x8d2320,
  green: 0x3f8a44,
  blue: 0x2a6ea8,
  night: 0x16223a,
} as const;

export const gap = { small: 8, normal: 16, large: 28 } as const;

/** No finger hits anything smaller. */
export const touchSize = 88;

/** How texts look; screens name one of these. */
export const looks = {
  /** On the ribbon. */
  title: { size: 50, color: colors.white, outline: colors.redDeep, outlineWidth: 5, spacing: 4 },
  head: { size: 34, color: colors.ink },
  body: { size: 28, color: colors.ink },
  small: { size: 24, color: colors.ink },
  hint: { size: 22, color: colors.inkSoft },
  /** Amounts that count. */
  number: { size: 30, color: colors.orange },
  /** On dark ground. */
  light: { size: 28, color: colors.white },
  /** Over pictures. */
  sign: { size: 28, color: colors.white, outline: colors.night, outlineWidth: 4 },
} as const;
export type Look = keyof typeof looks;
