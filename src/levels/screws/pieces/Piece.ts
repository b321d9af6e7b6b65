/*
 * Gives the pieces of a screw board an outline in world coordinates, by which overlaps are found.
 * Pieces that bump into others add a body and a list of nodes to ignore, kept in their tag filter.
 * The two helpers at the end work on plain lists: one picks the pieces that meet an outline, the
 * other removes a piece from the list it is given.
 */
import { type Node, type Point, polygonsMeet } from '#engine';
import { Body, Collider } from '#engine/physics';
import { ComUtils } from '#framework';
import { LevelOxloBase_CommonTemplatesCCC } from '../../base/LevelOxloBase_CommonTemplatesCCC.ts';
import { WriteLevel_Utils_TagFilter } from '../../mixins/physics/WriteLevel_Utils_TagFilter.ts';
import type { LevelOxlo42_LSXC_SpaceSceneParnet } from '../LevelOxlo42_LSXC_SpaceSceneParnet.ts';

export type ScrewLevel = LevelOxlo42_LSXC_SpaceSceneParnet;
export type { LevelOxlo42_Parent_veRuvArGame002 as Board } from '../LevelOxlo42_Parent_veRuvArGame002.ts';

/** Something on a board that has an outline. */
export class Piece<Name extends string = never> extends LevelOxloBase_CommonTemplatesCCC<ScrewLevel, Name> {
  get collider(): Collider {
    // The node must have a collider: the outline is read from it without a check.
    return this.node.getComponent(Collider)!;
  }
  getWPosList(): Point[] {
    return this.collider.worldOutlines[0];
  }
  isIntersectByPolygon(points: Point[]): boolean {
    return polygonsMeet(this.getWPosList(), points);
  }
}

/** One that bumps into others. */
export class SolidPiece<Name extends string> extends Piece<Name> {
  /** A screw has none once it is out. */
  getRigidBody(): Body | null {
    return this.node.getComponent(Body);
  }
  getBlockTagFilter(): WriteLevel_Utils_TagFilter {
    return ComUtils.touch(this.node, WriteLevel_Utils_TagFilter);
  }
  pushIgnoreNode(node: Node): void {
    this.getIgnoreNodes().push(node);
  }
  getIgnoreNodes(): Node[] {
    return this.getBlockTagFilter().ignoreNodes;
  }
}

/**
 * Keeps the order of the list and the caller's own type of piece; an outline that meets nothing
 * gives an empty list.
 */
export const meeting = <T extends Pick<Piece, 'isIntersectByPolygon'>>(pieces: T[], points: Point[]): T[] =>
  pieces.filter(piece => piece.isIntersectByPolygon(points));

/** Answers what it took out. */
export const takeOut = <T>(list: T[], piece: T): T[] =>
  list.includes(piece) ? list.splice(list.indexOf(piece), 1) : [];
