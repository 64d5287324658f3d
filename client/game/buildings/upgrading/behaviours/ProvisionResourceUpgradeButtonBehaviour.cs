namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class ProvisionResourceUpgradeButtonBehaviour : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => !Means.HasEnoughOfProvisionResources(UpgradeRequirements);
}
