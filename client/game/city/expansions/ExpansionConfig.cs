using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>One way of getting another block of land.</summary>
public abstract class ExpansionConfig(CityEntityExpansionVO vo) : CityEntityConfig(vo)
{
    public int MaximumAmount { get; } = vo.amount;

    /// <summary>The name of this kind of expansion in requests to the server.</summary>
    public abstract string GetTypeAsString();
}
