import { type Act, cast, type Look } from '#art/people/person.ts';

type Animations = Record<string, string | Act>;

/** In rags until the wage has come; the skin "paid" is a researcher's white coat. */
export const trainee = (look: Look, animations: Animations) =>
  cast(
    { ...look, poor: true },
    { detail: 1.1, animations, skins: { paid: { poor: false, top: 'suit', colour: '#f4f8ff', trim: look.colour } } },
  );
