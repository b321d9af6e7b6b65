export const phone = { width: 620, height: 1130, y: -30, rim: 16, statusBar: 54, homeBar: 30 };
/** What an app fills: the phone's screen between its two bars. */
export const app = {
  width: phone.width - 2 * phone.rim,
  height: phone.height - 2 * phone.rim - phone.statusBar - phone.homeBar,
};
export const header = 96;
export const footer = 124;
