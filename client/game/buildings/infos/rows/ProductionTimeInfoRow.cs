/*
 * Shows the time of one production run, taken from the reference product of the config.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>Only for buildings that produce by themselves.</summary>
public sealed class ProductionTimeInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Production time: ");

    public override ResourceType? GetResourceType() => ResourceType.Building.TIME;

    /// <summary>
    /// Automatic and switchable buildings have a time here; other policies, or no reference
    /// product, give 0.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        config.Production.HasPolicy(ProductionPolicy.AUTOMATIC) || config.Production.HasPolicy(ProductionPolicy.SWITCHABLE)
            ? config.Production.ReferenceProduct?.ProductionTime ?? 0
            : 0;

    protected override string FormatValue(int value, ICityEntityConfig config) => TimeFormatting.GetRunningTimeDisplay(value);
}
