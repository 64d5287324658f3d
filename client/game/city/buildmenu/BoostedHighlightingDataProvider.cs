using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources.Relics;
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

/// <summary>
/// Stores on the device whether the player has turned off the warning about building a manufactory without a boost from relics.
/// </summary>
public sealed class BoostedHighlightingModel(IOwnPlayerModelDataProvider ownPlayer)
    : IBoostedHighlightingModelGetter, IBoostedHighlightingDataSetter
{
    private string Key => PlayerPrefsHelper.GetUserSpecificKey("DidPlayerDisableBoostedHighlightPopUp", ownPlayer.Id);

    public bool DidPlayerDisablePopup() => PlayerPrefsHelper.GetBool(Key);

    public void SetDisabledPopupByPlayer(bool isDisabled) => PlayerPrefsHelper.SetBool(Key, isDisabled);
}

/// <summary>Helps the player to choose manufactories that get a boost from the player's relics.</summary>
public interface IBoostedHighlightingDataProvider
{
    bool IsHighlightingActiveForConfig(ICityEntityConfig config);

    /// <summary>Whether to warn that no relics boost this manufactory. The player can disable the warning.</summary>
    bool ShouldDisplayWarningFor(ICityEntityConfig config);

    bool DidPlayerDisablePopup();
}

public sealed class BoostedHighlightingDataProvider(
    IBoostedHighlightingModelGetter model, IRelicBoostsProvider relicBoosts, IOwnPlayerModelDataProvider ownPlayer)
    : IBoostedHighlightingDataProvider
{
    public bool IsHighlightingActiveForConfig(ICityEntityConfig config) => relicBoosts.IsRelicBoostedManufactory(config);

    public bool ShouldDisplayWarningFor(ICityEntityConfig config) =>
        config.Type == CityEntityType.MANUFACTURE && config.Category == CityEntityCategory.Manufactories
        && config.Race == ownPlayer.Race && !IsHighlightingActiveForConfig(config) && !DidPlayerDisablePopup();

    public bool DidPlayerDisablePopup() => model.DidPlayerDisablePopup();
}
