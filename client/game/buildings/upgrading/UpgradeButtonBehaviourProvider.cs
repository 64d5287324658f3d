/*
 * Picks the upgrade button behaviour for a building. The provider creates candidates in a fixed
 * order, gives each one the building and the next config through Setup, and returns the first
 * whose IsValid is true. Candidates are created lazily, so none after the chosen one is built.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Upgrading.Behaviours;

namespace Tessary.Client.Game.Buildings.Upgrading;

public interface IUpgradeButtonBehaviourProvider
{
    /// <summary>Creates the behaviour that fits the building's present situation. Every call returns a new object.</summary>
    AbstractUpgradeButtonBehaviour GetUpgradeButtonBehaviour(ICityEntity cityEntity, ICityEntityConfig nextLevelConfig);
}

public sealed class UpgradeButtonBehaviourProvider(Container container) : IUpgradeButtonBehaviourProvider
{
    /// <summary>
    /// Relies on one candidate being valid, because First throws if none is.
    /// </summary>
    public AbstractUpgradeButtonBehaviour GetUpgradeButtonBehaviour(ICityEntity cityEntity, ICityEntityConfig nextLevelConfig) =>
        Behaviours().First(behaviour =>
        {
            // Must come before IsValid, since the behaviours read the building and the next config
            // from the properties that Setup fills.
            behaviour.Setup(cityEntity, nextLevelConfig);
            return behaviour.IsValid();
        });

    // In order of priority. The first valid behaviour is used, and the last one is always valid.
    private IEnumerable<AbstractUpgradeButtonBehaviour> Behaviours()
    {
        // The order decides what the player sees if several apply. With both TechnologyLocked and
        // WorkerRequired valid, the technology is reported. A new behaviour must stand before any
        // more general one that would also be valid, and always before the last.
        yield return container.Create<AncientWonderRunesPhaseUpgradeButtonBehaviour>();
        yield return container.Create<AncientWonderPhaseNotCompleteUpgradeButtonBehaviour>();
        yield return container.Create<AncientWonderMissingRelicsButtonBehaviour>();
        yield return container.Create<TechnologyLockedUpgradeButtonBehaviour>();
        yield return container.Create<WorkerRequiredUpgradeButtonBehaviour>();
        yield return container.Create<PopulationRequiredUpgradeButtonBehaviour>();
        yield return container.Create<CultureRequiredUpgradeBehaviour>();
        yield return container.Create<PrestigeUpgradeButtonBehaviour>();
        yield return container.Create<ProvisionResourceUpgradeButtonBehaviour>();
        yield return container.Create<StorageCapReachedUpgradeButtonBehaviour>();
        yield return container.Create<PremiumMoveAndUpgradeButtonBehaviour>();
        yield return container.Create<PremiumUpgradeButtonBehaviour>();
        yield return container.Create<RoyalRestorationUpgradeButtonBehavior>();
        yield return container.Create<MoveAndUpgradeButtonBehaviour>();
        yield return container.Create<UpgradeAvailableUpgradeButtonBehaviour>();
    }
}
