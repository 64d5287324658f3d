using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

public interface ICityProductionPickupDataProvider
{
    /// <summary>
    /// What collecting the building now is expected to bring, with all bonuses and within the player's storage.
    /// </summary>
    ResourceCollection GetCollectableResourceCollection(ICityEntity entity);
}
