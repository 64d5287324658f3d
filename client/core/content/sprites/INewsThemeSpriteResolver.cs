namespace Tessary.Client.Core.Content.Sprites;

public interface INewsThemeSpriteResolver
{
    /// <summary>The theme's banner, or else the plain one.</summary>
    Sprite? GetSpriteForTheme(string? theme);
}
