namespace Tessary.Client.Core.Content.Sprites;

/// <summary>The shipped pictures: icons by their name, all else by path. No resolver throws for a missing picture.</summary>
public interface IBaseSpriteResolver
{
    /// <summary>The icon; after a report, the question mark.</summary>
    Sprite? GetSpriteForName(string? name);

    /// <summary>The icon; null, silently, if there is none.</summary>
    Sprite? GetUiIcon(string? name);

    /// <summary>Null, silently, if there is none.</summary>
    Sprite? GetOptionalSprite(string path);

    /// <summary>Null, after a report, if there is none.</summary>
    Sprite? GetSpriteWithErrorTracking(string path);

    Sprite? GetFallbackSprite();

    Sprite? GetResearchIcon();

    /// <summary>The icon "ui_icon_res_" and the name; null, silently, if there is none.</summary>
    Sprite? GetUIIconFromResources(string? name);
}
