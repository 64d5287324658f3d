/*
 * Takes a purchase through its steps: the shop offers a signed product, paying for it gives a
 * receipt, and consuming the receipt brings the diamonds. The second test checks which payments
 * are refused.
 */
namespace Tessary.World.Tests.Features;

public sealed class ShopTests() : WorldTest(StartingWorld.AfterTutorial)
{
    [Fact]
    public async Task A_receipt_is_worth_the_diamonds_that_the_shop_has_shown_once()
    {
        var player = await NewPlayerAsync();
        var pack = (await player.AskAsync(new RequestCashShopServiceGetProducts())).ResponseData.productGroups[0].products
            .First(each => each.bonusPercentage > 0);
        var before = await DiamondsAsync(player);
        // Moves the clock to the end of the bonus. The player still has to get it, because the
        // offer was made before.
        Pass((int)(pack.bonusUntil - Clock.GetUtcNow().ToUnixTimeSeconds()));
        var receipt = (await player.AskAsync(new RequestPlayMoneyServicePay(pack.payload, pack.signature))).ResponseData;
        // Paying alone changes nothing in the stock; only consuming the receipt does.
        Assert.Equal(before, await DiamondsAsync(player));
        Assert.Equal(
            receipt.id, Assert.Single((await player.AskAsync(new RequestPlayMoneyServiceGetReceipts())).ResponseData).id);

        await player.AskAsync(new RequestPlayMoneyServiceConsume(receipt.id));

        // The bonus is a percentage, rounded down: 150 diamonds with 25 percent would give 187.
        var paid = before + pack.premiumAmount + pack.premiumAmount * pack.bonusPercentage / 100;
        Assert.Equal(paid, await DiamondsAsync(player));
        RefusalIn(await player.SendAsync(new RequestPlayMoneyServiceConsume(receipt.id)));
        Assert.Equal(paid, await DiamondsAsync(player));
    }

    [Fact]
    public async Task Only_what_the_player_was_offered_can_be_paid()
    {
        var player = await NewPlayerAsync();
        var other = await NewPlayerAsync();
        var (mine, theirs) = (await PackAsync(player), await PackAsync(other));

        // Each pair differs from the player's own offer in at least one half. The last relies on
        // the payload containing "_1", as it would otherwise be unchanged.
        foreach (var (payload, signature) in new[]
        {
            (theirs.payload, theirs.signature), (mine.payload, theirs.signature), (mine.payload, ""), (null, null),
            (mine.payload.Replace("_1", "_8"), mine.signature),
        })
            RefusalIn(await player.SendAsync(new RequestPlayMoneyServicePay(payload!, signature!)));

        Assert.Empty((await player.AskAsync(new RequestPlayMoneyServiceGetReceipts())).ResponseData);
    }

    private static async Task<CashShopProductVO> PackAsync(WireClient player) =>
        (await player.AskAsync(new RequestCashShopServiceGetProducts())).ResponseData.productGroups[0].products[0];

    private static async Task<int> DiamondsAsync(WireClient player) => (await player.StockAsync())["premium"];
}
