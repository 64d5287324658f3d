/*
 * Shows one level of a wonder: its number, an arrow unless it is the maximum level, a background
 * that marks the reached level, and a row for each benefit to be shown. Setup builds the benefit
 * rows anew on each call, so it can run again on the same view with other data.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <param name="ReachedLevelNumber">0 for a wonder that is not built.</param>
public sealed record AncientWonderLevelsViewData(ICityEntityConfig CityEntityConfig, int ReachedLevelNumber, bool IsMaxLevel);

/// <summary>Shows the benefits of one level of a wonder.</summary>
public sealed class AncientWonderLevelsView : Component
{
    [Wired] private readonly Text level = null!;
    [Wired] private readonly Image arrowImage = null!, backgroundImage = null!;
    [Wired] private readonly Sprite highlightedImage = null!, nonHighlightedImage = null!;
    [Wired] private readonly Template ancientWonderBenefitRowTemplate = null!;
    [Wired] private readonly Node benefitsContainer = null!;

    [Inject] private readonly IBuildingInfosDataProvider buildingInfos = null!;
    [Inject] private readonly Container container = null!;

    public void Setup(AncientWonderLevelsViewData data)
    {
        level.Text = $"{data.CityEntityConfig.Level}";
        arrowImage.Enabled = !data.IsMaxLevel;
        // Only the level equal to the reached one is highlighted: if level 3 is reached, 3 stands
        // out, but 2 and 4 do not.
        backgroundImage.Sprite = data.ReachedLevelNumber == data.CityEntityConfig.Level ? highlightedImage : nonHighlightedImage;
        // Loops over a copy, because destroying a child at once would change the collection during
        // the loop.
        foreach (var old in benefitsContainer.Children.ToArray())
            old.DestroyNow();
        foreach (var row in buildingInfos.GetBuildingInfosForEntityConfig(data.CityEntityConfig, shouldShowUpgradeInfo: false))
        {
            // The info row decides for itself whether it appears, so there can be fewer rows than
            // infos.
            if (row.ShouldBeShown())
                container.Instantiate<AncientWonderBenefitRowView>(ancientWonderBenefitRowTemplate, benefitsContainer)
                    .SetBuildingInfo(row);
        }
    }
}
