using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.City.BuildMenu;

public interface IBoostedHighlightingDataSetter
{
    void SetDisabledPopupByPlayer(bool isDisabled);
}

public interface IBoostedHighlightingModelGetter
{
    bool DidPlayerDisablePopup();
}

/// <summary>Kept on the device, for each player.</summary>
public sealed class BoostedHighlightingModel(IOwnPlayerModelDataProvider ownPlayer)
    : IBoostedHighlightingModelGetter, IBoostedHighlightingDataSetter
{
    private string Key => PlayerPrefsHelper.GetUserSpecificKey("DidPlayerDisableBoostedHighlightPopUp", ownPlayer.Id);

    public bool DidPlayerDisablePopup() => PlayerPrefsHelper.GetBool(Key);

    public void SetDisabledPopupByPlayer(bool isDisabled) => PlayerPrefsHelper.SetBool(Key, isDisabled);
}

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
