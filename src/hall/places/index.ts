export { Darkness } from './Darkness.ts';
export { HallHouseView } from './HallHouseView.ts';
export { HallItemCar } from './HallItemCar.ts';
export { HallOutsideView } from './HallOutsideView.ts';
export { HallRichView } from './HallRichView.ts';
export { HallViewMgr } from './HallViewMgr.ts';
export { PlayerPlaceConst, PlayerPlaceMgr } from './PlayerPlaceMgr.ts';
