/**
 * A mix-in is a function from class to class: `class Door extends Drags(Rubs(Base))`. It asks for a `Class` of what it
 * needs, and the compiler checks that the base has it.
 */
export type Class<T = object> = new (...args: any[]) => T;
