/*
 * Packs text with Huffman codes, giving frequent characters shorter bit paths. Compressing counts
 * characters, joins the two rarest nodes until one tree is left, and writes that tree followed by
 * the codes. Decompressing queues the bits, rebuilds the tree from the front and walks it with
 * what remains.
 */
import { MinPQ } from '../values/MinPQ.ts';
import { Queue } from '../values/Queue.ts';

/** A leaf has neither child. */
export interface HauffNode {
  left?: HauffNode;
  right?: HauffNode;
  freq: number;
  key: number;
}

/**
 * Keeps the low eight bits, so characters above 255 would not survive.
 */
const bitsOf = (code: number): string => (code & 255).toString(2).padStart(8, '0');

const codesOf = (node: HauffNode, path = ''): [number, string][] =>
  node.left && node.right
    ? [...codesOf(node.left, `${path}0`), ...codesOf(node.right, `${path}1`)]
    : [[node.key, path]];
/**
 * A 0 opens an inner node and a 1 announces a leaf with eight key bits, so the tree needs no
 * stored length.
 */
const treeBits = (node: HauffNode): string =>
  node.left && node.right ? `0${treeBits(node.left)}${treeBits(node.right)}` : `1${bitsOf(node.key)}`;

const readTree = (bits: Queue<string>): HauffNode => {
  // Both reads take from the same queue, so left must come before right, as in treeBits.
  if (bits.dequeue() === '0') return { left: readTree(bits), right: readTree(bits), freq: 0, key: 0 };
  const key = Array.from({ length: 8 }, () => bits.dequeue() ?? '0').join('');
  return { freq: 0, key: Number.parseInt(key, 2) };
};

/** Packs texts of 8-bit characters into fewer of them. */
export class Hauffman {
  compress(text: string): string {
    if (!text) return '';
    const counts = new Map<number, number>();
    const keys = Array.from({ length: text.length }, (_, i) => text.charCodeAt(i));
    for (const key of keys) counts.set(key, (counts.get(key) ?? 0) + 1);
    const heap = new MinPQ<HauffNode>((a, b) => a.freq - b.freq);
    // Sorting by character code fixes the order of insertion, so texts with equal counts give the
    // same tree.
    for (const [key, freq] of [...counts].sort(([a], [b]) => a - b)) heap.insert({ key, freq });
    while (heap.size > 1) {
      // The rarer node goes left and gets the 0. The key of a joined node is a filler, as codes
      // are made from leaves.
      const left = heap.delMin()!;
      const right = heap.delMin()!;
      heap.insert({ left, right, freq: left.freq + right.freq, key: 0 });
    }
    const root = heap.delMin()!;
    const codes = new Map(codesOf(root));
    const bits = treeBits(root) + keys.map(key => codes.get(key)).join('');
    // The last group is filled up with zeros on the right: 001110 becomes 00111000, character 56.
    return bits.replace(/.{1,8}/g, group => String.fromCharCode(Number.parseInt(group.padEnd(8, '0'), 2)));
  }

  /** The last character's spare bits can read as more text: give the length where it is known. */
  decompress(packed: string, length?: number): string {
    if (!packed) return '';
    const bits = new Queue<string>();
    for (let i = 0; i < packed.length; i++) for (const bit of bitsOf(packed.charCodeAt(i))) bits.enqueue(bit);
    const root = readTree(bits);
    let text = '';
    let node = root;
    while (!bits.isEmpty) {
      node = (bits.dequeue() === '0' ? node.left : node.right) ?? root;
      // An inner node needs further bits; a leaf yields its letter and sends the walk back to the
      // root.
      if (node.left || node === root) continue;
      text += String.fromCharCode(node.key);
      node = root;
    }
    return text.slice(0, length);
  }
}
