import { type Run, Text } from './text.ts';

/** A text in one look, in the device's own letters. */
export class Label extends Text {
  protected runs(): Run[] {
    return [{ text: String(this.text) }];
  }
}
