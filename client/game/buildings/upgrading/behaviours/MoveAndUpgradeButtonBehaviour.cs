namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class MoveAndUpgradeButtonBehaviour : AbstractMoveAndUpgradeButtonBehaviour
{
    public override bool IsValid() => !FitsAtCurrentPosition();

    /// <inheritdoc cref="UpgradeAvailableUpgradeButtonBehaviour.GetEnabled"/>
    public override bool GetEnabled() => Means.HasEnoughResources(UpgradeRequirements);

    public override string GetText() => this._("Move and Upgrade");

    public override void OnClick() => SwitchToUpgradeAndMoveMode();
}
