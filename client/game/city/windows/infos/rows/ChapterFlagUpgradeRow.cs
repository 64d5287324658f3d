/*
 * Adds a row with its own template to the upgrade view of evolving buildings. The template carries
 * the content, so label, resource type and value are left blank.
 */
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Trade.Evolving;

namespace Tessary.Client.Game.City.Windows.Infos.Rows;

/// <summary>From which chapter to which an upgrade takes an evolving building.</summary>
public sealed class ChapterFlagUpgradeRow(IEvolvingBuildingsDataProvider evolving) : BuildingInfoRow
{
    /// <summary>
    /// The current level's config is tested, so the building must count as evolving before the
    /// upgrade.
    /// </summary>
    public override bool ShouldBeShown() => IsShowingUpgradeInfo() && evolving.IsEvolvingBuilding(CurrentLevelEntityConfig);

    public override Template? GetMediator() => Stage.Current.Assets.Load<Template>("BuildingInfoRows/ChapterFlagUpgrade");

    public override string GetLabel() => "";

    public override ResourceType? GetResourceType() => null;

    protected override int GetInternalValue(ICityEntityConfig config) => 0;
}
