/*
 * Cuts marked text into runs, each with the look of the marks open at that point, which Text then
 * lays out.
 */
import { type Run, Text } from './text.ts';

/** A text with `<color=602400>`, `<size=30>`, `<b>` and `<br/>`; unknown marks are shown as they stand. */
export class RichText extends Text {
  protected runs(): Run[] {
    const open: [name: string, look: Omit<Run, 'text'>][] = [];
    const runs: Run[] = [];
    // The group in the pattern makes split() keep the marks as parts of their own.
    for (const part of String(this.text).split(/(<\/?(?:color|size|b)(?:=[^>]*)?>|<br ?\/?>)/)) {
      const [, ends, name, value] = part.match(/^<(\/?)(color|size|br|b)(?:=([^>]*))? ?\/?>$/) ?? [];
      if (!name) {
        if (part) runs.push({ ...Object.assign({}, ...open.map(([, look]) => look)), text: part });
      } else if (name === 'br') runs.push({ text: '\n' });
      else if (ends) {
        // Closes the latest open mark of that name, even if others were opened after it; an end
        // without a beginning is dropped.
        const last = open.findLastIndex(([other]) => other === name);
        if (last >= 0) open.splice(last, 1);
      } else if (name === 'color') open.push([name, colorLook(value)]);
      else if (name === 'size') open.push([name, { size: Number.parseFloat(value) || undefined }]);
      else open.push([name, { bold: true }]);
    }
    return runs;
  }
}

const colorLook = (value = ''): Omit<Run, 'text'> => {
  const hex = value.replace(/^["']?#?|["']$/g, '');
  // Digits after the sixth are ignored; an unreadable colour leaves the outer one in force.
  return /^[0-9a-f]{6}/i.test(hex) ? { color: Number.parseInt(hex.slice(0, 6), 16) } : {};
};
