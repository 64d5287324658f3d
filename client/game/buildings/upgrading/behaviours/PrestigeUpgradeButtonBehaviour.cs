using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class PrestigeUpgradeButtonBehaviour : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => !Means.HasEnoughPrestige(UpgradeRequirements);

    public override string GetText() => this._("Get Prestige");

    public override Sprite? GetIcon() => Sprites.GetSpriteForResource(ResourceType.PRESTIGE);

    public override string GetDescriptionText() => this._("Build more Amuni settlement buildings to gain prestige");
}
