using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Resources.Provisions;

/// <param name="CityEntityConfig">If set, the tooltip also shows how much of the resource this building provides.</param>
public sealed record RequirementContextTooltipParam(ResourceType ResourceType, ICityEntityConfig? CityEntityConfig = null)
{
    /// <summary>Additional rows at the end of the tooltip.</summary>
    public IReadOnlyList<TooltipInfoRowData> TooltipInfoRowData { get; init; } = [];
}
