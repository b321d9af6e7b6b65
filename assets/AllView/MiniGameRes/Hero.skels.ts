/*
 * Makes four heroes for the level panels, which load them by these keys.
 */
import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';

/**
 * The given act becomes the figure's idle animation, its single one.
 */
const hero = (act: string) => cast(people.hero, { animations: { idle: act } });

export default { won: hero('happy'), lost: hero('cold sad'), late: hero('frightened'), thinking: hero('think') };
