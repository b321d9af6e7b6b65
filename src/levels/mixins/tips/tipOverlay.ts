/*
 * Builds the contents of a tip overlay from pictures that load on their own time. Input is blocked
 * at once, the ground comes as soon as its picture does, and the framed tip waits for both the box
 * and the tip picture. If either of those fails, the ground stays without a frame.
 */
import { BlockInput, Label, Node, Sprite, type SpriteFrame } from '#engine';
import { ImageManager, ResUtils_Ext_Levels2 } from '#framework';

export interface Backdrop {
  color?: number;
  opacity?: number;
}

const { AA, BB } = ResUtils_Ext_Levels2;
const own = (name: string) => `${AA}${BB}_LevelCommon/WriteLevel_ImageTipPeripheral/${name}.png`;

/** Fills an overlay with a dark ground and, as its pictures come, the framed tip. */
export const fillTipOverlay = (overlay: Node, tipUrl: string, { color = 0, opacity = 200 }: Backdrop = {}): void => {
  const fetch = (url: string, then: (frame: SpriteFrame, isMissing: boolean) => void) =>
    ImageManager.instance.setNetWorkTexture2D(url, null, (error, frame) => overlay.isValid && then(frame, !!error));
  const add = (name: string, props: Partial<Node>) => overlay.addChild(Object.assign(new Node(name), props));

  const frameTip = (box: SpriteFrame, tip: SpriteFrame) => {
    const title = add('tipTitle', { zIndex: 9, color: 0 }).addComponent(Label, { text: '提示' }).node;
    const [{ width, height }, line] = [tip, title.height];
    // With centred anchors, a tip 400 high and a title 50 high put the title at 237, and the box,
    // 492 high at y 35, reaches from -211 to 281 and so encloses both.
    title.y = 12 + height / 2 + line / 2;
    add('boundBox', { zIndex: 2, width: width + 40, height: height + line + 42, y: 10 + line / 2 }).addComponent(
      Sprite,
      { frame: Object.create(box, { slice: { value: [12, 12, 12, 12] } }) },
    );
    add('tipImage', { zIndex: 10 }).addComponent(Sprite, { frame: tip });
    const goOn = add('clickScreenToContinueGame', { zIndex: 11, y: -height / 2 - 30 });
    goOn.setAnchor(0.5, 1);
    goOn.addComponent(Label, { text: '点击屏幕继续游戏', size: 26, outline: 0, outlineWidth: 2 });
  };

  overlay.addComponent(BlockInput);
  fetch(own('backgroundColor'), frame => {
    const { width, height } = overlay;
    add('backgroundColor', { zIndex: 1, width, height, color, opacity }).addComponent(Sprite, { frame });
  });
  fetch(own('boundBox'), (box, noBox) => fetch(tipUrl, (tip, noTip) => noBox || noTip || frameTip(box, tip)));
};
