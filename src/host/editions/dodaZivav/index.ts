import { loop } from '#engine';
import { AdData } from '../../ads/AdData.ts';
import { videoRoutes } from '../../ads/AdLemb.ts';
import { DodaZivav } from './DodaZivav.ts';

export const install = (): void => {
  AdData.DodaZivav = true;
  let scene: typeof loop.scene = null;
  let player: DodaZivav | undefined;
  loop.everyFrame(() => {
    if (scene === loop.scene) return;
    scene = loop.scene;
    player = scene?.find('Canvas')?.addComponent(DodaZivav);
  });
  videoRoutes.dodaZivav = done => player?.playRewaredVideo(() => done(true));
};
