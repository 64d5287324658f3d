namespace Tessary.Client.Game.City.BuildMenu;

public sealed class BuildMenuConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<BoostedHighlightingModel>()
            .As<IBoostedHighlightingModelGetter>(onlyFor: typeof(BoostedHighlightingDataProvider))
            .As<IBoostedHighlightingDataSetter>(onlyFor: typeof(BoostedGoodInfoPopupContent));
        Model<BoostedHighlightingDataProvider>().As<IBoostedHighlightingDataProvider>();
        Model<BuildingSlotConfigurationDataFactory>().As<BuildingSlotConfigurationDataFactory>();
        Model<BuildingSlotButtonConfigurationFactory>().As<BuildingSlotButtonConfigurationFactory>();
        Model<BuildingSlotConfigurationFactory>().As<IBuildingSlotConfigurationFactory>();
    }
}
