/*
 * Builds sprite names for ancient wonders and looks them up through the base resolver.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Content.Sprites.Resolvers;

namespace Tessary.Client.Game.Buildings.Wonders;

public interface IAncientWonderSpriteResolver
{
    Sprite? GetRuneCircleIcon();

    /// <summary>The picture of the chest that a contributor receives; null if the icon's name is empty.</summary>
    Sprite? GetContributionChest(string? chestIcon);
}

public sealed class AncientWonderSpriteResolver(IBaseSpriteResolver sprites) : IAncientWonderSpriteResolver
{
    public Sprite? GetRuneCircleIcon() => sprites.GetSpriteForName("ui_icon_aw_circle");

    /// <summary>
    /// The icon "gold" would be looked up as "ui_icon_aw_contribution_gold". An empty name returns
    /// null without a report, whereas a name with no sprite is reported and yields what
    /// MissingSprite.Report returns.
    /// </summary>
    public Sprite? GetContributionChest(string? chestIcon) => string.IsNullOrEmpty(chestIcon)
        ? null
        : sprites.GetSpriteForName("ui_icon_aw_contribution_" + chestIcon)
            ?? MissingSprite.Report(
                "CouldNotFindContributionChestSprite", "Could not find  sprite for contribution: " + chestIcon);
}
