/*
 * Runs the passers-by: takes their nodes from a pool, puts them on a layer of the street and keeps
 * a list of who is there. After initRoleCtrl, requireCreateRole has to be called again and again,
 * as time is counted in its ticks and stands still without them. A customer joins the list through
 * addRoleList and leaves it through removeRoleList, which gives the node back.
 */
import type { AssetTypes, Node, Point } from '#engine';
import { EventLemb, PoolCtrl, qel, RandomUtils, WEvent } from '#framework';
import { ComStreetStallRole } from './ComStreetStallRole.ts';
import { StreetStallConst } from './StreetStallConst.ts';

export type Prefab = AssetTypes['prefab'];
interface Street {
  roleArr: Prefab[];
  korvin: Prefab;
  layers: readonly Node[];
}
interface Customer {
  roleId: number;
  comp: ComStreetStallRole;
  /**
   * Names the pool to which the node has to go back.
   */
  poolKey: string;
}

const { Korvin } = StreetStallConst.RoleID;
const korvinKey = 'role_korvin';
const mostCustomers = 10;
const startXs = [600, -600, 650, -650];
const speeds = [150, 170, 190, 210, 230, 250];
const { randArrayVal: oneOf, randInt } = RandomUtils;

/** Sends customers down the street for as long as the stall is open, and knows who wants what. */
export class StreetStallRoleCtrl {
  readonly #events = new EventLemb();
  readonly #pool = new PoolCtrl();
  /** In the order of their arrival. */
  readonly #customers: Customer[] = [];
  #street!: Street;
  #tick = 0;
  #nextTick = 0;
  #nextKorvinTick = 10;
  #korvinTurns = 0;
  #lastId = 0;

  initRoleCtrl(street: Street): void {
    this.#street = street;
    for (const prefab of street.roleArr) this.makeAddNewRole(prefab);
    this.#pool.add_node_map(korvinKey, street.korvin);
    // When the game is left, the tycoon's wait starts anew from the present tick, and this uses up
    // one of his turns.
    this.#events.eventOn(WEvent.GameHide, this.#planKorvin, this);
  }
  destroy(): void {
    this.#events.clearAllEvent();
    for (const key of this.#pool.get_nodeMap().keys()) this.#pool.remove_pool(key);
  }
  /** Of a prefab that is among the street's. */
  makeAddNewRole(prefab: Prefab): void {
    // The key comes from the prefab's place in roleArr, so it has to be in that array first;
    // otherwise the key would be role_-1, which #send is never given.
    this.#pool.add_node_map(`role_${this.#street.roleArr.indexOf(prefab)}`, prefab);
  }

  /** One tick of the street. */
  requireCreateRole(): void {
    this.#tick++;
    // When the street is full, #nextTick simply stays in the past, so a freed place is filled on
    // the very next tick.
    if (this.#tick >= this.#nextTick && this.#customers.length < mostCustomers) {
      this.#send(`role_${randInt(0, this.#street.roleArr.length)}`);
      this.#nextTick = this.#tick + RandomUtils.getRandIntInRange(1, 3);
    }
    // While he is still on the street his turn is put off, not lost.
    if (this.#tick < this.#nextKorvinTick || this.getRoleListIndex(Korvin) >= 0) return;
    // The turn is planned before the check, so it is used up even if he stays away. He comes only
    // when one good is listed and another is not.
    this.#planKorvin();
    const stall = qel.StreetStallDataMgr;
    if (stall.getItemIdArrOnStore().length && stall.getStoreListArr().length) this.#send(korvinKey);
  }
  #planKorvin(): void {
    // The first wait is 20 ticks, later ones 25: from tick 10 his next turns fall on 30 and 55.
    this.#nextKorvinTick = this.#tick + (++this.#korvinTurns === 1 ? 20 : 25);
  }
  #send(poolKey: string): void {
    const { layers } = this.#street;
    // Counts on randInt leaving out its upper bound, as the result is used as an index.
    const layerIndex = randInt(0, layers.length);
    const node = this.#pool.get_node_by_pool(poolKey)!;
    node.active = true;
    layers[layerIndex].addChild(node);
    const comp = node.getComponent(ComStreetStallRole)!;
    comp.initialize(this);
    comp.roleAnimFun({ x: oneOf(startXs)!, y: 0 }, layerIndex, poolKey);
  }

  getRoleDemand(): number | null {
    return oneOf(qel.StreetStallDataMgr.getItemIdArrOnStore());
  }
  getRoleEndPos(start: Point): Point {
    // Beyond the other edge: who starts at 600 walks to -700.
    return { x: start.x > 0 ? -700 : 700, y: 0 };
  }
  getRoleSpeed(): number {
    return oneOf(speeds)!;
  }
  makeRoleId(layerIndex: number, poolKey?: string): number {
    if (poolKey === korvinKey) return Korvin;
    // Numbers run from 1 to 900 and then start again, so layers cannot overlap: number 37 on layer
    // 2 is 2037. No layer can yield 9999, which is Korvin's.
    this.#lastId = (this.#lastId % 900) + 1;
    return 1000 * layerIndex + this.#lastId;
  }

  addRoleList(roleId: number, comp: ComStreetStallRole, poolKey: string): void {
    if (this.getRoleListIndex(roleId) < 0) this.#customers.push({ roleId, comp, poolKey });
  }
  removeRoleList(roleId: number): void {
    const index = this.getRoleListIndex(roleId);
    // A second call for the same id ends here, so a node is not put back twice.
    if (index < 0) return;
    const [{ comp, poolKey }] = this.#customers.splice(index, 1);
    comp.node.active = false;
    this.#pool.put_node_by_pool(poolKey, comp.node);
  }
  /** Those who want something, on their way or waiting. */
  getAskers(): ComStreetStallRole[] {
    return this.#customers.map(({ comp }) => comp).filter(comp => comp.getDemandWithItemId() !== null);
  }
  /** What those of a kind wear who are on the street. */
  getOutfits(poolKey: string): string[] {
    return this.#customers.filter(customer => customer.poolKey === poolKey).map(({ comp }) => comp.getOutfit());
  }
  getRoleListIndex(roleId: number): number {
    return this.#customers.findIndex(customer => customer.roleId === roleId);
  }
  getRoleListIndexByItemId(itemId: number): number {
    return this.#customers.findIndex(({ comp }) => comp.getDemandWithItemId() === itemId);
  }

  /** Serves this customer, or else the first who wants the item; only one who is asking for it right now. */
  requireFinishedRoleDemand(
    itemId: number | null,
    comp: ComStreetStallRole | null,
    served: (customer: Customer) => void,
  ): void {
    if (itemId === null || itemId < 0) return;
    const customer = comp
      ? this.#customers.find(own => own.comp === comp)
      : this.#customers[this.getRoleListIndexByItemId(itemId)];
    if (!customer?.comp.isShowingBubble()) return;
    // Sent before served runs, so the customer leaves even when served finds nothing to sell.
    this.#events.emit('StreetStallConstRoleMoveOut', customer.roleId);
    served(customer);
  }
}
