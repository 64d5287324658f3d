using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class PopulationRequiredUpgradeButtonBehaviour : AbstractAdvisedUpgradeButtonBehaviour
{
    public override bool IsValid() => !Means.HasEnoughPopulation(UpgradeRequirements);

    public override string GetText() => this._("Get population");

    public override Sprite? GetIcon() => Sprites.GetSpriteForResource(ResourceType.POPULATION);

    public override bool GetEnabled() => Hint is { } hint && Means.HasEnoughCulture(hint.BestEntityConfig.Requirements);
}
