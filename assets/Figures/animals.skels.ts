import { animals } from '#art/jointed/animals.ts';

export default Object.fromEntries(Object.entries(animals).map(([name, animal]) => [name, animal()]));
