using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>An entity that stays idle. Used for previews, and for checking whether a building fits somewhere.</summary>
public class FakeCityEntity : CityEntity
{
    public FakeCityEntity(ICityEntityConfig config, GridPosition position) : base(config, position, CityEntityState.IDLE)
    {
        NextStateTransitionTime = int.MaxValue;
        CurrentWorkingWorkers = 0;
        UpdatePosition(position);
    }
}
