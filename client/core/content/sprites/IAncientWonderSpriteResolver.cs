namespace Tessary.Client.Core.Content.Sprites;

public interface IAncientWonderSpriteResolver
{
    Sprite? GetRuneCircleIcon();

    /// <summary>Null for a rank without a chest.</summary>
    Sprite? GetContributionChest(string? chestIcon);
}
