namespace Tessary.Client.Game.Resources;

/// <summary>The one source of resource icons. A kind without icon is reported and gets the question mark.</summary>
public interface IResourceSpriteResolver
{
    Sprite? GetSpriteForResource(ResourceType? type);

    Sprite? GetUnitsIcon();

    /// <summary>Of the player's race.</summary>
    Sprite? GetPopulationIcon();

    /// <summary>Of the player's race.</summary>
    Sprite? GetBuilderIcon();

    /// <summary>The relic of that good; null if it has none.</summary>
    Sprite? GetRelicSprite(ResourceType good);

    string GetSpriteNameForResource(ResourceType? type, string? prefix);

    Sprite? GetBoostedSpriteForResource(ResourceType type);
}
