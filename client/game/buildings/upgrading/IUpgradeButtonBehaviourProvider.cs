using Tessary.Client.Game.Buildings.Upgrading.Behaviours;

namespace Tessary.Client.Game.Buildings.Upgrading;

public interface IUpgradeButtonBehaviourProvider
{
    /// <summary>A new behaviour, which stays with this building whatever is asked later.</summary>
    AbstractUpgradeButtonBehaviour GetUpgradeButtonBehaviour(ICityEntity cityEntity, ICityEntityConfig nextLevelConfig);
}
