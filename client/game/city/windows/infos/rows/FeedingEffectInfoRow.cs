/*
 * Adds a row with its own template to the info of pet buildings. Label, resource type and value
 * stay blank, because this row has no number to compare between levels.
 */
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Trade.Pets;

namespace Tessary.Client.Game.City.Windows.Infos.Rows;

/// <summary>What feeding a pet does.</summary>
public sealed class FeedingEffectInfoRow(IPetBuildingsDataProvider pets) : BuildingInfoRow
{
    /// <summary>
    /// Hidden while upgrade info is shown, even for a pet building.
    /// </summary>
    public override bool ShouldBeShown() => !IsShowingUpgradeInfo() && pets.IsPetBuilding(CurrentLevelEntityConfig);

    public override Template? GetMediator() => Stage.Current.Assets.Load<Template>("BuildingInfoRows/FeedingEffectRow");

    public override string GetLabel() => "";

    public override ResourceType? GetResourceType() => null;

    protected override int GetInternalValue(ICityEntityConfig config) => 0;
}
