namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class UpgradeAvailableUpgradeButtonBehaviour : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => true;

    /// <summary>What is missing by now is nothing that diamonds could buy.</summary>
    public override bool GetEnabled() => Means.HasEnoughResources(UpgradeRequirements);

    public override void OnClick() => ExecuteUpgradeAction();
}
