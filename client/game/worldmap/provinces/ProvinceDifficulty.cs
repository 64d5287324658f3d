using System.Globalization;
using Tessary.Api.Records;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>How hard the encounters of a province are.</summary>
public sealed class ProvinceDifficulty(ProvinceDifficultyVO vo)
{
    public int Id { get; } = int.Parse(vo.id, CultureInfo.InvariantCulture);

    public string Title { get; } = vo.title ?? "";

    public string Description { get; } = vo.description ?? "";

    public string ProvinceDescription { get; } = vo.province_description ?? "";

    /// <summary>Always opaque, because the alpha value of the record is ignored.</summary>
    public Color Color { get; } = new((vo.color >> 16 & 255) / 255f, (vo.color >> 8 & 255) / 255f, (vo.color & 255) / 255f);
}
