/*
 * Fills the column of small level maps once at the start and lets the side panel scroll it to a
 * position. Maps and level configurations are paired by order, so the wired array must follow the
 * order of the levels.
 */
using Tessary.Client.Engine.Ui.Scrolling;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>Small maps of all levels, one above the other.</summary>
public sealed class SpireOverviewBackgroundMediator : Component
{
    [Wired] private readonly TargetSnapScrollView scrollView = null!;
    [Wired] private readonly SpireSidePanelMiniMapMediator[] miniMaps = [];

    [Inject] private readonly ISpireDataProvider spire = null!;

    public void SnapTo(Vector2 position) => scrollView.SnapTo(position);

    protected override void OnStart()
    {
        var levels = spire.GetLevelConfigs();
        // Zip would silently stop at the shorter list, so a mismatch is reported and no map is set
        // up.
        if (levels.Count != miniMaps.Length)
        {
            ErrorTracking.RecordException(
                "SpireMiniMapError", $"Tried to display {levels.Count} Minimaps but only {miniMaps.Length} configured");
            return;
        }

        foreach (var (miniMap, level) in miniMaps.Zip(levels))
            miniMap.Setup(level);
    }
}
