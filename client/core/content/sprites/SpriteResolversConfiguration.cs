using Tessary.Client.Core.Content.Sprites.Resolvers;

namespace Tessary.Client.Core.Content.Sprites;

public sealed class SpriteResolversConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<BaseSpriteResolver>().As<IBaseSpriteResolver>();
        Model<AncientWonderSpriteResolver>().As<IAncientWonderSpriteResolver>();
        Model<CitySpriteResolver>().As<ICitySpriteResolver>();
        Model<EvolvingBuildingsSpriteResolver>().As<IEvolvingBuildingsSpriteResolver>();
        Model<MarketSpriteResolver>().As<IMarketSpriteResolver>();
        Model<ProductSpriteResolver>().As<IProductSpriteResolver>();
        Model<RewardSelectionKitSpriteResolver>().As<IRewardSelectionKitSpriteResolver>();
        Model<RewardSpriteResolver>().As<IRewardSpriteResolver>();
        Model<SpellSpriteResolver>().As<ISpellSpriteResolver>();
        Model<TrophySpriteResolver>().As<ITrophySpriteResolver>();
        Model<UnitSpriteResolver>().As<IUnitSpriteResolver>();
        Model<VideoAdSpriteResolver>().As<IVideoAdSpriteResolver>();
        Model<ItemSpriteResolver>().As<IItemSpriteResolver>();
        Model<RankingOverviewSpriteResolver>().As<IRankingOverviewSpriteResolver>();
        Model<TechnologySectionSpriteProvider>().As<ITechnologySectionSpriteProvider>();
        Model<EffectSpriteResolver>().As<IEffectSpriteResolver>();
        Model<EffectConfigTooltipSpriteResolver>().As<IEffectConfigTooltipSpriteResolver>();
        Model<QuestSpriteResolver>().As<IQuestSpriteResolver>();
        Model<CauldronSpriteResolver>().As<ICauldronSpriteResolver>();
        Model<PendingRewardSpriteResolver>().As<IPendingRewardSpriteResolver>();
        Model<EventLeagueSpriteResolver>().As<IEventLeagueSpriteResolver>();
        Model<FeatureTokenSpriteResolver>().As<IFeatureTokenSpriteResolver>();
        Model<FellowshipAdventureSpriteResolver>().As<IFellowshipAdventureSpriteResolver>();
        Model<NewsThemeSpriteResolver>().As<INewsThemeSpriteResolver>();
        Model<ProvincesTilesSpriteProvider>().As<IProvincesTilesSpriteProvider>();
        Model<TournamentSpriteResolver>().As<ITournamentSpriteResolver>();
        Model<SpireSpriteResolver>().As<ISpireSpriteResolver>();
        Model<SpireDiplomacyPortraitGenerator>().As<ISpireDiplomacyPortraitGenerator>();
    }
}
