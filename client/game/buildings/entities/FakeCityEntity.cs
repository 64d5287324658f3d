using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>An idle entity that no timer touches, for previews and for trying whether something would fit.</summary>
public class FakeCityEntity : CityEntity
{
    public FakeCityEntity(ICityEntityConfig config, GridPosition position) : base(config, position, CityEntityState.IDLE)
    {
        NextStateTransitionTime = int.MaxValue;
        CurrentWorkingWorkers = 0;
        UpdatePosition(position);
    }
}
