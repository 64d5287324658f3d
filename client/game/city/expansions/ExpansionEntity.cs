using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>A plot that is for sale. The server does not know it, so it never has an id.</summary>
public sealed class ExpansionEntity(ExpansionConfig config, GridPosition position) : FakeCityEntity(config, position)
{
    public override int Id => UNDEFINED_ID;
}
