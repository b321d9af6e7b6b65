/*
 * Reads texts hidden by XOR with a repeating key. The key is either passed in or, in the V2 form,
 * cut out of the text itself once the mark at its start has matched.
 */
import { Log } from '../core/Log.ts';

const KEY_LENGTH = 11;

const xor = (codes: ArrayLike<number>, key: string): string =>
  Array.from(codes, (code, i) => String.fromCharCode(code ^ key.charCodeAt(i % key.length))).join('');
/**
 * Going by index keeps UTF-16 units apart; iterating over the text would join surrogate pairs and
 * shift the key.
 */
const codesOf = (text: string): number[] => Array.from({ length: text.length }, (_, i) => text.charCodeAt(i));

/** Texts that were XORed with a key. */
export const EncryUtils = {
  decryptBytes: (bytes: ArrayLike<number>, mark: string, key: string): string =>
    xor(Array.from(bytes).slice(mark.length), key),
  /** The last character is a filler. */
  decrypt: (text: string, mark: string, key: string): string => xor(codesOf(text.slice(mark.length, -1)), key),
  /** The mark, 7 fillers, the key, 13 fillers, what was written. */
  decryptV2(text: string, mark: string): string {
    const head = text.slice(0, mark.length);
    if (head !== mark) {
      Log.warn('EncryUtils 标记没有对应上,head != mark,', head, mark);
      return text;
    }
    // With a mark of 4 characters the key fills places 11 to 21 and the hidden text starts at 35.
    const keyStart = mark.length + 7;
    const keyEnd = keyStart + KEY_LENGTH;
    return xor(codesOf(text.slice(keyEnd + 13)), text.slice(keyStart, keyEnd));
  },
  decryptV2ByBytes<T extends ArrayLike<number>>(bytes: T, mark: string): string | T {
    const text = Array.from(bytes, code => String.fromCharCode(code)).join('');
    const plain = EncryUtils.decryptV2(text, mark);
    // Unchanged text stands for a mark that did not match, so the caller gets its own bytes back.
    return plain === text ? bytes : plain;
  },
};
