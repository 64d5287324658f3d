/*
 * Applies when the building does not fit at its current position; a click then starts the combined
 * upgrade and move mode.
 */
namespace Tessary.Client.Game.City.Windows.Upgrading.Behaviours;

public sealed class MoveAndUpgradeButtonBehaviour : AbstractMoveAndUpgradeButtonBehaviour
{
    public override bool IsValid() => !FitsAtCurrentPosition();

    public override string GetText() => this._("Move and Upgrade");

    public override void OnClick() => SwitchToUpgradeAndMoveMode();
}
