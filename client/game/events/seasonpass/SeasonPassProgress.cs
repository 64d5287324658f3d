/*
 * Places the player's XP inside the range of the level being worked on, between indicators for the
 * current and the following level. It draws at start and again when a resource of the season pass
 * set changes; without an active season the last display stays.
 */
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Shows the player's progress towards the next level.</summary>
public sealed class SeasonPassProgress : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ProgressBar? progressBar;
    [Wired] private readonly SeasonPassLevelIndicatorView? level, nextLevel;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ResourcesUpdateSignal resourcesUpdated = null!;

    protected override void OnStart()
    {
        Subscribe(resourcesUpdated, updated =>
        {
            if (updated.Any(type => resources.IsResourceInResourceSet(type, ResourceSetId.SEASON_PASS)))
                UpdateUI();
        });
        UpdateUI();
    }

    private void UpdateUI()
    {
        if (!seasonPass.IsSeasonActive())
            return;
        var current = seasonPass.GetCurrentLevelId();
        level?.DisplayLevel(current);
        nextLevel?.DisplayLevel(current + 1);
        var reached = seasonPass.GetLevel(current);
        progressBar?.Node.SetActive(reached is not null);
        // After the last level there is no next one, so the reached level's own range is used.
        // With 250 XP, a next level that starts at 200 and requires 100 gives 50 of 100.
        if (progressBar is not null && (seasonPass.GetLevel(current + 1) ?? reached) is { } next)
        {
            (progressBar.MinValue, progressBar.MaxValue) = (0, next.RequiredXp);
            progressBar.Value = seasonPass.GetXpAmount() - next.TotalXpLevelRangeStart;
        }
    }
}
