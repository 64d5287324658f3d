using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>A plot of land that is for sale. It exists only on the client, so it never has an id.</summary>
public sealed class ExpansionEntity(ExpansionConfig config, GridPosition position) : FakeCityEntity(config, position)
{
    public override int Id => UNDEFINED_ID;
}
