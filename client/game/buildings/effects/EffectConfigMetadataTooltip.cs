using System.Globalization;
using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>The server's own tooltip for an effect.</summary>
public sealed record EffectConfigMetadataTooltip(int EffectConfigId, string Title, string TitleIconId, string Description)
{
    /// <exception cref="FormatException">The record's effect id is no number.</exception>
    public EffectConfigMetadataTooltip(EffectConfigMetadataTooltipVO vo)
        : this(int.Parse(vo.effectConfigId, CultureInfo.InvariantCulture), vo.title, vo.titleIconId, vo.description) =>
        Rows = vo.rows?.ConvertAll(row => new EffectConfigMetadataTooltipRow(row)) ?? [];

    public IReadOnlyList<EffectConfigMetadataTooltipRow> Rows { get; } = [];
}
