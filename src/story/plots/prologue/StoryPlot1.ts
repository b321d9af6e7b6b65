/*
 * Sets up the prologue's stage: stretches the strips at the top, loads two late pictures, attaches
 * the component that plays the scenes and describes the guide for three of the taps. Each guide
 * step shows a rocking hand and a pulsing ring, and hides the hand again when it is clicked.
 */
import { assets, type Node, type Point, sequence, set, to } from '#engine';
import { Adapt2DUtils, Sprite2DUtils } from '#framework';
import { reportActivity } from '../../reportActivity.ts';
import type { GuideCfg, GuideStep } from '../stage/configs.ts';
import { ScriptedPlot } from '../stage/ScriptedPlot.ts';
import { lines } from './lines.ts';
import { StoryPlotGamePlayV1 } from './StoryPlotGamePlayV1.ts';

/**
 * Both motions last one second, so hand and ring keep time with each other.
 */
const rocking = sequence(to(0.65, { angle: 15 }), to(0.35, { angle: 0 }));
/**
 * The reset at the start matters on a replay, since the pulse ends invisible and enlarged.
 */
const pulsing = sequence(set({ opacity: 255, scale: 1 }), to(1, { opacity: 0, scale: 1.5 }, 'sineOut'));

/** The prologue: the hero is thrown out of the camp that he built. */
export class StoryPlot1 extends ScriptedPlot {
  declare dd: Nodes<'StoryPlot1'>;

  readonly lines = lines;
  readonly music = 'storyBGM';

  onInitLoad(): void {
    for (const strip of [this.dd.topRect1, this.dd.topRect2])
      Adapt2DUtils.adaptSpecialNodeUseMaxScaleToFullToScreen(strip);
    // the diary and the way home are seen much later
    assets.afterLoads(() => {
      // Each name is both the node's and the picture's, so renaming one means renaming the other.
      for (const thing of ['page', 'homeward'] as const)
        Sprite2DUtils.setSpriteFrameByBundleInnerRes(this.dd[thing], 'StoryScene', `Plot1/Things/${thing}`);
    });
    reportActivity('100001', 'show');
  }
  initGamePlayMgr(): void {
    this.node.addComponent(StoryPlotGamePlayV1).initialize(this);
  }

  createGuideCfg(): GuideCfg {
    const { guideHand, guidHandIcon, guideCircle, guideMask1 } = this.dd;
    // The hand's holder and the icon inside it are placed separately, and the ring has a point of
    // its own: in the second step the ring is at 280 and the holder at 330. Further nodes, such as
    // the mask of the first step, appear and vanish with the hand.
    const step = (ring: Point, hand: Point, icon: Point, ...others: Node[]): GuideStep => {
      const show = (shows: boolean) => {
        for (const node of [guideHand, ...others]) node.active = shows;
        guideHand.position = hand;
      };
      return {
        animArr: [
          { item: guidHandIcon, pos: icon, action: rocking },
          { item: guideCircle, pos: ring, action: pulsing },
        ],
        beforeCb: () => show(true),
        clickCb: () => show(false),
      };
    };
    return {
      click_guide_5: step({ x: -220, y: 255 }, { x: -220, y: 255 }, { x: 30, y: -45 }, guideMask1),
      click_guide_6: step({ x: -80, y: 280 }, { x: -80, y: 330 }, { x: 35, y: -100 }),
      click_guide_7: step({ x: -200, y: 70 }, { x: -200, y: 70 }, { x: 30, y: -30 }),
    };
  }
}
