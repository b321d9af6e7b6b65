/*
 * Makes a table of spoken clips, keyed by file name, from the reactions of both trainees.
 */
import { trainees } from '#activities/training/trainees.ts';
import { type Speaker, voice } from '#art/voices.ts';
import { AudioInfo } from '../../../src/framework/audio/AudioInfo.ts';

/**
 * The key is the last segment of the clip's path.
 */
const clips = ({ reactions }: typeof trainees.Boy, speaker: Speaker) =>
  Object.values(reactions).map(said => [AudioInfo[said.voice].path.split('/').at(-1), voice(said.text, speaker)]);

export default Object.fromEntries([...clips(trainees.Boy, 'man'), ...clips(trainees.Girl, 'woman')]);
