/*
 * Switches the hall's phone between its still and its ringing look. The state is worked out anew
 * from ChatMgr at the start and at each of three chat events, so no event has to carry it.
 */
import { animate, by, forever, type Node, settings, stopAnimations } from '#engine';
import { BaseComponent, qel, WEvent } from '#framework';

/** The phone in the hall's bar rings for as long as a chat waits. */
export class RedPointPhoneShake extends BaseComponent {
  static settings = settings({ sprRedPoint: 'node', sprPhone: 'node', sprPhoneShake: 'node', sprPhoneName: 'node' });
  sprRedPoint!: Node;
  sprPhone!: Node;
  sprPhoneShake!: Node;
  sprPhoneName!: Node;

  onStart(): void {
    this.checkPhoneAnimation();
    for (const name of [WEvent.ChatTriggerNewChat, WEvent.ChatNewChatMarkOld, WEvent.ChatFinish])
      this.eventOn(name, this.checkPhoneAnimation);
  }
  checkPhoneAnimation(): void {
    const rings = qel.ChatMgr.hasNewChat() || qel.ChatMgr.existNotFinishChat();
    const { sprRedPoint, sprPhone, sprPhoneShake, sprPhoneName } = this;
    for (const node of [sprRedPoint, sprPhoneShake, sprPhoneName]) node.active = rings;
    sprPhone.active = !rings;
    // The old loop is stopped first, or each event would add another. It may stop in mid-swing,
    // and the turns are relative, so the angle goes back to 0: then it swings to -10, to 10 and
    // back to 0 in 0.4 seconds.
    stopAnimations(sprPhoneShake);
    sprPhoneShake.angle = 0;
    if (rings)
      animate(sprPhoneShake, forever(by(0.1, { angle: -10 }), by(0.2, { angle: 20 }), by(0.1, { angle: -10 })));
  }
}
