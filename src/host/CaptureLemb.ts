import { Camera, loop, Node, Sprite, screen } from '#engine';
import { device, PlatformUtils } from './PlatformUtils.ts';

/** Takes a picture of the screen's middle; in a mini-game host it never answers. */
export class CaptureLemb {
  /** The sprite stands in no scene. Its picture is freed when its node is destroyed. */
  capture(done: (picture: Sprite) => void): void {
    if (!device.isNative && !PlatformUtils.isWebMobile()) return;
    const node = new Node('CaptureNode');
    node.setSize(500, 600);
    node.position = { x: screen.width / 2, y: screen.height / 2 };
    const camera = loop.scene!.addChild(node).addComponent(Camera);
    camera.shoot();
    node.removeFromParent();
    done(node.addComponent(Sprite, { frame: camera.frame }));
  }
}
