namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class PremiumMoveAndUpgradeButtonBehaviour : PremiumUpgradeButtonBehaviour
{
    protected override string Verb => this._("Move and Upgrade");

    public override bool IsValid() => base.IsValid() && !FitsAtCurrentPosition();

    protected override void OnConfirm() => SwitchToUpgradeAndMoveMode();
}
