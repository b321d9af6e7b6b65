import { AnimationConfig } from './AnimationConfig.ts';
import { BuyCompanyConfig } from './BuyCompanyConfig.ts';
import { CarBrandConfig } from './CarBrandConfig.ts';
import { CarPriceConfig } from './CarPriceConfig.ts';
import { ChatConfig } from './ChatConfig.ts';
import { ChatContentConfig } from './ChatContentConfig.ts';
import { ChatPlaceConfig } from './ChatPlaceConfig.ts';
import { ChatRoleConfig } from './ChatRoleConfig.ts';
import { ComposeNumberConfig } from './ComposeNumberConfig.ts';
import { ComposeNumberNumConfig } from './ComposeNumberNumConfig.ts';
import { ConditionConfig } from './ConditionConfig.ts';
import { EHPriceConfig } from './EHPriceConfig.ts';
import { EHTypeConfig } from './EHTypeConfig.ts';
import { FishBoxConfig } from './FishBoxConfig.ts';
import { FishConfig } from './FishConfig.ts';
import { FishPriceConfig } from './FishPriceConfig.ts';
import { FishShopConfig } from './FishShopConfig.ts';
import { FunctionStatusConfig } from './FunctionStatusConfig.ts';
import { GodTreeConfig } from './GodTreeConfig.ts';
import { GodTreeEventConfig } from './GodTreeEventConfig.ts';
import { GroupGuEventConfig } from './GroupGuEventConfig.ts';
import { GroupGuPartnerConfig } from './GroupGuPartnerConfig.ts';
import { GroupGuRangeConfig } from './GroupGuRangeConfig.ts';
import { GroupLiConfig } from './GroupLiConfig.ts';
import { HouseConfig } from './HouseConfig.ts';
import { HouseFixConfig } from './HouseFixConfig.ts';
import { HungUpConfig } from './HungUpConfig.ts';
import { HuntingConfig } from './HuntingConfig.ts';
import { IncidentConfig } from './IncidentConfig.ts';
import { IncidentEffectConfig } from './IncidentEffectConfig.ts';
import { ItemConfig } from './ItemConfig.ts';
import { JobConfig } from './JobConfig.ts';
import { MainTaskConfig } from './MainTaskConfig.ts';
import { MarketConfig } from './MarketConfig.ts';
import { MiniTaskConfig } from './MiniTaskConfig.ts';
import { NPCCollectConfig } from './NPCCollectConfig.ts';
import { OfficeConfig } from './OfficeConfig.ts';
import { OldStuffConfig } from './OldStuffConfig.ts';
import { OldStuffStepConfig } from './OldStuffStepConfig.ts';
import { OldStuffWordConfig } from './OldStuffWordConfig.ts';
import { PlayerConfig } from './PlayerConfig.ts';
import { PrestigeConfig } from './PrestigeConfig.ts';
import { PublicConfig } from './PublicConfig.ts';
import { RedPacket } from './RedPacket.ts';
import { RewardConfig } from './RewardConfig.ts';
import { RoleConfig } from './RoleConfig.ts';
import { RubbishConfig } from './RubbishConfig.ts';
import { SecretaryConfig } from './SecretaryConfig.ts';
import { StoreConfig } from './StoreConfig.ts';
import { StoryLineConfig } from './StoryLineConfig.ts';
import { StoryTalkConfig } from './StoryTalkConfig.ts';
import { StoryTalkSceneConfig } from './StoryTalkSceneConfig.ts';
import { SysCostConfig } from './SysCostConfig.ts';
import { TaskRewardConfig } from './TaskRewardConfig.ts';
import { TCContainerConfig } from './TCContainerConfig.ts';
import { TCPlaceConfig } from './TCPlaceConfig.ts';
import { TCPriceConfig } from './TCPriceConfig.ts';
import { TCRewardConfig } from './TCRewardConfig.ts';
import { ThrowCircleConfig } from './ThrowCircleConfig.ts';
import { TipsConfig } from './TipsConfig.ts';
import { TodoConfig } from './TodoConfig.ts';
import { UnderWaterConfig } from './UnderWaterConfig.ts';
import { UnitConfig } from './UnitConfig.ts';
import { WorkerConfig } from './WorkerConfig.ts';

export type * from './AnimationConfig.ts';
export type * from './BuyCompanyConfig.ts';
export type * from './CarBrandConfig.ts';
export type * from './CarPriceConfig.ts';
export type * from './ChatConfig.ts';
export type * from './ChatContentConfig.ts';
export type * from './ChatPlaceConfig.ts';
export type * from './ChatRoleConfig.ts';
export type * from './ComposeNumberConfig.ts';
export type * from './ComposeNumberNumConfig.ts';
export type * from './ConditionConfig.ts';
export type * from './cells.ts';
export type * from './EHPriceConfig.ts';
export type * from './EHTypeConfig.ts';
export type * from './FishBoxConfig.ts';
export type * from './FishPriceConfig.ts';
export type * from './FishShopConfig.ts';
export type * from './FunctionStatusConfig.ts';
export type * from './GodTreeConfig.ts';
export type * from './GodTreeEventConfig.ts';
export type * from './GroupGuEventConfig.ts';
export type * from './GroupGuPartnerConfig.ts';
export type * from './GroupGuRangeConfig.ts';
export type * from './GroupLiConfig.ts';
export type * from './HouseConfig.ts';
export type * from './HouseFixConfig.ts';
export type * from './HungUpConfig.ts';
export type * from './IncidentConfig.ts';
export type * from './IncidentEffectConfig.ts';
export type * from './ItemConfig.ts';
export type * from './JobConfig.ts';
export type * from './MainTaskConfig.ts';
export type * from './MarketConfig.ts';
export type * from './MiniTaskConfig.ts';
export type * from './NPCCollectConfig.ts';
export type * from './OfficeConfig.ts';
export type * from './OldStuffConfig.ts';
export type * from './OldStuffStepConfig.ts';
export type * from './OldStuffWordConfig.ts';
export type * from './PlayerConfig.ts';
export type * from './PrestigeConfig.ts';
export type * from './PublicConfig.ts';
export type * from './RedPacket.ts';
export type * from './RewardConfig.ts';
export type * from './RoleConfig.ts';
export { records, type TableData } from './rows.ts';
export type * from './SecretaryConfig.ts';
export type * from './StoreConfig.ts';
export type * from './StoryLineConfig.ts';
export type * from './StoryTalkConfig.ts';
export type * from './StoryTalkSceneConfig.ts';
export type * from './SysCostConfig.ts';
export type * from './TaskRewardConfig.ts';
export type * from './TCContainerConfig.ts';
export type * from './TCPlaceConfig.ts';
export type * from './TCPriceConfig.ts';
export type * from './TCRewardConfig.ts';
export type * from './TipsConfig.ts';
export type * from './TodoConfig.ts';
export type * from './UnitConfig.ts';
export type * from './WorkerConfig.ts';

/** In the order in which they are built. */
export const tables = {
  AnimationConfig,
  BuyCompanyConfig,
  CarBrandConfig,
  CarPriceConfig,
  ChatConfig,
  ChatContentConfig,
  ChatPlaceConfig,
  ChatRoleConfig,
  ComposeNumberConfig,
  ComposeNumberNumConfig,
  ConditionConfig,
  EHPriceConfig,
  EHTypeConfig,
  FishBoxConfig,
  FishConfig,
  FishPriceConfig,
  FishShopConfig,
  FunctionStatusConfig,
  GodTreeConfig,
  GodTreeEventConfig,
  GroupGuEventConfig,
  GroupGuPartnerConfig,
  GroupGuRangeConfig,
  GroupLiConfig,
  HouseConfig,
  HouseFixConfig,
  HungUpConfig,
  HuntingConfig,
  IncidentConfig,
  IncidentEffectConfig,
  ItemConfig,
  JobConfig,
  MainTaskConfig,
  MarketConfig,
  MiniTaskConfig,
  NPCCollectConfig,
  OfficeConfig,
  OldStuffConfig,
  OldStuffStepConfig,
  OldStuffWordConfig,
  PlayerConfig,
  PrestigeConfig,
  PublicConfig,
  RedPacket,
  RewardConfig,
  RoleConfig,
  RubbishConfig,
  SecretaryConfig,
  StoreConfig,
  StoryLineConfig,
  StoryTalkConfig,
  StoryTalkSceneConfig,
  SysCostConfig,
  TaskRewardConfig,
  TCContainerConfig,
  TCPlaceConfig,
  TCPriceConfig,
  TCRewardConfig,
  ThrowCircleConfig,
  TipsConfig,
  TodoConfig,
  UnderWaterConfig,
  UnitConfig,
  WorkerConfig,
};
