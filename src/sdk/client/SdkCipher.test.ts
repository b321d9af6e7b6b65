/*
 * Checks the cipher against fixed words, the layout of a text before enciphering, and the way
 * there and back.
 */
import { expect, test } from 'vitest';
import { XXTEA } from './SdkCipher.ts';

test('the cipher gives the known answer', () => {
  expect([...XXTEA.encipher(new Uint32Array(2), new Uint32Array(4))]).toEqual([0x053704ab, 0x575d8c80]);
});

test('a text is UTF-8 in little-endian words, with its length in the last', () => {
  const key = Buffer.from('0123456789ABCDEF');
  const wordsOf = (bytes: Buffer) =>
    Uint32Array.from({ length: bytes.length / 4 }, (_, i) => bytes.readUInt32LE(4 * i));
  const sent = Buffer.from(XXTEA.encryptToBase64('雪ab', `${key}`), 'base64');
  // The bytes e9 9b aa 61 62 make the words 0x61aa9be9 and 0x62, and 5 is their number.
  expect([...XXTEA.decipher(wordsOf(sent), wordsOf(key))]).toEqual([0x61aa9be9, 0x62, 5]);
});

// The empty text tries the smallest block.
test.each(['', 'a', 'abcd', '{"镇":"❄️"}', 'x'.repeat(200_000)])('only its key gives text %# back', text => {
  const sent = XXTEA.encryptToBase64(text, 'key');
  expect(XXTEA.decryptFromBase64(sent, 'key')).toBe(text);
  expect(() => XXTEA.decryptFromBase64(sent, 'yek')).toThrow();
});
