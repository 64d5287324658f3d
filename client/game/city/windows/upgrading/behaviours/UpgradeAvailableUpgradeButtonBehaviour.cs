/*
 * Applies unconditionally and upgrades on click. A search for the first valid behaviour must
 * therefore try it last.
 */
namespace Tessary.Client.Game.City.Windows.Upgrading.Behaviours;

public sealed class UpgradeAvailableUpgradeButtonBehaviour : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => true;

    public override bool GetEnabled() => true;

    public override void OnClick() => ExecuteUpgradeAction();
}
