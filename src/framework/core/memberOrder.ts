/** The members of the registry, in the order in which they are made and hear events. */
// biome-ignore format: many on a line
export const memberOrder = [
  // what everything else stands on
  'Platform', 'EventLemb', 'EventCtrl', 'BundleLemb', 'BundleLoadStateLemb', 'GameInitEventMgr', 'PopupLemb',
  'PopupQueueLemb', 'Tbl', 'SysCostMgr', 'SBMgr', 'RemoteConfigRequireMgr', 'RemoteMgr', 'FileCtrl',
  // the framework's and the host's
  'UserDataCtrl', 'BagLemb', 'Toast', 'BlockView', 'GameConfig', 'GameConfigStatics', 'OnlineConfig', 'NewHandLemb',
  'TimeLemb', 'SceneLemb', 'PreloadLemb', 'LevelOrderManager', 'LevelLemb', 'LevelCurPlayingLemb', 'LightLemb',
  'AdLemb', 'TorvaLemb', 'ServerLemb', 'DebugLemb', 'CountingLemb', 'QueueLemb', 'DebugAutoTestLevelLemb',
  'KeyboardLemb', 'DebugSpacePackageLemb', 'PrefabShowLemb', 'PrefabPreloader', 'LevelTipsLemb', 'RecordScreenLemb',
  'CommentLemb', 'CheckUpdateLemb', 'SystemLemb', 'SystemTTInfoLemb', 'SystemKSInfoLemb', 'OperationLemb', 'TagLemb',
  'OnlineLemb', 'LevelContentLemb', 'WalfareLemb', 'LevelTopBarData', 'LevelTmpDataLemb', 'LevelAssetsReleaseLemb',
  // the game's
  'SecIncomeMgr', 'ReleaseResMgr', 'LoadingMgr', 'StoryPlotDataMgr', 'ConditionEffectMgr', 'SettingMgr',
  'PlayerPlaceMgr', 'SecretaryMgr', 'ItemGameMgr', 'IQMgr', 'HeadIconMgr', 'MiniGameJobMgr', 'PublicMgr', 'IconMgr',
  'GuideShakeMgr', 'GuideConditionMgr', 'GuideCtrl', 'StoreMgr', 'ShoppingListMgr', 'TimeClockCtrl', 'GameClockMgr',
  'FunctionStatusMgr', 'HungUpMgr', 'ConditionMgr', 'RoleLevelCtrl', 'RoleCtrl', 'GMCtrl', 'SdkTagMgr',
  'ThrowCircleMgr', 'PlantTreeGameMgr', 'PlantTreeMgr', 'PrefabLoadAss', 'AudioCtrl', 'GameTipsMgr', 'PhoneMgr',
  'ChatMgr', 'ChatFriendMgr', 'ChatTriggerMgr', 'ChatFriendChatContentMgr', 'ChatContentShowMgr', 'ChatDelayTimeMgr',
  'RoleClickIncomeCtrl', 'MulIncomeMgr', 'RepeatClickMgr', 'RoleAnimationMgr', 'HomeMgr', 'Home1Mgr', 'Home2Mgr',
  'Home3Mgr', 'NPCCollectMgr', 'TaskRewardMgr', 'MiniTaskFactory', 'MainTaskNextTaskMgr', 'MainTaskDescTaskIdMgr',
  'MainTaskMgr', 'MainTaskDescMgr', 'MiniGameConfigMgr', 'MiniGameMgr', 'LevelCountdownMgr', 'LevelGameMgr',
  'LevelResultMgr', 'LevelTipsMgr', 'LevelTmpDataMgr', 'LevelStateMgr', 'SceneMgr', 'HallViewMgr', 'CarModifyMgr',
  'BrickMgr', 'UIDViewLemb', 'UIDCtrl', 'RewardMgr', 'PrizeMgr', 'StoryTalkMgr', 'StoryLineMgr', 'DoorLimitMgr',
  'CacheCounterMgr', 'IncidentMgr', 'IncidentEffectMgr', 'RubbishMgr', 'HuntingMgr', 'FishMgr', 'UnderWaterMgr',
  'StreetStallMgr', 'StreetStallDataMgr', 'CompanySecIncomeMgr', 'BuyCompanyMgr', 'MarketMgr', 'OfficeMgr',
  'FeedBackLemb', 'FeedBackBevoLemb', 'ComposeNumberMgr', 'ComposeNumberSingleton', 'OldStuffMgr',
  'OldStuffCheckUpMgr', 'ExchangeHallTableCtrl', 'ExchangeHallMgr', 'GraduateSchoolMgr', 'GroupGuMgr', 'GroupLiMgr',
  'ShortcutAutoLemb', 'RecorderLemb',
] as const;
