/*
 * Applies while the upgrade needs more provision resources than are available; everything else is
 * inherited.
 */
namespace Tessary.Client.Game.City.Windows.Upgrading.Behaviours;

public sealed class ProvisionResourceUpgradeButtonBehaviour : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => !Means.HasEnoughOfProvisionResources(UpgradeRequirements);
}
