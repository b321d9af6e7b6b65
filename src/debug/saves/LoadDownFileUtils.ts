import { clock } from '#engine';
import { AppConst } from '#host';

/** Offers a text as a file, where there is a browser. */
export const LoadDownFileUtils = {
  creatJosnDataFile: (text: string): void => LoadDownFileUtils.creatJosnFile(text, AppConst.testDataFileName),
  creatJosnFile: (text: string, fileName: string): void => LoadDownFileUtils.saveForBrowser(text, fileName),
  saveForBrowser(text: string, fileName: string): void {
    if (!globalThis.document) return;
    const href = URL.createObjectURL(new Blob([text], { type: 'application/json' }));
    Object.assign(document.createElement('a'), { href, download: fileName, textContent: 'Download File' }).click();
    // some browsers ask first, and read the address only then
    clock.after(60_000, () => URL.revokeObjectURL(href));
  },
};
