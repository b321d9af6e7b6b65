/*
 * Turns a request body into enciphered Base64 and a reply back into an object. JSON becomes UTF-8
 * bytes, then 32-bit words with the byte length at the end, which XXTEA mixes in place;
 * deciphering takes the same steps backwards. SdkHttp uses one key for a request and its reply.
 */
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import type { SdkEnvConfig } from './SdkEnvConfig.ts';

const delta = 0x9e3779b9;
const bytesOf = (text: string): Uint8Array => new TextEncoder().encode(text);

export const md5Of = (text: string): Uint8Array => md5(bytesOf(text));
export const md5Hex = (text: string): string => bytesToHex(md5Of(text));
/**
 * Goes byte by byte, as spreading a long text into the arguments of one call can exceed the
 * engine's limit.
 */
export const toBase64 = (bytes: Uint8Array): string =>
  btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));

/** Little-endian, filled with zeros. */
const toWords = (bytes: Uint8Array, length: number): Uint32Array => {
  const words = new Uint32Array(length);
  // Bytes beyond the last word are ignored by the typed array, so a key counts with its first 16
  // bytes only.
  for (const [i, byte] of bytes.entries()) words[i >> 2] |= byte << (8 * (i & 3));
  return words;
};
const toBytes = (words: Uint32Array, length: number): Uint8Array =>
  Uint8Array.from({ length }, (_, i) => words[i >> 2] >>> (8 * (i & 3)));

/**
 * Short blocks get more rounds: 2 words take 32, 13 take 10, and from 53 on it stays at 6.
 */
const roundsOf = (words: Uint32Array): number => 6 + Math.floor(52 / words.length);
/** What one round adds to the word at a place, made from its two neighbours. */
const mix = (words: Uint32Array, place: number, round: number, key: Uint32Array): number => {
  // The words form a ring: the last has the first as its neighbour, and the other way round.
  const [y, z] = [words[(place + 1) % words.length], words.at(place - 1)!];
  // `Math.imul` keeps the product within 32 bits, so each round's sum follows from its number and
  // deciphering can simply count down.
  const sum = Math.imul(round, delta);
  const spread = ((z >>> 5) ^ (y << 2)) + ((y >>> 3) ^ (z << 4));
  return spread ^ ((sum ^ y) + (key[(place ^ (sum >>> 2)) & 3] ^ z));
};

/** The block cipher, over texts in UTF-8 with their length in a last word. */
export const XXTEA = {
  encipher(words: Uint32Array, key: Uint32Array): Uint32Array {
    for (let round = 1; round <= roundsOf(words); round++)
      for (let place = 0; place < words.length; place++) words[place] += mix(words, place, round, key);
    return words;
  },
  decipher(words: Uint32Array, key: Uint32Array): Uint32Array {
    // Each word was mixed with neighbours already changed, so rounds and places must run in
    // exactly the opposite order.
    for (let round = roundsOf(words); round > 0; round--)
      for (let place = words.length - 1; place >= 0; place--) words[place] -= mix(words, place, round, key);
    return words;
  },

  encryptToBase64(text: string, key: string): string {
    const bytes = bytesOf(text);
    // The cipher needs two words, so even an empty text gets one besides its length; 5 bytes take
    // 2 + 1.
    const words = toWords(bytes, Math.max(1, Math.ceil(bytes.length / 4)) + 1);
    words[words.length - 1] = bytes.length;
    return toBase64(toBytes(XXTEA.encipher(words, toWords(bytesOf(key), 4)), 4 * words.length));
  },
  /** Throws when the text was not made with this key. */
  decryptFromBase64(text: string, key: string): string {
    const bytes = Uint8Array.from(atob(text), sign => sign.charCodeAt(0));
    if (bytes.length < 8 || bytes.length % 4) throw new Error('This is no enciphered text');
    const words = XXTEA.decipher(toWords(bytes, bytes.length / 4), toWords(bytesOf(key), 4));
    const length = words.at(-1)!;
    // A wrong key leaves a practically random last word, seldom small enough to fit: 12 bytes
    // leave room for a length of 8 at most.
    if (length > bytes.length - 4) throw new Error('The key does not fit');
    return new TextDecoder().decode(toBytes(words, length));
  },
};

/** The key is made of three headers that travel with the body: it keeps nothing secret, only https does. */
export const SdkCipher = {
  getXXteaSecretKey: ({ chn, dk, dv }: SdkEnvConfig['httpHeader']): string =>
    md5Hex(`${chn}${dk}${dv}`).toUpperCase().slice(0, 16),
  encryptoByXXtea: (body: object, key: string) => ({ data: XXTEA.encryptToBase64(JSON.stringify(body), key) }),
  decryptoByXXtea(body: unknown, key: string): unknown {
    try {
      // Any failure, even a body without `data`, becomes an envelope with a code other than 0,
      // which SdkHttp throws like a refusal of the service.
      return JSON.parse(XXTEA.decryptFromBase64((body as { data: string }).data, key));
    } catch {
      return { c: 900001, m: '解密后的 data 无法 JSON parse' };
    }
  },
};
