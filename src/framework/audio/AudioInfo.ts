/**
 * Ties each clip name to the bundle and the path that it is loaded from. `AudioCtrl` looks a name
 * up here and passes both parts on to `AudioManager`. `AudioName` keeps just the path, since its
 * users have the bundle fixed already.
 */
const clip = (bundleName: string, path: string) => ({ bundleName, path });
/**
 * The path counts from the bundle's root: `sound('HomeBGM')` is heard as "Sound/HomeBGM".
 */
const sound = (path: string) => clip('Sound', path);
/**
 * `level('musicBG')` gives the path "MiniGameRes/Sound/musicBG" in "AllView". Entries of
 * `AudioName` must come from this bundle: `playMusicWX` and `playMultitonEffectWX` look nowhere
 * else, and the bundle's name is lost on the way to them.
 */
const level = (name: string) => clip('AllView', `MiniGameRes/Sound/${name}`);
const house = (name: string) => clip('AllView', `HallHouseRes/Sound/${name}`);
const staff = (name: string) => clip('AllView', `DragMoneyStaffTrainingRes/Audio/${name}`);
const ring = (name: string) => clip('AllView', `ThrowCircleRes/Sound/${name}`);
const antiques = (name: string) => clip('AllView', `OldStuffRes/Sound/${name}`);

/** The clips that the hall and its features play by name. */
export const AudioInfo = {
  Click: sound('Click'),
  musicBG: level('musicBG'),
  musicClick: level('musicClick'),
  musicWin: level('musicWin'),
  musicFail: level('musicFail'),
  soundCoolDown: level('soundCoolDown'),
  soundEnterLevel: level('soundEnterLevel'),
  soundRight: level('soundRight'),
  BgmHome: sound('bgmHome'),
  HomeBGM: sound('HomeBGM'),
  FixWindow: sound('fixWindow'),
  NotFixWindowSound: sound('NotFixWindowSound'),
  WXMsg: sound('WXMsg'),
  WXMsgSend: sound('WXMsgSend'),
  LegWashingHelp: house('7349_lao'),
  LegWashingBeautiful: house('7350_lao'),
  LegWashingPain: house('7351_ni'),
  LegWashingClip: house('clip'),
  LegWashingSoak: house('soak'),
  LegWashingDrip: house('drip'),
  StaffBoyThanks: staff('7767_xie'),
  StaffBoyFair: staff('7768_lao'),
  StaffBoyMore: staff('7769_lao'),
  StaffBoyLess: staff('7770_lao'),
  StaffGirlThanks: staff('7771_xie'),
  StaffGirlFair: staff('7772_lao'),
  StaffGirlLess: staff('7773_ni'),
  StaffGirlMore: staff('7774_ni'),
  Knock: sound('338_Knock'),
  FlyMoney: sound('FlyMoney'),
  LevelUp355: sound('355_LevelUp'),
  RingCharge: ring('charge'),
  RingThrow: ring('throw'),
  RingHit: ring('hit'),
  RingMiss: ring('miss'),
  RingFive: ring('five'),
  OldStuffClean: antiques('clean'),
  OldStuffUp: antiques('up'),
  OldStuffDown: antiques('down'),
  OldStuffReal: antiques('real'),
  OldStuffFake: antiques('fake'),
};
/**
 * Taken from the table's keys, so a new entry can be played by name at once, and a removed one
 * fails the type check wherever it is still asked for.
 */
export type ClipName = keyof typeof AudioInfo;

/** What levels call their clips: paths in the bundle "AllView". */
export const AudioName = {
  bg: AudioInfo.musicBG.path,
  click: AudioInfo.musicClick.path,
  clickOut: AudioInfo.musicClick.path,
  musicClick: AudioInfo.musicClick.path,
  lose: AudioInfo.musicFail.path,
  win: AudioInfo.musicWin.path,
  right: AudioInfo.soundRight.path,
  soundRight: AudioInfo.soundRight.path,
  soundCoolDown: AudioInfo.soundCoolDown.path,
  coolDown: AudioInfo.soundCoolDown.path,
  enterLevel: AudioInfo.soundEnterLevel.path,
};
