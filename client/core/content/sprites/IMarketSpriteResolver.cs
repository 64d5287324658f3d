using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Content.Sprites;

public interface IMarketSpriteResolver
{
    Sprite? GetSpriteForMarket(Market market);
}
