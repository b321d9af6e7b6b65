import type { Node } from '#engine';
import type { Class } from '../mixins/mixin.ts';

/** The names that would hide a member which is no node of the scene. */
type Clashes<Name, Level> = {
  [Key in Name & keyof Level]: Key extends 'node' ? Key : NonNullable<Level[Key]> extends Node ? never : Key;
}[Name & keyof Level];

/**
 * Tells the compiler the nodes of a level's scene, which become its members at load:
 * `class LevelDoor extends WithNodes('LevelDoor', LevelQELBase)`. A node that is called like an operation or a member of
 * the base, "win" or "stage", is an error here.
 */
export const WithNodes = <Script extends keyof NodeNames, B extends Class>(
  _script: Script,
  Base: B,
  ..._clash: [Clashes<NodeNames[Script], InstanceType<B>>] extends [never]
    ? []
    : [renameThisNode: Clashes<NodeNames[Script], InstanceType<B>>]
) => Base as B & Class<Nodes<Script>>;
