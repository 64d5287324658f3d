/*
 * Gives the upgrade button a research text, icon and explanation while the next level is not
 * researched.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.City.Requirements;

namespace Tessary.Client.Game.City.Windows.Upgrading.Behaviours;

public sealed class TechnologyLockedUpgradeButtonBehaviour(ICityResearchDataProvider research, IBaseSpriteResolver icons)
    : AbstractUpgradeButtonBehaviour
{
    /// <summary>
    /// The next level's config is tested, so a researched current level does not rule this
    /// behaviour out.
    /// </summary>
    public override bool IsValid() => !research.IsEntityResearched(NextLevelCityEntityConfig);

    public override string GetText() => this._("Research");

    public override Sprite? GetIcon() => icons.GetResearchIcon();

    public override string GetDescriptionText() => this._("The next level has not been researched yet.");
}
