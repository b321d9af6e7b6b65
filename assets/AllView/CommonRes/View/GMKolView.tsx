/*
 * The smaller cheat panel: the shared body without the typed lines.
 */
import { GMKolView } from '#debug/gm/GMKolView.ts';
import { Cheats } from '../parts/cheats.tsx';

export default <Cheats name="GMKolView" title="G M" height={930} toss="套圈" script={<GMKolView />} />;
