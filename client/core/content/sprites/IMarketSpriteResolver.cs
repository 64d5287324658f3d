using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Content.Sprites;

public interface IMarketSpriteResolver
{
    /// <summary>Its flag, if it has one.</summary>
    Sprite? GetSpriteForMarket(Market market);
}
