/*
 * Picks the icon of an event pass from the UI sprites by the token's type.
 */
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Events;

public interface IFeatureTokenSpriteResolver
{
    Sprite? GetIconForToken(FeatureToken token);
}

public sealed class FeatureTokenSpriteResolver(IAllAssetsProvider assets) : IFeatureTokenSpriteResolver
{
    /// <summary>
    /// Null for Unknown, which FeatureToken.FromString returns for a name it can't convert, so
    /// callers must cope without an icon.
    /// </summary>
    public Sprite? GetIconForToken(FeatureToken token) => token.TokenType switch
    {
        FeatureToken.FeatureTokenType.SeasonPass => assets.GetUISprite("ui_icon_seasonpass", "seasonpass_shared"),
        FeatureToken.FeatureTokenType.RoyalPass => assets.GetUISprite("ui_icon_royalpass", "royal_pass"),
        _ => null,
    };
}
