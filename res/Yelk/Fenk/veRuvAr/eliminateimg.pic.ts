/*
 * Exports the planks that folderOf assigns to eliminateimg, drawn by planksIn.
 */
import { planksIn } from './planks.ts';

export default planksIn('eliminateimg');
