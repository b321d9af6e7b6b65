/** The colours that the whole town shares. */
export const gold = '#ffc83d';
export const red = '#dc463a';
export const blue = '#3b86d4';
export const green = '#4cba72';
export const teal = '#28a09a';
export const wood = '#b8763f';
export const plank = '#dfa762';
export const bark = '#8f5530';
export const cream = '#fff0cf';
export const iron = '#46548a';
export const steel = '#e4e9f8';
export const white = '#ffffff';
export const lamplight = '#ffe27a';
export const ink = '#3a1c2c';
/** For bulbs, pennants and sweets. */
export const brights = ['#ff5f5a', '#ffd23e', '#4fd39a', '#5cc2ff', '#ff8ad0'];
