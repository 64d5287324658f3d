using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>Shows what the server is expected to confirm.</summary>
public interface ICityEntitiesModelFaker
{
    void FakeUpgradeCityEntity(ICityEntity? cityEntity, int toLevel);

    void FakeEvolveBuilding(ICityEntity? entity, ICityEntityConfig evolvedConfig);

    /// <summary>Announces nothing: the queue's own signal follows.</summary>
    void FakeFinishQueueProduction(ICityEntity entity, IProductionQueueSlot slot, IEntityProduct slotProduct);
}
