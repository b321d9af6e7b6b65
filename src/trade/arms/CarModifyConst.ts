const clip = (name: string) => ({
  path: `CarModifyRes/assets/BundleSound/${name}`,
  isLoop: false,
  bundleName: 'AllView',
});

export const CarModifyConst = {
  /** Parts rattle by; the value runs; the weapon is finished. */
  Sound: { hotrod_1: clip('hotrod_1'), hotrod_2: clip('hotrod_2'), hotrod_3: clip('hotrod_3') },
  /** Where the factory's pictures lie in the bundle "AllView". */
  Pictures: 'CarModifyRes/assets/Bundle3UI/RefittedVehicleUI',
  /** The middles of the frame, the stock, the magazine, the whole body and the accessory, in every drawing. */
  Pieces: [
    { x: 100, y: 0 },
    { x: -246, y: 0 },
    { x: -6, y: -74 },
    { x: 0, y: -12 },
    { x: 105, y: -35 },
  ],
  /** Where the belt delivers a part. */
  PartStart: { x: 0, y: -480 },
  Positions: [1, 2, 3, 4],
} as const;
