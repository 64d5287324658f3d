using Tessary.Client.Core.Content.Sprites;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class StorageCapReachedUpgradeButtonBehaviour(IBaseSpriteResolver icons) : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => Means.HasRequirementsExceedingResourceCaps(UpgradeRequirements);

    public override string GetText() => this._("Not enough storage capacity");

    public override Sprite? GetIcon() => icons.GetResearchIcon();
}
