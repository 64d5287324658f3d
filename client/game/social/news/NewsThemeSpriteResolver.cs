using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Social.News;

public interface INewsThemeSpriteResolver
{
    /// <summary>The theme's banner, or else the plain one.</summary>
    Sprite? GetSpriteForTheme(string? theme);
}

public sealed class NewsThemeSpriteResolver(IAllAssetsProvider assets) : INewsThemeSpriteResolver
{
    private const string NEWS_THEME_ASSET_NAME = "mobile_banner", NEWS_THEME_BUNDLE_NAME = "news_themes";

    public Sprite? GetSpriteForTheme(string? theme) =>
        Stage.Current.Assets.Load<Sprite>("news/" + (theme ?? "").OnlyAlphaNumericAndUnderscore())
        ?? assets.GetUISprite(NEWS_THEME_ASSET_NAME, NEWS_THEME_BUNDLE_NAME, theme ?? "");
}
