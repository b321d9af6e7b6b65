/*
 * Builds the table of places that can ask for a rewarded video, from the game's name for each to
 * the service's. The fixed places are turned into objects once, when the module loads, so repeated
 * reads give the same object. The current level's place is a getter instead and yields a new
 * object at each read. AdLemb falls back on that one for requests without a type in the first 50
 * levels of its default game.
 */
import { qel } from '#framework';

/** A place in the game that offers a reward for a video. */
export interface Placement {
  /** What the publisher's service calls it. */
  locName: string;
}

/**
 * The game uses the keys, the service gets the strings. Neither can be derived from the other:
 * StreetStallSellAllItemWithDralm stands for 'street_stall_pobr'. The compiler notices a renamed
 * key wherever it is used, but not a changed string, which would reach the service as a different
 * place.
 */
const locations = {
  HeadIconUnlock: 'head_icon_unlock',
  StreetStallUnlockGrid: 'street_stall_unlock_grid',
  StreetStallSellAllItemWithDralm: 'street_stall_pobr',
  StreetStallSellAllItem: 'street_stall_sell_all_item',
  StreetStallChangItemPrice: 'street_stall_change_price',
  NPCCollectUpPrice: 'npc_collect_up_price',
  RubbishAdFetch: 'rubbish_ad_fetch',
  RubbishDoubleFetch: 'rubbish_double_fetch',
  HuntingAdFetch: 'hunting_ad_fetch',
  HuntingDoubleFetch: 'hunting_double_fetch',
  FishAdFetch: 'fish_ad_fetch',
  FishDoubleFetch: 'fish_double_fetch',
  UnderWaterAdFetch: 'under_water_ad_fetch',
  UnderWaterDoubleFetch: 'under_water_double_fetch',
  StoreRefresh: 'store_refresh',
  SecretaryFetchForFish: 'secretary_fetch_for_fish',
  SecretaryFetchForCar: 'secretary_fetch_for_car',
  SecretaryFetchForCircle: 'secretary_fetch_for_circle',
  SecretaryFetchForUnderWater: 'secretary_fetch_for_under_water',
  CarModifyCarBigBrand: 'car_modify_car_big_brand',
  CarModifyRefresh: 'car_modify_refresh',
  CarDoubleSell: 'car_double_sell',
  OfficeUnLockOneLevel: 'office_unlock_level',
  OfficeUnLockLevelWithTime: 'office_unlock_level_24h',
  OfficeLevelTips: 'office_level_tips',
  OfficeLevelAddTime: 'office_level_add_time',
  ThrowCircle5Circles: 'throw_circle_5_circles',
  ThrowCircleAddFreeTimes: 'throw_circle_add_free_times',
  ThrowCircleDoubleFetch: 'throw_circle_double_fetch',
  ComposeNumberMakeCard: 'compose_number_make_card',
  ComposeNumberLockTempGrid: 'compose_number_unlock',
  MiniGameSoltRevive: 'mini_game_solt_revive',
  MiniGameSoltUnLockBox: 'mini_game_solt_unlock_box',
  MiniGameSoltAddHole: 'mini_game_solt_add_hole',
  MiniGameSoltBrokenGlass: 'mini_game_solt_broken_glass',
  MiniGameSoltRemoveNail: 'mini_game_solt_remove_nail',
  MiniGameSoltSkip: 'mini_game_solt_skip',
  GroupGuTalkAdPay: 'group_gu_talk_ad_pay',
  GroupGuTalkMessage: 'group_gu_talk_message',
  GroupLiItemUpgrade: 'group_li_item_upgrade',
  GroupLiItemUpGrow: 'group_li_item_upgrow',
  OldStuffPreSell: 'old_stuff_pre_sell',
  OldStuffRealSell: 'old_stuff_real_sell',
  OldStuffFakeSell: 'old_stuff_fake_sell',
  OldStuffFastBuy: 'old_stuff_fast_buy',
  ExchangeHallPriceRefresh: 'eh_price_refresh',
  ExchangeHallRaiseIncome: 'eh_price_raise',
  ChatImage: 'chat_image',
  ChatReward: 'chat_reward',
  ChatFixRelationship: 'chat_fix_relationship',
};

/**
 * Each pair becomes a placement: HeadIconUnlock turns into { locName: 'head_icon_unlock' }.
 * Object.fromEntries forgets the key names, and the cast brings them back, so that a misspelt
 * place does not compile.
 */
export const AdConst = {
  Type: {
    ...(Object.fromEntries(Object.entries(locations).map(([name, locName]) => [name, { locName }])) as Record<
      keyof typeof locations,
      Placement
    >),
    /** Stands for the current level, which is counted apart from the others. */
    get GameTipsReplaceLevel(): Placement {
      // Level 12 gives 'lvl_12'. Read it at the moment of the request: a stored object, or a
      // spread copy of Type, keeps the level it was read at.
      return { locName: `lvl_${qel.LevelLemb.getCurLevel()}` };
    },
  },
};
