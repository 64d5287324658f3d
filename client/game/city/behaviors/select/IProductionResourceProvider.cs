using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Select;

public interface IProductionResourceProvider
{
    /// <summary>What collecting the building now is expected to bring.</summary>
    ResourceCollection GetResources(ICityEntity entity);
}
