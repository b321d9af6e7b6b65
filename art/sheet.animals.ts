import { animals } from './jointed/animals.ts';

export default Object.fromEntries(Object.entries(animals).map(([name, animal]) => [name, animal()]));
