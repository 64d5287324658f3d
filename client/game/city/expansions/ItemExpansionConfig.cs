using Tessary.Api.Records;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>Land unlocked by an item of the inventory.</summary>
public sealed class ItemExpansionConfig(CityEntityItemExpansionVO vo) : ExpansionConfig(vo)
{
    public override string GetTypeAsString() => "item";
}
