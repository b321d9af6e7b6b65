import { vi } from 'vitest';
import { TipsUtils, Toast } from '#framework';

/** From now on notes the toasts instead of showing them; the answer tells those so far. */
export const hearToasts = (): (() => string[]) => {
  const texts: string[] = [];
  const note = (text = '') => void texts.push(text);
  vi.spyOn(TipsUtils, 'showTips').mockImplementation(note);
  vi.spyOn(Toast, 'show').mockImplementation(note);
  return () => texts;
};
