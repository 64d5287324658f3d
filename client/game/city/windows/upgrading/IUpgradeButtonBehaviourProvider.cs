using Tessary.Client.Game.City.Windows.Upgrading.Behaviours;

namespace Tessary.Client.Game.City.Windows.Upgrading;

public interface IUpgradeButtonBehaviourProvider
{
    /// <summary>A new behaviour, which stays with this building whatever is asked later.</summary>
    AbstractUpgradeButtonBehaviour GetUpgradeButtonBehaviour(ICityEntity cityEntity, ICityEntityConfig nextLevelConfig);
}
