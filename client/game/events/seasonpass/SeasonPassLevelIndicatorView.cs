/*
 * Writes a level number into a text and greys the view while that level is still ahead of the
 * player. Other code can push a number through DisplayLevel, or the view follows the player's own
 * level when automaticallyDisplayCurrentPlayerLevel is wired as true. In that mode it redraws on
 * resource and event updates, and an event update also shows or hides the node with the season.
 */
using Tessary.Client.Engine.Ui;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Shows the number of a level, in grey until the player has reached the level.</summary>
public sealed class SeasonPassLevelIndicatorView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text levelText = null!;
    [Wired] private readonly bool automaticallyDisplayCurrentPlayerLevel;
    [Wired] private readonly DesaturateShaderGroup? desaturateShaderGroup;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly ResourcesUpdateSignal resourcesUpdated = null!;
    [Inject] private readonly SeasonalEventsUpdatedSignal eventsUpdated = null!;

    public void DisplayLevel(int level)
    {
        levelText.Text = $"{level}";
        // At player level 5, level 5 keeps its colour and level 6 turns grey. Without an active
        // season no level is greyed.
        SetDesaturationEnabled(seasonPass.IsSeasonActive() && seasonPass.GetCurrentLevelId() < level);
    }

    public void DisplayCurrentPlayerLevel()
    {
        if (seasonPass.IsSeasonActive())
            DisplayLevel(seasonPass.GetCurrentLevelId());
    }

    public void SetDesaturationEnabled(bool isEnabled) => desaturateShaderGroup?.Desaturate(isEnabled);

    protected override void OnStart()
    {
        if (!automaticallyDisplayCurrentPlayerLevel)
            return;
        Subscribe(resourcesUpdated, _ => DisplayCurrentPlayerLevel());
        Subscribe(eventsUpdated, () =>
        {
            Node.SetActive(seasonPass.IsSeasonActive());
            DisplayCurrentPlayerLevel();
        });
        DisplayCurrentPlayerLevel();
    }
}
