using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>One way of getting another block of land.</summary>
public abstract class ExpansionConfig(CityEntityExpansionVO vo) : CityEntityConfig(vo)
{
    public int MaximumAmount { get; } = vo.amount;

    /// <summary>The kind's name on the wire.</summary>
    public abstract string GetTypeAsString();
}
