/*
 * Puts together the names of ancient wonder icons and loads them through the base resolver, which
 * answers a missing icon with a report and the question mark.
 */
namespace Tessary.Client.Core.Content.Sprites.Resolvers;

public sealed class AncientWonderSpriteResolver(IBaseSpriteResolver sprites) : IAncientWonderSpriteResolver
{
    public Sprite? GetRuneCircleIcon() => sprites.GetSpriteForName("ui_icon_aw_circle");

    /// <summary>
    /// The report here is reached only if the question mark is missing too.
    /// </summary>
    public Sprite? GetContributionChest(string? chestIcon) => string.IsNullOrEmpty(chestIcon)
        ? null
        : sprites.GetSpriteForName("ui_icon_aw_contribution_" + chestIcon)
            ?? MissingSprite.Report(
                "CouldNotFindContributionChestSprite", "Could not find  sprite for contribution: " + chestIcon);
}
