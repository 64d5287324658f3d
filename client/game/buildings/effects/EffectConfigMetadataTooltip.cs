using System.Globalization;
using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>The tooltip of an effect, with texts from the server.</summary>
public sealed record EffectConfigMetadataTooltip(int EffectConfigId, string Title, string TitleIconId, string Description)
{
    /// <exception cref="FormatException">The effect id in the record is not a number.</exception>
    public EffectConfigMetadataTooltip(EffectConfigMetadataTooltipVO vo)
        : this(int.Parse(vo.effectConfigId, CultureInfo.InvariantCulture), vo.title, vo.titleIconId, vo.description) =>
        Rows = vo.rows?.ConvertAll(row => new EffectConfigMetadataTooltipRow(row)) ?? [];

    public IReadOnlyList<EffectConfigMetadataTooltipRow> Rows { get; } = [];
}
