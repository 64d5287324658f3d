/*
 * Adds a template for the chapter change to the upgrade view of evolving buildings. The row itself
 * carries no label, resource type or meaningful number.
 */
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>From which chapter to which an upgrade takes an evolving building.</summary>
public sealed class ChapterFlagUpgradeRow(IEvolvingBuildingsDataProvider evolving) : BuildingInfoRow
{
    public override bool ShouldBeShown() => IsShowingUpgradeInfo() && evolving.IsEvolvingBuilding(CurrentLevelEntityConfig);

    public override Template? GetMediator() => Stage.Current.Assets.Load<Template>("BuildingInfoRows/ChapterFlagUpgrade");

    public override string GetLabel() => "";

    public override ResourceType? GetResourceType() => null;

    /// <summary>
    /// Satisfies the abstract member; the overridden ShouldBeShown does not look at it.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) => 0;
}
