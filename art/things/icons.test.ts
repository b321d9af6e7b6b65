/*
 * Checks the game's tables against the drawn icons, so that a row without a picture makes the test
 * fail.
 */
import { expect, test } from 'vitest';
import { records, tables } from '#data';
import weaponParts from '../../assets/AllView/CarModifyRes/assets/Bundle3UI/RefittedVehicleUI/licence_plate.pic.ts';
import assets from '../../assets/AllView/ExchangeHallRes/Texture/Icon.pic.ts';
import items from '../../assets/Texture/Icon.pic.ts';

const iconsOf = (rows: { icon: string }[]) => rows.map(row => row.icon);

test('everything to own or to trade has a picture, and no two things look alike', () => {
  const icons = iconsOf(records(tables.ItemConfig));
  // A part needs two pictures, one under its own name and one with part_ in front.
  const parts = iconsOf(records(tables.CarBrandConfig));
  const missing = [
    ...icons.filter(name => !items[name]),
    ...iconsOf(records(tables.EHTypeConfig)).filter(name => !assets[name]),
    ...parts.flatMap(name => [name, `part_${name}`]).filter(name => !weaponParts[name]),
  ];

  // This must come first: a missing item would make the lookup of body below throw.
  expect(missing).toEqual([]);
  expect(new Set(icons.map(name => items[name].body)).size).toBe(icons.length);
});
