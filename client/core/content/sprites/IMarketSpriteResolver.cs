using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Content.Sprites;

public interface IMarketSpriteResolver
{
    /// <summary>The market's flag, or null if it has none.</summary>
    Sprite? GetSpriteForMarket(Market market);
}
