using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Production;

public interface ICityProductionPickupDataProvider
{
    /// <summary>
    /// What collecting the building now is expected to bring, with all bonuses and within the player's storage.
    /// </summary>
    ResourceCollection GetCollectableResourceCollection(ICityEntity entity);
}
