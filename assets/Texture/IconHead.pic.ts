/*
 * Makes an icon of every head, each on a page of its own name.
 */
import { heads } from '#art/people/heads.ts';
import { headIcon } from '#art/people/person.ts';

export default Object.fromEntries(
  Object.entries(heads).map(([name, [look, ground]]) => [name, { ...headIcon(look, ground), page: name }]),
);
