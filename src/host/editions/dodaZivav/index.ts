/*
 * Gives each new scene's canvas its own DodaZivav, and sends the edition's video requests to the
 * one of the present scene.
 */
import { loop } from '#engine';
import { type Edition, plainPage } from '../../edition.ts';
import { DodaZivav } from './DodaZivav.ts';

/** A page in the host's browser, whose script plays the videos. */
export const install = (): Edition => {
  let scene: typeof loop.scene = null;
  let player: DodaZivav | undefined;
  loop.everyFrame(() => {
    if (scene === loop.scene) return;
    scene = loop.scene;
    player = scene?.find('Canvas')?.addComponent(DodaZivav);
  });
  return {
    ...plainPage,
    name: 'dodazivav',
    // The news of a failure are already 'closed' or 'none', so tell can serve as the second
    // callback itself.
    playVideo: tell => (player ? player.playRewaredVideo(() => tell('watched'), tell) : tell('none')),
  };
};
