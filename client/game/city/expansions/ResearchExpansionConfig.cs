/*
 * Adds only the name of its kind; the amount and all other data come from the base class.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>Land granted by a technology.</summary>
public sealed class ResearchExpansionConfig(CityEntityResearchExpansionVO vo) : ExpansionConfig(vo)
{
    public override string GetTypeAsString() => "research";
}
