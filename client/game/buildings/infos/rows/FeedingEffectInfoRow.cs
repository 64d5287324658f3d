/*
 * Adds a template about feeding to the info of pet buildings, outside the upgrade view.
 */
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>What feeding a pet does.</summary>
public sealed class FeedingEffectInfoRow(IPetBuildingsDataProvider pets) : BuildingInfoRow
{
    /// <summary>
    /// Decides without the base class check, so the value of 0 below has no effect on visibility.
    /// </summary>
    public override bool ShouldBeShown() => !IsShowingUpgradeInfo() && pets.IsPetBuilding(CurrentLevelEntityConfig);

    public override Template? GetMediator() => Stage.Current.Assets.Load<Template>("BuildingInfoRows/FeedingEffectRow");

    public override string GetLabel() => "";

    public override ResourceType? GetResourceType() => null;

    protected override int GetInternalValue(ICityEntityConfig config) => 0;
}
