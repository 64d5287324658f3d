/*
 * Gives the upgrade button its culture text, icon and hint while the player lacks culture for the
 * upgrade.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Upgrading.Behaviours;

public sealed class CultureRequiredUpgradeBehaviour : AbstractUpgradeButtonBehaviour
{
    /// <summary>
    /// Valid means that this behaviour applies, so it is true when culture is short.
    /// </summary>
    public override bool IsValid() => !Means.HasEnoughCulture(UpgradeRequirements);

    public override string GetText() => this._("Get culture");

    public override Sprite? GetIcon() => Sprites.GetSpriteForResource(ResourceType.CULTURE);

    public override string GetDescriptionText() => this._("Build cultural buildings to gain culture.");
}
