/*
 * Carries the record's three province counters unchanged, without working out how many provinces
 * are still missing, and names its kind for requests.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>Land earned by clearing provinces.</summary>
public sealed class ProvinceExpansionConfig(CityEntityProvinceExpansionVO vo) : ExpansionConfig(vo)
{
    public int RequiredProvinces { get; } = vo.required_provinces;

    public int ClearedProvinces { get; } = vo.cleared_provinces;

    public int UsedExpansions { get; } = vo.used_expansions;

    public override string GetTypeAsString() => "province";
}
