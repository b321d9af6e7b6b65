/*
 * Adds the hunt and the contact rules to a board with a rope. A barrier nears an enemy by repeated
 * chase steps, and each finished step checks whether their colliders cross; a contact between the
 * two that ends starts the same fight. A fight hides both animals and calls showFail, whose isOver
 * flag stops further steps and silences the contact handlers. Before the first chase, rect_info
 * and the can_fight mark have to be set, and an enemy needs its contactArr before its first
 * contact.
 */
import { animate, type Node, stopAnimations } from '#engine';
import { Body, Collider, type Contact } from '#engine/physics';
import { minus, PointUtils, plus } from '#framework';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_Contact } from '../../mixins/physics/WriteLevel_Utils_Contact.ts';
import type { Board } from './RopeBoard.ts';

/** What is known of an animal once the sides are told. */
export interface RectInfo {
  /**
   * The side of the rope the animal is on, and below it the animal's index in its own list.
   */
  rect_type: 'top' | 'down';
  node_id: number;
  /** Its partner's place in the other list, or −1. */
  find_id: number;
}
/**
 * Valid once the sides are told; before that there is no rect_info, and reading a field of the
 * result would throw.
 */
export const infoOf = (animal: Node): RectInfo => animal.data.rect_info!;

const canFight = (...animals: Node[]) => animals.every(({ active, data }) => active && data.fight_type === 'can_fight');
/** An animal has a collider for its body, and a plain one for its outline. */
const colliderOf = (animal: Node, plain: boolean) => animal.getComponents(Collider).find(one => one.plain === plain)!;

/** Barriers hunt enemies; when two meet, the level is lost. */
export const Fights = <B extends Class<Board>>(Base: B) =>
  class extends Base {
    move_speed = 100;

    /** Step by step, as long as the barrier's `data.can_move` is set. */
    chase(barrier: Node): void {
      const { data } = barrier;
      // The checks run before the search for prey, because that search may store a new find_id.
      const target = data.can_move && barrier.active && !this.isOver && this.#preyOf(barrier);
      if (!target) return;
      // Cleared for the length of one step, so a second call meanwhile returns at once; the
      // callback sets it again.
      data.can_move = false;
      this.playGameOneEnemy(barrier);
      const way = minus(this.convertToNodeAR(target, barrier.parent!), barrier.position);
      // Each step covers a tenth of the way, for instance 20 units when the prey is 200 off. The
      // prey's place is read anew at each step, so the barrier follows one that moves.
      const aim = plus(barrier.position, PointUtils.extendVector(way, 0.1));
      if (data.collider_rope_change_speed) this.shootTo(barrier, aim, 60);
      animate(barrier, this.calculateMoveTime(barrier.position, aim, this.move_speed), () => {
        data.can_move = true;
        // The fight is checked before the next step starts: if it breaks out, isOver is set and
        // the following chase call does nothing.
        this.check_fight_out(barrier);
        this.chase(barrier);
      });
    }
    #preyOf(barrier: Node): Node | undefined {
      const info = infoOf(barrier);
      // A find_id of −1 gives undefined here, so a barrier without a partner picks new prey just
      // like one whose partner is gone.
      if (!this.enemies[info.find_id]?.active) {
        const all = this.enemies.filter(enemy => enemy.active);
        const near = all.filter(enemy => infoOf(enemy).rect_type === info.rect_type);
        // Active enemies on the barrier's own side come first, then those on the other. With none
        // left the lookup ends at −1 again, no prey is returned, and the chase stops.
        const choice = near.length ? near : all;
        info.find_id = this.enemies.indexOf(choice[this.random(0, choice.length)]);
      }
      return this.enemies[info.find_id];
    }

    check_fight_out(animal: Node): void {
      if (this.isOver || !canFight(animal)) return;
      // The animal that asks uses its plain outline when its picture has a scaleX of 0 or less,
      // and its body collider otherwise. The opponent is tested with its outline in both cases.
      const own = colliderOf(animal, animal.children[0].scaleX <= 0);
      const isEnemy = this.enemies.includes(animal);
      const other = (isEnemy ? this.barriers : this.enemies).find(
        one => canFight(one) && this.check_intersection_by_collider(own, colliderOf(one, true)),
      );
      if (other) this.show_fight_anim(isEnemy ? animal : other, isEnemy ? other : animal);
    }
    show_fight_anim(enemy: Node, barrier: Node): void {
      stopAnimations(barrier);
      for (const animal of [enemy, barrier]) {
        this.playGameOneIdle(animal);
        // Either this mark or being inactive is enough for canFight to refuse the animal, so the
        // pair can't start a second fight.
        animal.data.fight_type = 'no_fight';
        animal.active = false;
      }
      this.play_explode_anim(PointUtils.calMidPoint([enemy.worldPosition, barrier.worldPosition]));
      this.showFail();
    }

    monitorEvent(): void {
      // Each animal must already carry the contact component. Binding keeps `this` on the level
      // when the component calls the handler.
      const relayOf = (animal: Node) => animal.getComponent(WriteLevel_Utils_Contact)!;
      for (const relay of this.enemies.map(relayOf)) {
        relay.onBeginContact = this.onBeginContact_enemy.bind(this);
        relay.onEndContact = this.onEndContact_enemy.bind(this);
      }
      for (const relay of this.barriers.map(relayOf)) relay.onBeginContact = this.onBeginContact_barrier.bind(this);
    }
    onBeginContact_enemy(_contact: Contact, { node: enemy }: Collider, { node }: Collider): void {
      if (!this.isOver && this.all_checkwin_node_arr.includes(node)) noteTouch(enemy, node, true);
    }
    onEndContact_enemy(_contact: Contact, { node: enemy }: Collider, { node }: Collider): void {
      if (this.isOver) return;
      noteTouch(enemy, node, false);
      // The fight starts as the two part, and only if both are marked can_fight, so touches before
      // the sides are told have no such effect.
      if (this.barriers.includes(node) && canFight(enemy, node)) this.show_fight_anim(enemy, node);
    }
    /** These two only where the host routes the role's contacts here. */
    onBeginContact_role(_contact: Contact, { node: role }: Collider, { node }: Collider): void {
      if (this.isOver || !this.enemies.includes(node)) return;
      noteTouch(node, role, true);
      this.playWinOneEnemy(node);
    }
    onEndContact_role(_contact: Contact, { node: role }: Collider, { node }: Collider): void {
      if (this.isOver || !this.enemies.includes(node)) return;
      noteTouch(node, role, false);
      this.playGameOneEnemy(node);
    }
    /** A barrier bounces off the rope, and runs on until it meets a wall. */
    onBeginContact_rope(_contact: Contact, _own: Collider, { node }: Collider): void {
      // The bounce happens during a step, while can_move is off. Clearing the flag first means
      // that touching several links reverses the barrier once, not back and forth.
      if (this.isOver || node.data.can_move || !node.data.collider_rope_change_speed) return;
      node.data.collider_rope_change_speed = false;
      const body = node.getComponent(Body)!;
      body.velocity = PointUtils.extendVector(body.velocity, -1);
    }
    onBeginContact_barrier(_contact: Contact, { node: barrier }: Collider, { node, tag }: Collider): void {
      // Meeting an untagged wall arms the barrier again, for the push in chase and for the next
      // bounce.
      if (!this.isOver && !tag && node.name.includes('wall')) barrier.data.collider_rope_change_speed = true;
    }
  };

const noteTouch = ({ data }: Node, other: Node, touches: boolean): void => {
  // The other node is taken out before it may be added, so a repeated touch leaves one entry: [a]
  // touched by a again stays [a].
  data.contactArr = [...data.contactArr!.filter(one => one !== other), ...(touches ? [other] : [])];
};
