using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class AncientWonderRunesPhaseUpgradeButtonBehaviour(IAncientWondersDataProvider wonders)
    : AncientWonderPhaseNotCompleteUpgradeButtonBehaviour(wonders)
{
    public override bool IsValid() => base.IsValid() && Phase is IRunesPhase;

    public override string GetText() => this._("Insert Runes");

    public override bool GetEnabled() => true;

    public override Sprite? GetIcon() => Phase?.ShardResourceType is { } shards ? Sprites.GetSpriteForResource(shards) : null;

    public override string GetDescriptionText() => this._("You need to insert all required Runes first");

    public override void OnClick() => OpenDialog.Execute(
        DialogConstants.AncientWonderRuneInsertion, NextLevelCityEntityConfig, closeGroup: DialogCloseGroup.BUILDING_UPGRADE);
}
