/*
 * Loads a market's flag from "ui/flags/" by its icon id; a missing flag gives null without a
 * report.
 */
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Content.Sprites.Resolvers;

public sealed class MarketSpriteResolver(IBaseSpriteResolver sprites) : IMarketSpriteResolver
{
    private const string MARKET_ICONS_PATH = "ui/flags/";

    public Sprite? GetSpriteForMarket(Market market) => sprites.GetOptionalSprite(MARKET_ICONS_PATH + market.IconId);
}
