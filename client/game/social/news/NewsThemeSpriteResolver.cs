using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Social.News;

public interface INewsThemeSpriteResolver
{
    /// <summary>Returns the theme's banner picture, or the default banner if the theme has none.</summary>
    Sprite? GetSpriteForTheme(string? theme);
}

public sealed class NewsThemeSpriteResolver(IAllAssetsProvider assets) : INewsThemeSpriteResolver
{
    private const string NEWS_THEME_ASSET_NAME = "mobile_banner", NEWS_THEME_BUNDLE_NAME = "news_themes";

    public Sprite? GetSpriteForTheme(string? theme) =>
        Stage.Current.Assets.Load<Sprite>("news/" + (theme ?? "").OnlyAlphaNumericAndUnderscore())
        ?? assets.GetUISprite(NEWS_THEME_ASSET_NAME, NEWS_THEME_BUNDLE_NAME, theme ?? "");
}
