using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Interactions.Placing;

/// <summary>
/// Lets the player find room for a building's next level, or for its previous level when an upgrade is cancelled.
/// </summary>
public sealed class CityMapInteractionUpgradeAndMove(
    CityUpgradeBuildingCommand upgrade,
    CityPremiumUpgradeBuildingCommand premiumUpgrade,
    CityMapCancelBuildingUpgradeCommand cancelUpgrade,
    IResourceModelDataProvider resources) : CityMapInteractionCreateEntity
{
    private ICityEntity? entityToUpgrade;

    protected override bool ShouldMoveCameraToPlacementEntity => false;

    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        if ((entityToUpgrade = entity) is not null)
        {
            entityToUpgrade.HasStandIn = true;
            RemoveView.Fire(entityToUpgrade);
        }

        base.Enter(entity, entity is null ? null : config);
    }

    public override void Exit()
    {
        base.Exit();
        if (entityToUpgrade is not null)
        {
            entityToUpgrade.HasStandIn = false;
            EntityUpdated.Fire(entityToUpgrade, false);
        }

        entityToUpgrade = null;
    }

    protected override GridPosition GetSpawnPosition() => entityToUpgrade!.Position;

    protected override bool HasValidPosition(ICityEntity entity) =>
        City.IsUpgradeEntityPlaceable(entityToUpgrade!, entity) || base.HasValidPosition(entity);

    protected override Action GetPlacing(ICityEntityConfig config, GridPosition position)
    {
        var entity = entityToUpgrade!;
        var costs = config.UpgradeRequirements.Costs;
        return () =>
        {
            entity.UpdatePosition(position);
            if (config.Level < entity.CityEntityConfig.Level)
                cancelUpgrade.Execute(entity, position);
            else if (costs.GetValueFor(ResourceType.PREMIUM) > 0 || !resources.HasEnoughResourcesFor(costs))
                premiumUpgrade.Execute(entity);
            else
                upgrade.Execute(entity);
        };
    }
}
