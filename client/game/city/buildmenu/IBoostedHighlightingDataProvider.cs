namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>Steers the player towards the manufactories that their relics boost.</summary>
public interface IBoostedHighlightingDataProvider
{
    bool IsHighlightingActiveForConfig(ICityEntityConfig config);

    /// <summary>For the other manufactories of the player's race, until the player has had enough of the warning.</summary>
    bool ShouldDisplayWarningFor(ICityEntityConfig config);

    bool DidPlayerDisablePopup();
}
