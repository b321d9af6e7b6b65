/** Somebody's words, a mere `clip`, or with neither a silence that is over at once. */
interface Line {
  role?: string;
  text?: string;
  /** Its node, where that isn't named after the role. */
  bubble?: string;
  clip?: string;
  /** What leads to it. A line with a tip is an answer. */
  tip?: string;
}
export type Lines = Record<string, Line>;

export const clipOf = (id: string) => `line_${id}`;

/** The lines that need a voice. */
export const spoken = (lines: Lines) =>
  Object.entries(lines).flatMap(([id, { role, text }]) => (role && text ? { clip: clipOf(id), role, text } : []));
