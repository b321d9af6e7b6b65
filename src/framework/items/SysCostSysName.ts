/** The activities that name an item to pay with and one to pay out. */
export const SysCostSysName = {
  Workder: 2,
  Redpacket: 3,
  Lottery: 4,
  OldStuff: 5,
  ThrowCircle: 6,
  ExchangeHall: 7,
  DayChallenge: 8,
  Fish: 9,
  PlantTree: 10,
} as const;
/** In the order in which a view's name is searched for them; "Upgrade" has no row and pays in Gold. */
export const SysCostSysNameArr = [
  'Upgrade',
  'Workder',
  'Redpacket',
  'Lottery',
  'OldStuff',
  'ThrowCircle',
  'ExchangeHall',
  'DayChallenge',
  'Fish',
  'PlantTree',
] as const;
