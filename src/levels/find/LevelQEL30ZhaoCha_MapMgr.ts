export { MapWindow as LevelQEL30ZhaoCha_MapMgr } from '../base/picture/MapWindow.ts';
