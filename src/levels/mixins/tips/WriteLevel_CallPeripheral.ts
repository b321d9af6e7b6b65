/*
 * Gives a level access to the top bar and the tips cards, which may appear later than the level
 * itself, and to the buttons inside them. The get_level… methods deliver the component through a
 * callback, now or when it is added; its node then goes into one of the path finders, which answer
 * with a button or null. That result can be handed directly to forbid_active or force_active,
 * since both accept null. Pinned states are kept per node for the whole module, so levels that pin
 * the same node share one entry.
 */
import type { Component, Node } from '#engine';
import { qel } from '#framework';
import type { Class } from '../mixin.ts';

interface Lookup<Found = Component> {
  parent_node?: Node;
  callback: (found: Found) => void;
}

interface TargetLookup extends Lookup<Component | Node> {
  parent_node: Node;
  /** The component's class name. */
  target_com: string;
  event_name?: string;
  /** Otherwise its node. */
  return_component?: boolean;
  /** Only the first one. */
  auto_off?: boolean;
}

/** Finds the node at the first of some paths. */
const at =
  (...paths: string[]) =>
  (root: Node): Node | null =>
    paths.map(path => root.child(path)).find(Boolean) ?? null;

/**
 * Stops in the middle of a node name, which the argument completes: inBoth('button_replay') tries
 * AlignLeftWidget/brain_level_button_replay first, then the same path under
 * SpecificForLevelOrder_OnlyOne.
 */
const left = 'AlignLeftWidget/brain_level_';
const single = 'SpecificForLevelOrder_OnlyOne/';
const singleLeft = single + left;
const inBoth = (name: string) => at(left + name, singleLeft + name);
const cardButton = 'button_tips_preferred_use_tips_card';

const pinned = new WeakMap<Node, boolean>();
const pin = (node: Node | null, active: boolean): void => {
  if (!node) return;
  // One listener per node is enough, because it looks up the wanted state when it runs; a later
  // pin with the opposite value only changes the map.
  if (!pinned.has(node))
    node.on('active-changed', () => {
      node.active = pinned.get(node)!;
    });
  // The map is written before the node, so that a listener set off by the next line already finds
  // the new state and does not put the old one back.
  pinned.set(node, active);
  node.active = active;
};

/** The bar and the tips cards of a level that plays outside the host, and the replay of any level. */
export const WriteLevel_CallPeripheral = <B extends Class<Component>>(Base: B) =>
  class extends Base {
    replayLevel(): void {
      qel.RecordScreenLemb.stopRecordVideo();
      qel.RecordScreenLemb.startRecordVideoIfNotMarkAtStopStartRecord();
      qel.LevelGameMgr.requireReplayGame();
    }

    /** At once if it is there, else when a child brings it. */
    get_target_node(lookup: TargetLookup): void {
      const { parent_node: parent, target_com, event_name = 'child-added', auto_off = true } = lookup;
      const answer = (found: Component) => lookup.callback((lookup.return_component ?? true) ? found : found.node);
      // This searches the whole subtree, whereas the listener below looks only at the added child
      // itself. A component found here is answered once, and no listener is set even with auto_off
      // false.
      const present = parent.getComponentInChildren(target_com);
      if (present) return answer(present);
      const look = (child: Node) => {
        const found = child.getComponent(target_com);
        // The listener goes before the answer, so a callback that adds more children cannot be
        // called a second time.
        if (found && auto_off) parent.off(event_name, look);
        if (found) answer(found);
      };
      parent.on(event_name, look);
    }
    get_levelTopBar(lookup: Lookup): void {
      this.#get('LevelTopBar', lookup);
    }
    get_levelTipsCards(lookup: Lookup): void {
      this.#get('LevelTipsCards', lookup);
    }
    #get(target_com: string, { parent_node = this.node, callback }: Lookup): void {
      this.get_target_node({ parent_node, target_com, callback: found => callback(found as Component) });
    }

    /** From now on, whatever other code does. */
    forbid_active(node: Node | null): void {
      pin(node, false);
    }
    force_active(node: Node | null): void {
      pin(node, true);
    }

    get_useTipsCard_in_levelTipsCards = at('container/porpTipsCard/btn_useTipsCard');
    get_replay_in_levelTopBar = inBoth('button_replay');
    get_replay_videoIcon_in_levelTopBar = at(
      `${left}button_replay/icon_video`,
      `${singleLeft}button_replay/childrenLayout/icon_video`,
    );
    get_skip2_in_levelTopBar = at('brain_level_button_skip-CP2');
    get_skip_in_levelTopBar = inBoth('button_skip');
    get_skip_videoIcon_in_levelTopBar = inBoth('button_skip/icon_video');
    get_tips_preferred_use_tips_card_in_levelTopBar = inBoth(cardButton);
    get_tips_preferred_use_tips_card_videoIcon_in_levelTopBar = inBoth(`${cardButton}/childrenLayout/icon_video`);
    get_tips_in_levelTopBar = at(`${left}button_tips`, `${single}brain_level_button_tips`, 'brain_level_button_tips');
    get_tips_videoIcon_in_levelTopBar = at('brain_level_button_tips/icon_video');
    get_pause_in_levelTopBar = at(`${singleLeft}pause`, `${left}button_pause`);
    get_audio_in_levelTopBar = at(`${singleLeft}audio`, `${left}button_audio`);
    get_start_in_levelTopBar = at(`${singleLeft}menuGotoStart`, `${left}menuGotoStart`);
    get_levelselect_in_levelTopBar = at(
      `${singleLeft}menuGotoLevelSelect`,
      `${left}menuGotoLevelSelect`,
      `${left}menu`,
      'brain_level_menu',
    );
  };

/**
 * The instance type of the mixin, so that other mixins can ask for these methods in their base
 * class.
 */
export type Peripheral = InstanceType<ReturnType<typeof WriteLevel_CallPeripheral<Class<Component>>>>;
