using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Resources.Provisions;

/// <param name="CityEntityConfig">The building whose share of the provision is shown, if any.</param>
public sealed record RequirementContextTooltipParam(ResourceType ResourceType, ICityEntityConfig? CityEntityConfig = null)
{
    /// <summary>Additional rows at the end of the tooltip.</summary>
    public IReadOnlyList<TooltipInfoRowData> TooltipInfoRowData { get; init; } = [];
}
