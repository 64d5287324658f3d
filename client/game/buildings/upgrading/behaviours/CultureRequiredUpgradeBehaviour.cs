using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class CultureRequiredUpgradeBehaviour : AbstractAdvisedUpgradeButtonBehaviour
{
    public override bool IsValid() => !Means.HasEnoughCulture(UpgradeRequirements);

    public override string GetText() => this._("Get culture");

    public override Sprite? GetIcon() => Sprites.GetSpriteForResource(ResourceType.CULTURE);

    /// <summary>A click recommends a building. If there is none to recommend, the button is disabled.</summary>
    public override bool GetEnabled() => Hint is not null;
}
