import { type Edition, plainPage } from '../edition.ts';

/** The build of an edition takes that edition's folder instead of this file. */
export const install = (_edition: string): Edition => plainPage;
