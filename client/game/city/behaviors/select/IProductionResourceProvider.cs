using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Select;

public interface IProductionResourceProvider
{
    /// <summary>Returns the expected yield of the building's production if the player collects it now.</summary>
    ResourceCollection GetResources(ICityEntity entity);
}
