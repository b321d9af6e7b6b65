/** Where things are at home, for those who draw them and those who set them up. As in all rooms, y points down. */
export const places = {
  window: [-122, -300],
  shelf: [156, -274],
  watch: [124, -322],
  lamp: [228, -400],
  stove: [284, -8],
  bed: [-180, 120],
  onBed: [-204, 112],
  chair: [256, 372],
  hero: [-12, 492],
  dog: [-220, 420],
  cradle: [-200, 450],
  bedPlank: [-230, 270],
  windowPlank: [-232, 420],
  mice: [
    [-280, 260],
    [-110, 320],
    [-230, 440],
  ],
} as const;
