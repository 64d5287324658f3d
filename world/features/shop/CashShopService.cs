namespace Tessary.World.Features;

internal static class CashShopService
{
    public static CashShopVO GetProducts(Turn turn, RequestCashShopServiceGetProducts _) => new()
    {
        productGroups =
        [
            new()
            {
                type = "NORMAL", tabTitle = "Diamonds", windowTitle = "They hasten everything", saleName = "Bonus of the week",
                products = [.. Pack.Diamond.Select(pack => Describe(turn, pack, pack.Rewards.Length > 0 ? "bundle" : "premium"))],
            },

            // The client adds the daily gift to the last group, so the title of that group mentions the gift.
            new()
            {
                type = "PACKAGES", windowTitle = "For a few days only",
                tabTitle = Sales.SecondsLeft(turn.City, SeasonPass.Offer) > 0 ? "Chests" : "Chests and Gift",
                saleName = "Chests for a few days", remainingTime = Sales.SecondsLeft(turn.City, Sales.Chests),
                products = [.. Pack.Packages.Select(pack => Describe(turn, pack, "package"))],
            },
            .. Sales.SecondsLeft(turn.City, SeasonPass.Offer) is > 0 and var left
                ? (CashShopProductGroupVO[])
                [
                    new()
                    {
                        type = "PACKAGES", tabTitle = "Season Pass and Gift", windowTitle = "For this season", saleName = "Season Pass",
                            remainingTime = left,
                        products = [Describe(turn, Pack.Season, "package")],
                    },
                ]
                : [],
        ],
    };

    private static CashShopProductVO Describe(Turn turn, Pack pack, string type)
    {
        var bonus = pack.BonusAt(turn.Now);
        var payload = PlayMoney.PayloadFor(turn, pack, bonus);
        return new()
        {
            productId = pack.Id,
            offerId = pack == Pack.Season ? SeasonPass.Offer : type == "package" ? Sales.Chests : type,
            featureMainType = type,
            title = pack.Title,
            quantity = 1,
            premiumAmount = pack.Diamonds,
            bonusPercentage = bonus,
            bonusUntil = bonus > 0 ? Pack.BonusEnd(turn.Now) : 0,
            rewards = [.. pack.Rewards.Select(reward => Payout.InChapter(reward, turn.City).Record(turn.City))],
            payload = payload,
            signature = PlayMoney.Sign(turn, payload),
        };
    }
}
