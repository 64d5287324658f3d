namespace Tessary.Client.Core.Content.Sprites;

/// <summary>Loads the pictures that ship with the program: icons by name, others by path. Missing pictures never throw.</summary>
public interface IBaseSpriteResolver
{
    /// <summary>The icon with this name. If it is missing, reports an error and returns a question mark.</summary>
    Sprite? GetSpriteForName(string? name);

    /// <summary>The icon with this name, or null if it is missing. Reports no error.</summary>
    Sprite? GetUiIcon(string? name);

    /// <summary>The picture, or null if it is missing. Reports no error.</summary>
    Sprite? GetOptionalSprite(string path);

    /// <summary>The picture. If it is missing, reports an error and returns null.</summary>
    Sprite? GetSpriteWithErrorTracking(string path);

    Sprite? GetFallbackSprite();

    Sprite? GetResearchIcon();

    /// <summary>The icon named "ui_icon_res_" plus the given name, or null if it is missing. Reports no error.</summary>
    Sprite? GetUIIconFromResources(string? name);
}
